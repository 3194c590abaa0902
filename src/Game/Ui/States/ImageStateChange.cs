namespace Velkora.Game.Ui;

/// <summary>Changes pictures, their tint, and whether they have colours at all.</summary>
public sealed class ImageStateChange : GroupStateChange<ImageState>
{
    protected override bool HasDefault => true;
}

/// <param name="color">White, unless one is given.</param>
public sealed record ImageState(Image image, Picture? sprite, bool isGray = false, Color? color = null) : IStateEntry
{
    public void ApplyData() => (image.Picture, image.IsGray, image.Tint) = (sprite, isGray, color ?? Color.White);
}
