using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class GameManager
{
    static void ShowPause() => PopupManager.CreateNewInstance<PausePopup>(PopupID.PausePopup)?.Show();

    static void OfferContinue() => ContinuePopup.Open();

    /// <summary>Those that are of use only while the level goes on.</summary>
    static void ClosePlayPopups()
    {
        PausePopup.Existing?.Hide();
        WarningQuitPopup.Existing?.Hide();
        QuitPopup.Existing?.Hide();
        BoosterBuyPopup.Existing?.Hide();
    }
}
