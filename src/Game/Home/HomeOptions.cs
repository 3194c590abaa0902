using Velkora.Game.Events;

namespace Velkora.Game.Home;

/// <summary>Debug options for testers: hide the home screen's buttons for screenshots, and replay what is shown only once.</summary>
public sealed class HomeOptions : IDebugOptions
{
    static HomeManager Home => HomeManager.Existing!;

    public void AddTo(DebugOptions options)
    {
        var home = new DebugRequirement(() => SceneLoader.Instance!.IsMenuScene, "the menu scene");
        var piggy = new DebugRequirement(() => home.IsMet() && HasPiggyIcon(), "the menu scene with the piggy bank's icon");
        options.Category("MKT", "megaphone", home).Button(HideUI).Button(ShowUI);
        options.Category("Test", "star", piggy).Button(PlayPiggyTut);
        options.Category("Test", "star").Button(ShowFeedback);
    }

    public void HideUI() => Home.PlayHomeOutAnimation();
    public void ShowUI() => Home.PlayHomeInAnimation();
    public void PlayPiggyTut() => Home.StartRoutine(EventTutorial.ShowTutPiggyBankUnlock());
    public void ShowFeedback() => PopupManager.CreateNewInstance<FeedbackPopup>(PopupID.FeedbackPopup)!.ShowPopup();

    static bool HasPiggyIcon() => EventManager.Instance!.events.Any(icon => icon is PiggyBankInfo { Object.IsLive: true });
}
