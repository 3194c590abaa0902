namespace Velkora.Game.Ui;

public enum ItemSpriteState { Enable, Disable }

/// <summary>Switches several pictures between two looks, and shows the object that goes with the current one.</summary>
public sealed class ItemSpriteToogle : Component
{
    public Graphic? background;
    public Graphic[] imgBGs = [];
    public ILook? normalSprite, disableSprite;
    public SceneObject? normalObj, disableObj;

    public void ChangeState(ItemSpriteState state)
    {
        if (state is not (ItemSpriteState.Enable or ItemSpriteState.Disable)) return;
        bool isEnabled = state == ItemSpriteState.Enable;
        var sprite = isEnabled ? normalSprite : disableSprite;
        background?.SetLook(sprite);
        foreach (var image in imgBGs) image.SetLook(sprite);
        ToggleObject(isEnabled);
    }

    public void ToggleObject(bool value)
    {
        normalObj?.Active = value;
        disableObj?.Active = !value;
    }
}
