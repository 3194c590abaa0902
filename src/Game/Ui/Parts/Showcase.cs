namespace Velkora.Game.Ui;

/// <summary>A large picture on a ground of its own, at the head of a popup. It glitters, or rains where something is lost.</summary>
public sealed class Showcase : Component
{
    public required Shape Ground { get; init; }
    public required Image Picture { get; init; }
    public required SceneObject Sparkles { get; init; }
    public required SceneObject Rain { get; init; }

    public RectTransform Rect => Ground.Rect;

    public void Show(string picture, ShowcaseLook look)
    {
        (Picture.Picture, Ground.Look) = (Art.Find(picture), look);
        Rain.Active = look == ShowcaseLook.Loss;
        Sparkles.Active = !Rain.Active;
    }
}

public static class Showcases
{
    public static Showcase AddShowcase(
        this RectTransform parent, string picture, ShowcaseLook? look = null, float height = 410, float size = 310)
    {
        var ground = parent.AddShape(ShowcaseLook.Calm);
        ground.Object.Add(new Sizing { Height = height });
        var showcase = ground.Object.Add(new Showcase
        {
            Ground = ground,
            Picture = ground.Rect.AddPicture(picture, size),
            Sparkles = ground.Rect.AddSparkles().Object,
            Rain = ground.Rect.AddRain().Object,
        });
        showcase.Show(picture, look ?? ShowcaseLook.Calm);
        return showcase;
    }
}
