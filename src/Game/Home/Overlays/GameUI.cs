using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

/// <summary>Replaces <see cref="GameHomeUI"/> after a tap on Play, with the level's number and a pause button.</summary>
public sealed class GameUI : Component
{
    public required Button btnPause;
    public required Label txtLevel;
    public required CanvasGroup canvasGroup;

    public void UpdateLevelText() => txtLevel.Text = $"Level {PlayerStatus.Instance.Level}";

    protected override void OnCreate()
    {
        Listen(GameHomeUI.onPlayClick, OnPlayClick);
        btnPause.Clicked.Add(() => PausePopup.Instance!.Show());
    }

    protected override void OnEnable() => canvasGroup.FadeTo(1, GameHomeUI.FadeSeconds);

    protected override void OnStart()
    {
        UpdateLevelText();
        SceneLoader.Instance!.OnSceneLoadReadyEvent();
    }

    void OnPlayClick()
    {
        Object.Active = true;
        canvasGroup.FadeTo(1, GameHomeUI.FadeSeconds);
    }
}
