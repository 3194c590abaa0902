namespace Velkora.Game.Events;

/// <summary>The large pig in the popup. It grows with its coins, swallows new ones, and rattles when it is full.</summary>
public sealed class Pig : Component
{
    const string Trotting = "Trot", Rattling = "Rattle", Gulping = "Gulp", Bursting = "Burst";
    const float Size = 380, EmptyScale = 0.8f, CoinSize = 104, TossSeconds = 0.3f, TossHeight = 120;
    const int CoinsPerDrop = 40, MaxDrops = 6;

    /// <summary>Where a coin is tossed from, on either side, and where the slot is, both relative to the pig's centre.</summary>
    static readonly Vector2 tossStart = new(310, -10), slot = new(10, 110);

    Routine? show;

    public required Animator animator;
    public required Image coin;

    public bool IsFull { get; set; }

    /// <summary>How full the pig is, from 0 to 1.</summary>
    public float FillLevel { set => Transform.LocalScale = new(float.Lerp(EmptyScale, 1, value)); }

    public static Pig Build(RectTransform parent, float x, float y)
    {
        var root = parent.Add(Place.Middle(Size, Size, x, y), nameof(Pig));
        var coin = root.AddPicture("coin", CoinSize);
        coin.Object.Add<Canvas>();
        coin.Object.Active = false;
        var body = root.AddPicture("piggy-bank", Size).Object.Add<Canvas>().Rect;
        var animator = body.Object.Add(new Animator(
            PigMotions.Trot(Trotting, body), PigMotions.Rattle(Rattling, body),
            PigMotions.Gulp(Gulping, body), PigMotions.Burst(Bursting, body)));
        root.LocalScale = new(EmptyScale);
        return root.Object.Add(new Pig { animator = animator, coin = coin });
    }

    /// <summary>Tosses coins into the pig. The more coins are new, the more are tossed.</summary>
    public void Swallow(int coins) => Play(Drop(Math.Min(MaxDrops, (coins + CoinsPerDrop - 1) / CoinsPerDrop)));

    public void Burst() => Play(Shatter());

    void Play(IEnumerator steps)
    {
        show?.Stop();
        Runtime.Tweens.Kill(coin.Object);
        coin.Object.Active = false;
        show = StartRoutine(steps);
    }

    IEnumerator Drop(int count)
    {
        PlayIdle();
        for (int i = 0; i < count; i++)
        {
            yield return Toss(from: i % 2 == 0 ? tossStart with { X = -tossStart.X } : tossStart);
            coin.Object.Active = false;
            AudioAssistant.PlaySound("CoinCollect");
            VibrateManager.HapticVerySoft();
            animator.Play(Gulping);
        }
        yield return PlayIdleAfterClip();
    }

    Tween Toss(Vector2 from)
    {
        Show(0);
        coin.Object.Active = true;
        return Runtime.Tweens.Value(0, 1, TossSeconds, Show, coin.Object).Ease(Ease.Linear).InRealTime();

        void Show(float share)
        {
            coin.Rect.AnchoredPosition = Vector2.Lerp(from, slot, share) + new Vector2(0, 4 * TossHeight * share * (1 - share));
            coin.Rect.LocalScale = new(Math.Min(1, 0.3f + 3 * share));
        }
    }

    IEnumerator Shatter()
    {
        animator.Play(Bursting);
        AudioAssistant.PlaySound("RewardClaim");
        Bursts.Play(Bursts.Confetti, Transform);
        return PlayIdleAfterClip();
    }

    IEnumerator PlayIdleAfterClip()
    {
        yield return Wait.Until(() => !animator.IsPlaying || animator.Current!.Loops);
        PlayIdle();
    }

    void PlayIdle() => animator.Play(IsFull ? Rattling : Trotting);
}
