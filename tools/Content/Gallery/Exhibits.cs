using Velkora.Game.LevelFlow;

namespace Velkora.Content.Gallery;

/// <summary>Everything that there is to see. A popup whose contents come from its caller gets an example here; the others show as they are.</summary>
static class Exhibits
{
    static readonly Dictionary<PopupID, Action> popups = new()
    {
        [PopupID.InfoPopup] = () => InfoPopup.Instance!.Show("", "", "info_popup_text_title_nointernet", "info_popup_text_content_nointernet"),
        [PopupID.ConfirmPopup] = () => ConfirmPopup.Instance!.Show("confirm_popup_text_title_leavelevel", "confirm_popup_text_content_loselife", null),
        [PopupID.PausePopup] = () => PausePopup.Instance!.Show(),
    };

    static readonly (string Name, Action<Stand> Show)[] others =
    [
        ("InfoPopup-Win", _ => InfoPopup.Instance!.Show("", "", "info_popup_text_title_win", "info_popup_text_content_win", localContinue: "info_popup_button_next")),
        ("InfoPopup-Loss", _ => InfoPopup.Instance!.Show("", "", "info_popup_text_title_lose", "info_popup_text_content_lose", localContinue: "info_popup_button_retry")),
        ("InfoPopup-Update", _ => InfoPopup.Instance!.Show("", "", "info_popup_text_title_update", "info_popup_text_content_update")),
        ("Buttons", Controls.Buttons),
        ("Controls", Controls.Others),
        ("Cards", Controls.Cards),
        ("Colours", Controls.Colors),
        ("Pattern-Template", _ => TemplatePopup.Build().Show(null, null, null, overlay: true)),
        ("Pattern-Example", _ => ExamplePopup.Build().Show(Text("info_popup_text_content_win"))),
        ("Pattern-Question", _ => QuestionPopup.Build().Show(Text("confirm_popup_text_title_restartlevel"), Text("confirm_popup_text_content_loselife"), overlay: true, null)),
        ("Pattern-Loss", _ => LosePopup.Build().Show(47, overlay: true)),
        ("Pattern-Loader", _ => Loader.Build().Show("Please wait a moment", overlay: true)),
        ("Frame-Dialog", Frames.Settings),
        ("Frame-Offer", Frames.Offer),
        ("Frame-List", Frames.List),
        ("Frame-Page", Frames.Page),
        ("Frame-Celebration", Frames.Celebration),
        ("Frame-Notice", Frames.Notice),
        ("Lesson", Frames.Lesson),
        ("Loading", Frames.Loading),
        ("Coins", Frames.Coins),
        ("Toast", _ => TextPopup.Show("text_popup_text_collectatleast", referen: "300")),
    ];

    public static IEnumerable<(string Name, Action<Stand> Show)> All()
    {
        foreach (var reference in PopupManager.Instance!.popupTemplateRefs)
            yield return ($"{reference.id}", _ => (popups.GetValueOrDefault(reference.id) ?? (() => PopupManager.CreateNewInstance<BasePopup>(reference.id)!.Show()))());
        foreach (var other in others) yield return other;
    }

    static string Text(string key) => LocalizationManager.Instance.GetLocalizedValue(key);
}
