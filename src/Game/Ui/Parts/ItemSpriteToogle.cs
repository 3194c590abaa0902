namespace Velkora.Game.Ui;

public enum ItemSpriteState { Enable, Disable }

/// <summary>Gives several pictures one of two looks, and shows the object that goes with it.</summary>
public sealed class ItemSpriteToogle : Component
{
    public Figure? background;
    public Figure[] imgBGs = [];
    public ILook? normalSprite, disableSprite;
    public SceneObject? normalObj, disableObj;

    public void ChangeState(ItemSpriteState state)
    {
        if (state is not (ItemSpriteState.Enable or ItemSpriteState.Disable)) return;
        bool isEnabled = state == ItemSpriteState.Enable;
        var sprite = isEnabled ? normalSprite : disableSprite;
        background?.Wear(sprite);
        foreach (var image in imgBGs) image.Wear(sprite);
        ToggleObject(isEnabled);
    }

    public void ToggleObject(bool value)
    {
        normalObj?.Active = value;
        disableObj?.Active = !value;
    }
}
