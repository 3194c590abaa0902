namespace Velkora.Game.LevelFlow;

/// <summary>A button that shows and hides an explanation.</summary>
public sealed class InfoButton : Component
{
    public required Button button;
    public required SceneObject infoPopup;

    /// <summary>Toggles the explanation. A double click counts once, so that it doesn't close it again.</summary>
    public void OnClick()
    {
        if (!Runtime.Pointers.IsSecondClick) infoPopup.Active = !infoPopup.Active;
    }

    protected override void OnCreate() => button.Clicked.Add(OnClick);

    protected override void OnEnable() => infoPopup.Active = false;
}
