namespace Velkora.Game.Ui;

/// <summary>A large picture on a background of its own, at the top of a popup. It glitters, or it rains where something is lost.</summary>
public sealed class Showcase : Component
{
    public required Shape Background { get; init; }
    public required Image Picture { get; init; }
    public required SceneObject Sparkles { get; init; }
    public required SceneObject Rain { get; init; }

    public RectTransform Rect => Background.Rect;

    public void Show(string picture, ShowcaseLook look)
    {
        (Picture.Picture, Background.Look) = (Art.Find(picture), look);
        Rain.Active = look == ShowcaseLook.Loss;
        Sparkles.Active = !Rain.Active;
    }
}

public static class Showcases
{
    public static Showcase AddShowcase(
        this RectTransform parent, string picture, ShowcaseLook? look = null, float height = 410, float size = 310)
    {
        var background = parent.AddShape(ShowcaseLook.Calm);
        background.Object.Add(new Sizing { Height = height });
        var showcase = background.Object.Add(new Showcase
        {
            Background = background,
            Picture = background.Rect.AddPicture(picture, size),
            Sparkles = background.Rect.AddSparkles().Object,
            Rain = background.Rect.AddRain().Object,
        });
        showcase.Show(picture, look ?? ShowcaseLook.Calm);
        return showcase;
    }
}
