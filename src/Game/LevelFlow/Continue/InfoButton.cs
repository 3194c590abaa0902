namespace Velkora.Game.LevelFlow;

/// <summary>Shows an explanation, and hides it again.</summary>
public sealed class InfoButton : Component
{
    public required Button button;
    public required SceneObject infoPopup;

    /// <summary>A double click opens it, too.</summary>
    public void OnClick()
    {
        if (!Runtime.Pointers.IsSecondClick) infoPopup.Active = !infoPopup.Active;
    }

    protected override void OnCreate() => button.Clicked.Add(OnClick);

    protected override void OnEnable() => infoPopup.Active = false;
}
