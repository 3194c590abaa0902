namespace Velkora.Game.Ui;

/// <summary>Gives a picture one of several tints.</summary>
public sealed class ImageColorChange : StateChange
{
    public required Graphic image;
    public Color[] colors = [];

    public override void ChangeState(int index)
    {
        base.ChangeState(index);
        image.Tint = colors[index];
    }
}
