namespace Velkora.Game.Ui;

/// <summary>Shows one of several pictures or, on a shape, one of several looks.</summary>
public sealed class SpriteChange : StateChange
{
    public required Graphic image;
    public ILook?[] sprites = [];

    /// <summary>Whether to start with a random picture.</summary>
    public bool random;

    public override void ChangeState(int index)
    {
        base.ChangeState(index);
        ChangeSprite(index);
    }

    /// <summary>Shows the picture at this index. If there is none, nothing changes.</summary>
    public void ChangeSprite(int index)
    {
        if (MultiTools.InRangeArray(index, sprites) && sprites[index] is { } sprite) image.SetLook(sprite);
    }

    /// <summary>Shows the picture at once and fully, whatever the transition time is.</summary>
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
