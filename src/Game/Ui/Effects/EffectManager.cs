namespace Velkora.Game.Ui;

/// <summary>Plays the interface's small effects: clicks, fades, flights and particles.</summary>
public sealed partial class EffectManager : Singleton<EffectManager>
{
    /// <summary>How long the stars of a click effect last, in seconds.</summary>
    public const float fxHitDuration = 1;

    double lastParticleTime = double.NegativeInfinity;

    /// <summary>The builders of the stars for a click effect, and for a trail.</summary>
    public Func<SceneObject> fxHitStar = Bursts.Stars, fxStarTrail = Bursts.Trail;

    /// <summary>The minimum time between two click effects with stars, in seconds, whichever objects they are on.</summary>
    public float particleCooldown = 0.15f;

    public static EffectManager Build()
    {
        var root = new SceneObject("Effects", transform: new RectTransform());
        var canvas = root.Add(new Canvas { Order = ScreenOrder.Rewards, FillsWindow = true, TakesTouches = false });
        var white = canvas.Rect.Add(Place.Fill(), new DimOverlay { Tint = Color.White });
        var x2 = canvas.Rect.AddLabel("x2", Lettering.Display, Place.Middle(400, 200));
        x2.Object.Add(new Canvas { Order = ScreenOrder.Rewards, TakesTouches = false });
        x2.Object.Add(new CanvasGroup());
        white.Object.Active = x2.Object.Active = false;
        return root.Add(new EffectManager { whiteImg = white, x2Text = x2 });
    }

    /// <summary>Makes an object shrink and spring back, as if it had been clicked.</summary>
    /// <param name="particlePos">Where the stars appear. Defaults to the centre of the object.</param>
    public void PlayClickEffect(SceneObject go, bool withParticle = false, Transform? particlePos = null)
    {
        if (withParticle && Runtime.Clock.Time - lastParticleTime > particleCooldown)
        {
            lastParticleTime = Runtime.Clock.Time;
            Bursts.Play(fxHitStar, particlePos ?? go.Transform, fxHitDuration);
        }
        Runtime.Tweens.Finish(go, withCalls: false);
        PlayClickEffect(go, go.Transform.LocalScale, duration: 0.1f, scaleFactor: 0.9f);
    }

    /// <param name="originScale">The object's scale at rest.</param>
    /// <param name="duration">The seconds that shrinking and growing take together, without the pause between them.</param>
    public void PlayClickEffect(SceneObject go, Vector3 originScale, float duration, float scaleFactor) =>
        Runtime.Tweens.Sequence(go)
            .Add(go.Transform.ScaleTo(originScale * scaleFactor, duration / 2))
            .Pause(duration / 2)
            .Add(go.Transform.ScaleTo(originScale, duration / 2));

    /// <summary>Activates a particle emitter, plays it once and deactivates it again.</summary>
    public void PlayParticle(ParticleEmitter particleSystem)
    {
        particleSystem.Object.Active = true;
        if (!particleSystem.IsPlaying) particleSystem.Play();
        Runtime.Tweens.After(particleSystem.Duration, () => particleSystem.Object.Active = false, particleSystem).InRealTime();
    }

    /// <summary>Plays the star effect on an object.</summary>
    /// <param name="asSibling">Whether the stars become the object's last sibling, so that they stay when the object goes.</param>
    public void PlayParticle(SceneObject go, bool asSibling = false)
    {
        var stars = Bursts.Play(fxHitStar, go.Transform, fxHitDuration).Transform;
        if (asSibling) stars.SetParent(go.Transform.Parent);
    }

    /// <summary>Plays particles at an object's position but under another parent, so that they stay when the object goes.</summary>
    public void PlayParticleReparent(Func<SceneObject> particleSystem, Transform at, Transform parent) =>
        Bursts.Play(particleSystem, parent, at: at.Position);

    public void PlayFadeOutEffect(SceneObject go, float duration, Ease type, Action? onFinish = null) =>
        Fade(go, 0, 0.3f, duration, type, onFinish);

    public void PlayFadeInEffect(SceneObject go, float scale, float duration, Ease type, Action? onFinish = null) =>
        Fade(go, 1, scale, duration, type, onFinish);

    /// <summary>Turns an image grey, or gives it its colours back.</summary>
    public void GrayOutImage(Image image, bool value) => image.IsGray = value;

    /// <summary>Moves an object to the target along a curve.</summary>
    public void MoveToPosition(
        SceneObject obj, Transform targetPosition, float moveTime, Ease moveType, bool reverse = false, Action? onCompleted = null) =>
        obj.Transform.FlyTo(targetPosition.Position, moveTime, reverse).Ease(moveType).Then(onCompleted.SafeInvoke);

    static void Fade(SceneObject go, float alpha, float scale, float duration, Ease type, Action? onFinish)
    {
        go.Get<CanvasGroup>()?.FadeTo(alpha, duration);
        go.Get<Element>()?.FadeTo(alpha, duration);
        go.Transform.ScaleTo(scale, duration).Ease(type).Then(onFinish.SafeInvoke);
    }
}
