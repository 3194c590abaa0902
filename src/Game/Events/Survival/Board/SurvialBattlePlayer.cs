namespace Velkora.Game.Events;

/// <summary>A figure on the board. It jumps to the next column, or off its own into the lava.</summary>
public sealed class SurvialBattlePlayer : Component
{
    public const string TakeOff = "avatar_jump_cut_1", MidAir = "avatar_jump_cut_2", Landing = "avatar_jump_cut_3";
    public const string Tumble = "avatar_jump_cut_out";

    /// <summary>How long a figure totters before it tumbles, in seconds, and how deep it sinks before it is gone.</summary>
    const float Totter = 0.15f, Depth = 190;

    readonly OriginalTransform originalTransform = new();

    public required Animator animator;
    public required AvatarIcon avatar;

    /// <summary>The part that sinks, the window that clips it where the lava begins, and the rings around it.</summary>
    public required RectTransform body;
    public required ClipArea window;
    public required CanvasGroup[] rings;
    public required ParticleEmitter splash;

    /// <summary>The height of a jump, in world units.</summary>
    public float jumpPower = 1;

    public float jumpDuration = 0.45f, delayJumpTime = 0.13f, jumpChangeOffset = -0.15f, delayJumpOutTime = 0.15f, fallTime = 2;
    public Ease jumpType = Ease.Linear, fallType = Ease.InSine;

    /// <summary>How far the figure has sunk when it lands in the lava, and at the end. At 0 it is fully visible.</summary>
    public float fadeFrom = -0.4f, fadeTo = -1.6f;

    public string sfxJump = "SurvivalJump", sfxJumpWater = "SurvivalSplash", sfxLand = "SurvivalLand";

    public bool IsInLava => window.Enabled;

    public static SurvialBattlePlayer Build(RectTransform parent, MyColor coat, bool isOwn)
    {
        var root = parent.Add(Place.Middle(), nameof(SurvialBattlePlayer));
        var pool = AddRing(new PoolLook(Depth: 62), 0.56f);
        var window = root.Add(Place.Middle(), new ClipArea { Margin = new(300, 500, 300, 8), Enabled = false });
        var body = window.Rect.Add(Place.Middle(), "Body");
        var peg = body.Add(Place.Middle(), new Canvas { TakesTouches = false }).Rect;
        return root.Object.Add(new SurvialBattlePlayer
        {
            avatar = peg.AddPeg(coat, isOwn),
            animator = root.Object.Add(new Animator(Clips(peg))),
            body = body,
            window = window,
            rings = [pool, AddRing(new CollarLook(), 1)],
            splash = root.Add(Place.Middle(), LavaParts.Splash(isOwn ? 22 : 12, 30)),
        });

        CanvasGroup AddRing(Drawing look, float scale)
        {
            var ring = root.AddDrawing(look, scale * (isOwn ? LavaParts.PlayerScale : 1)).Object;
            LoopingAnimation.EnsureCanvas(ring);
            return ring.Add(new CanvasGroup { Alpha = 0 });
        }
    }

    public void SetAvatar(int avatarId) => avatar.SetAvatar(avatarId);

    public void JumpTo(Vector3 target, Action? onStartJump, Action? onLand)
    {
        animator.Play(TakeOff);
        After(delayJumpTime, () =>
        {
            onStartJump?.Invoke();
            AudioAssistant.PlaySound(sfxJump);
        });
        After(delayJumpTime + jumpDuration / 2 + jumpChangeOffset, () => animator.Play(MidAir));
        Transform.JumpTo(target, jumpPower, jumpDuration).Ease(jumpType).Delay(delayJumpTime).Then(() =>
        {
            onLand?.Invoke();
            animator.Play(Landing);
            AudioAssistant.PlaySound(sfxLand);
        });
    }

    /// <param name="onFallComplete">Called when the figure begins to sink, not when it is gone.</param>
    public void JumpOut(Vector3 fallPos, Action? onStartJump, Action? onFall, Action? onFallComplete)
    {
        After(delayJumpOutTime, () => onStartJump?.Invoke());
        After(delayJumpOutTime + Totter, () => animator.Play(Tumble));
        float flight = animator.Find(Tumble)!.Length;
        Transform.JumpTo(fallPos, jumpPower, flight).Ease(jumpType).Delay(2 * delayJumpOutTime + Totter).Then(() =>
        {
            onFall?.Invoke();
            Sink();
            onFallComplete?.Invoke();
        });
    }

    /// <summary>Makes the figure stand upright at its parent's position, fully visible.</summary>
    public void ResetValue(bool withScale)
    {
        (Transform.LocalPosition, Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        if (withScale) Transform.LocalScale = Vector3.One;
        ShowFade(0);
    }

    public void ResetOriginal()
    {
        Object.Active = true;
        Runtime.Tweens.Kill(Object);
        animator.Rebind();
        originalTransform.RestoreLocalTransform(Transform);
        ShowFade(0);
    }

    protected override void OnCreate() => originalTransform.StoreLocalTransform(Transform);

    static Clip[] Clips(RectTransform peg)
    {
        return
        [
            new Clip(TakeOff, 0.2f).Animate(Ease.Linear, share => Squash(0.25f * MathF.Sin(share * MathF.PI))),
            new Clip(MidAir, 0.37f).Animate(Ease.Linear, share => Squash(-0.16f * MathF.Sin(share * MathF.PI))),
            new Clip(Landing, 0.35f).Animate(Ease.Linear, share => Squash(0.3f * (1 - share) * MathF.Sin(share * 3 * MathF.PI))),
            new Clip(Tumble, 0.55f).Turn(peg, Motions.Sine, (0, 0), (0.08f, 14), (0.16f, -14), (0.36f, 40), (0.55f, -14)),
        ];

        void Squash(float by) => peg.LocalScale = new(1 + by, 1 - by, 1);
    }

    void Sink()
    {
        AudioAssistant.PlaySound(sfxJumpWater);
        splash.Play();
        ShowFade(fadeFrom);
        Runtime.Tweens.Value(fadeFrom, fadeTo, fallTime, ShowFade, Object).Ease(fallType);
    }

    void ShowFade(float fade)
    {
        float gone = fade / fadeTo;
        window.Enabled = gone > 0;
        body.Shift = new(0, -Depth * gone * gone);
        foreach (var ring in rings) ring.Alpha = gone > 0 ? Math.Min(1, 8 * (1 - gone)) : 0;
    }

    void After(float seconds, Action call) => Runtime.Tweens.After(seconds, call, Object);
}
