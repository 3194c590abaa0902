namespace Velkora.Game.Board;

/// <summary>
/// Darkens the play view, except for spotlights on chosen targets, each with a bright ring. The spotlights follow their targets.
/// </summary>
public sealed class Dimmer : Component, ILateUpdate
{
    const float FadeTime = 0.2f;

    readonly List<(RectTransform Hole, Transform Target)> lights = [];

    public required DimOverlay Overlay { get; init; }
    public required CanvasGroup Group { get; init; }

    RectTransform Rect => (RectTransform)Transform;

    /// <param name="takesTouches">Whether only the targets in a spotlight can be touched.</param>
    public static Dimmer Build(Scene scene, int order, float darkness, bool takesTouches)
    {
        var root = scene.AddCanvas("Dimmer", new Canvas { Order = order, FillsWindow = true, TakesTouches = takesTouches });
        root.Object.Active = false;
        var overlay = new DimOverlay { Tint = Palette.Night.WithAlpha(darkness), HolesLetTouchesThrough = true };
        var dimmer = root.Object.Add(new Dimmer { Overlay = overlay, Group = root.Object.Add(new CanvasGroup()) });
        root.Add(Place.Fill(), overlay);
        return dimmer;
    }

    public Tween FadeIn()
    {
        Runtime.Tweens.Kill(Group);
        Object.Active = true;
        Group.Alpha = 0;
        return Group.FadeTo(1, FadeTime);
    }

    public Tween FadeOut() => Group.FadeTo(0, FadeTime);

    /// <summary>Hides the dimmer at once, and removes all its spotlights.</summary>
    public void Hide()
    {
        Object.Active = false;
        foreach (var (hole, _) in lights) hole.Object.Destroy();
        lights.Clear();
        Overlay.Holes.Clear();
    }

    /// <summary>Adds a round spotlight on a part of the UI or of the model.</summary>
    public void AddSpotlight(Transform target, float radius) =>
        AddHole(target, new(2 * radius), radius).AddRing(radius - 10, Place.Middle());

    /// <summary>Adds a spotlight around a rectangle of the UI, with room for the lid and the lip of a box.</summary>
    public void Frame(RectTransform target)
    {
        const float Radius = 50;
        var hole = AddHole(target, target.Size + new Vector2(26, 66), Radius);
        hole.AddShape(new Plate(Color.Clear, Radius - 4) { Edge = new(8, Palette.Ring) }, Place.Fill(4));
    }

    public void LateUpdate()
    {
        foreach (var (hole, target) in lights)
            if (!target.Object.IsDestroyed) hole.LocalPosition = Rect.Project(target.Position);
    }

    RectTransform AddHole(Transform target, Vector2 size, float radius)
    {
        var hole = Rect.Add(Place.Middle(size.X, size.Y), "Light");
        lights.Add((hole, target));
        Overlay.Holes.Add((hole, radius));
        LateUpdate();
        return hole;
    }
}
