namespace Velkora.Game.Ui;

/// <summary>Changes pictures, their tint, and whether they are grey.</summary>
public sealed class ImageStateChange : GroupStateChange<ImageState>
{
    protected override bool HasDefault => true;
}

/// <param name="color">The tint. Defaults to white.</param>
public sealed record ImageState(Graphic image, ILook? sprite, bool isGray = false, Color? color = null) : IStateEntry
{
    public void ApplyData()
    {
        image.SetLook(sprite);
        (image.IsGray, image.Tint) = (isGray, color ?? Color.White);
    }
}
