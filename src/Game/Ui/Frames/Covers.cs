namespace Velkora.Game.Ui;

/// <summary>Layers for what comes from outside the game and lies over all of it, such as an ad. They are no popups.</summary>
public static class Covers
{
    /// <summary>Makes one that is switched off, and returns the view in its middle.</summary>
    /// <param name="background">Hides the game. Without one, it darkens it.</param>
    public static RectTransform Add(SceneObject app, string name, int order, out SceneObject cover, PageBackground? background = null)
    {
        var root = new RectTransform();
        cover = new SceneObject(name, transform: root) { Active = false };
        cover.Add(new Canvas { Order = order, FillsWindow = true, IsOpaque = background != null });
        cover.Add<Cover>();
        root.SetParent(app.Transform);
        root.AddShape((ILook?)background ?? new Plate(Palette.Night.WithAlpha(0.85f), 0), Place.Fill()).TakesTouches = true;
        return root.Add(Place.View, "View");
    }

    sealed class Cover : Component, IOverlay;
}
