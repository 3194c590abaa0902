namespace Velkora.Game.Ui;

/// <summary>Layers for things from outside the game that cover all of it, such as ads. They aren't popups.</summary>
public static class Covers
{
    /// <summary>Adds an inactive layer and returns the view in its centre.</summary>
    /// <param name="background">An opaque background that hides the game. Without one, the game is only dimmed.</param>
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
