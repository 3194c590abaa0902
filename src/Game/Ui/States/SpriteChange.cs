namespace Velkora.Game.Ui;

/// <summary>Shows one of several pictures, or on a shape one of several looks.</summary>
public sealed class SpriteChange : StateChange
{
    public required Graphic image;
    public ILook?[] sprites = [];

    /// <summary>Begins with any of them.</summary>
    public bool random;

    public override void ChangeState(int index)
    {
        base.ChangeState(index);
        ChangeSprite(index);
    }

    /// <summary>A number without a picture changes nothing.</summary>
    public void ChangeSprite(int index)
    {
        if (MultiTools.InRangeArray(index, sprites) && sprites[index] is { } sprite) image.SetLook(sprite);
    }

    /// <summary>Shows the picture fully at once, whatever time it is given.</summary>
    public void ChangeSprite(int index, float transitionTime)
    {
        if (index == selectingIndex) return;
        image.SetLook(sprites[index]);
        image.Tint = image.Tint.WithAlpha(1);
        selectingIndex = index;
    }

    protected override void OnCreate()
    {
        if (random && sprites.Length > 0) ChangeSprite(Runtime.Random.Range(0, sprites.Length - 1));
    }
}
