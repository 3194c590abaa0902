using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class GameManager
{
    static void ShowPause() => PopupManager.CreateNewInstance<PausePopup>(PopupID.PausePopup)?.Show();

    static void OfferContinue() => ContinuePopup.Open();

    /// <summary>Closes the popups that are only useful while the level is being played.</summary>
    static void ClosePlayPopups()
    {
        PausePopup.Existing?.Hide();
        WarningQuitPopup.Existing?.Hide();
        QuitPopup.Existing?.Hide();
        BoosterBuyPopup.Existing?.Hide();
    }
}
