namespace Velkora.Game.Ui;

// How things appear, fly and disappear. If one is destroyed, its animations end without calling back.
partial class SpawnerBase
{
    /// <summary>The layer that dims whatever is behind it.</summary>
    public Element? transparentImage;

    public bool ShowTransparent = true;

    /// <summary>Builds the flash that is shown where something appears or lands.</summary>
    public Func<SceneObject>? appearParticle;

    /// <summary>The scale of the flash if a caller doesn't give one.</summary>
    public float appearParticleScale;

    public Ease appearCurve = Motions.Overshoot;
    public float appearDuration = 0.2f;

    /// <summary>The delay between something's appearance and its next step, in seconds of real time.</summary>
    public float appearDelay = 0.2f;

    public Ease moveType = Ease.InQuart;
    public float moveTime = 1;

    /// <summary>Dims the screen, or lights it up again.</summary>
    protected void ActiveTransparent(bool value, float duration, Action? onFinish = null)
    {
        if (transparentImage != null) transparentImage.TakesTouches = value;
        if (transparentImage == null || !ShowTransparent)
        {
            onFinish.SafeInvoke();
            return;
        }
        transparentImage.Tint = Color.White.WithAlpha(value ? 0 : 1);
        transparentImage.FadeTo(value ? 1 : 0, duration).Then(onFinish.SafeInvoke);
    }

    protected void Appear(SceneObject obj, float scaleFrom, float scaleTo, Action? onCompleted = null)
    {
        obj.Active = true;
        obj.Transform.LocalScale = new(scaleFrom);
        (obj.Get<CanvasGroup>() ?? obj.Add<CanvasGroup>()).FadeTo(1, appearDuration / 2);
        obj.Transform.ScaleTo(scaleTo, appearDuration).Ease(appearCurve)
            .Then(() => Runtime.Tweens.After(appearDelay, onCompleted.SafeInvoke, obj).InRealTime());
    }

    /// <param name="fromFactor">The scale to start with, as a factor of the current one.</param>
    /// <param name="toFactor">The final scale, which is absolute.</param>
    protected static void ScaleFromTo(SceneObject obj, float fromFactor, float toFactor, float time, Ease type, Action? onCompleted = null)
    {
        obj.Transform.LocalScale *= fromFactor;
        obj.Transform.ScaleTo(toFactor, time).Ease(type).Then(onCompleted.SafeInvoke);
    }

    /// <summary>Shrinks an object and deactivates it. It keeps its smaller scale.</summary>
    protected void HideObject(SceneObject obj, Action? onCompleted = null) => Shrink(obj, Ease.InBack, appearDuration, 0.6f, onCompleted);

    /// <summary>Shrinks an object and deactivates it. It then gets its scale back.</summary>
    protected static void HideObject(SceneObject obj, Ease scaleType, float duration, float scaleFactor, Action? onCompleted = null)
    {
        var scale = obj.Transform.LocalScale;
        Shrink(obj, scaleType, duration, scaleFactor, () =>
        {
            obj.Transform.LocalScale = scale;
            onCompleted.SafeInvoke();
        });
    }

    /// <param name="asSibling">Whether the flash gets the same sibling index as the parent, instead of 0.</param>
    protected void PlayAppearParticle(Transform parent, float scale = 0, bool asSibling = false) =>
        Flash(parent, scale, at: null, asSibling ? parent.SiblingIndex : 0);

    protected void PlayAppearParticle(Transform parent, Vector3 position, float scale = 0) =>
        Flash(parent, scale, position, siblingIndex: 0);

    /// <summary>
    /// Flies to the given target or, without one, to the spawner's. If that no longer exists, the object lands where it is.
    /// </summary>
    /// <param name="useBezierCurve">Whether to fly in a curve instead of a straight line.</param>
    protected void MoveToPosition(SceneObject obj, Action? onCompleted = null, bool useBezierCurve = true, Transform? target = null)
    {
        bool vibrates = target == null || !useBezierCurve;
        var place = PlaceOf(target ?? targetPosition, obj);
        var flight = useBezierCurve ? obj.Transform.FlyTo(place, moveTime) : obj.Transform.MoveTo(place, moveTime);
        flight.Ease(moveType).Then(onCompleted.SafeInvoke);
        if (vibrates) flight.Then(VibrateManager.HapticVerySoft);
    }

    /// <summary>Flies to the spawner's target in a curve that bends the other way.</summary>
    protected void MoveToPositionReverse(SceneObject obj, Action? onCompleted = null) =>
        obj.Transform.FlyTo(PlaceOf(targetPosition, obj), moveTime, reverseCurve: true).Ease(moveType)
            .Then(onCompleted.SafeInvoke).Then(VibrateManager.HapticVerySoft);

    protected static Vector3 PlaceOf(Transform? target, SceneObject fallback) =>
        target is { Object.IsDestroyed: false } ? target.Position : fallback.Transform.Position;

    /// <summary>Returns a random position in the rectangle, relative to its centre.</summary>
    /// <param name="radius">1 reaches to the rectangle's edges.</param>
    protected Vector2 GetRandomPosition(RectTransform rect, float radius)
    {
        float x = Runtime.CosmeticRandom.Range(-radius, radius), y = Runtime.CosmeticRandom.Range(-radius, radius);
        return rect.Size / 2 * new Vector2(x, y);
    }

    /// <summary>Returns a random position in a column of a third of the rectangle's width, relative to its centre.</summary>
    protected Vector2 GetCustomRandomPosition(RectTransform rect, float radius) => GetRandomPosition(rect, radius) / new Vector2(3, 1);

    static void Shrink(SceneObject obj, Ease scaleType, float duration, float scaleFactor, Action? onCompleted)
    {
        var own = obj.Get<CanvasGroup>();
        var group = own ?? obj.Add<CanvasGroup>();
        group.Alpha = 1;
        group.FadeTo(0, duration / 2);
        obj.Transform.ScaleTo(obj.Transform.LocalScale * scaleFactor, duration).Ease(scaleType).Then(() =>
        {
            if (own == null) group.DestroyNow();
            obj.Active = false;
            onCompleted.SafeInvoke();
        });
    }

    void Flash(Transform parent, float scale, Vector3? at, int siblingIndex)
    {
        if (appearParticle == null) return;
        Bursts.Play(appearParticle, parent, at: at, scale: scale > 0 ? scale : appearParticleScale).Transform.SiblingIndex = siblingIndex;
    }
}
