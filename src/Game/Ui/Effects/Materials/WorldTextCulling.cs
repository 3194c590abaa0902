namespace Velkora.Game.Ui;

/// <summary>Hides the text on its object when it is seen from behind.</summary>
public sealed class WorldTextCulling : Component, ILateUpdate
{
    Label? worldText;

    public void LateUpdate() => worldText?.Enabled = Vector3.Dot(Transform.Front, LayoutUtils.ScreenOf(worldText.Rect).Front) > 0;

    protected override void OnStart() => worldText = Get<Label>();
}
