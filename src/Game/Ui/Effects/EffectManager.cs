namespace Velkora.Game.Ui;

/// <summary>Plays the small effects of the interface: how things answer, come, go and fly.</summary>
public sealed partial class EffectManager : Singleton<EffectManager>
{
    /// <summary>How long the stars of a bounce last.</summary>
    public const float fxHitDuration = 1;

    double lastParticleTime = double.NegativeInfinity;

    /// <summary>Make the stars of a bounce, and those that fly along a way.</summary>
    public Func<SceneObject> fxHitStar = Bursts.Stars, fxStarTrail = Bursts.Trail;

    /// <summary>The least seconds from one bounce with stars to the next, whatever bounces.</summary>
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

    /// <summary>Lets something give way and spring back, as under a finger.</summary>
    /// <param name="particlePos">Where stars fly off; else from its middle.</param>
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

    /// <param name="originScale">Its scale at rest.</param>
    /// <param name="duration">The seconds there and back, without the moment between.</param>
    public void PlayClickEffect(SceneObject go, Vector3 originScale, float duration, float scaleFactor) =>
        Runtime.Tweens.Sequence(go)
            .Add(go.Transform.ScaleTo(originScale * scaleFactor, duration / 2))
            .Pause(duration / 2)
            .Add(go.Transform.ScaleTo(originScale, duration / 2));

    /// <summary>Switches particles on for one round.</summary>
    public void PlayParticle(ParticleEmitter particleSystem)
    {
        particleSystem.Object.Active = true;
        if (!particleSystem.IsPlaying) particleSystem.Play();
        Runtime.Tweens.After(particleSystem.Duration, () => particleSystem.Object.Active = false, particleSystem).InRealTime();
    }

    /// <summary>Lets stars fly off something.</summary>
    /// <param name="asSibling">They lie beside it, over all that lies there, and don't go when it goes.</param>
    public void PlayParticle(SceneObject go, bool asSibling = false)
    {
        var stars = Bursts.Play(fxHitStar, go.Transform, fxHitDuration).Transform;
        if (asSibling) stars.SetParent(go.Transform.Parent);
    }

    /// <summary>Plays particles where something is, but as a part of something else, so that they stay when it goes.</summary>
    public void PlayParticleReparent(Func<SceneObject> particleSystem, Transform at, Transform parent) =>
        Bursts.Play(particleSystem, parent, at: at.Position);

    public void PlayFadeOutEffect(SceneObject go, float duration, Ease type, Action? onFinish = null) =>
        Fade(go, 0, 0.3f, duration, type, onFinish);

    public void PlayFadeInEffect(SceneObject go, float scale, float duration, Ease type, Action? onFinish = null) =>
        Fade(go, 1, scale, duration, type, onFinish);

    /// <summary>Takes the colours out of a picture, or gives them back.</summary>
    public void GrayOutImage(Image image, bool value) => image.IsGray = value;

    /// <summary>Flies there in a bow.</summary>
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
