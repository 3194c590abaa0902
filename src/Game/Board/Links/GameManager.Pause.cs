using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class GameManager
{
    static void ShowPause() => PopupManager.CreateNewInstance<PausePopup>(PopupID.PausePopup)?.Show();

    static void HidePause() => PausePopup.Existing?.Hide();
}
