namespace Velkora.Game.Teams;

/// <summary>What is asked before a step that can't be taken back.</summary>
static class TeamQuestion
{
    /// <param name="subject">How the keys of its title and its text end.</param>
    public static void Ask(string subject, Action onConfirm) => PopupManager.CreateNewInstance<ConfirmPopup>(PopupID.ConfirmPopup)!
        .Show($"confirm_popup_text_title_{subject}", $"confirm_popup_text_content_{subject}", onConfirm);

    public static void ExplainDeleteFailure() =>
        TextPopup.Show(ClanStatus.Instance.MemberNum > 1 ? "text_popup_text_havekickmember" : "text_popup_text_errodeleteclan");
}
