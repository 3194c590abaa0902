namespace Velkora.Game.Teams;

/// <summary>Asks the player to confirm a step that can't be undone.</summary>
static class TeamQuestion
{
    /// <param name="subject">The ending of the keys for the title and the text.</param>
    public static void Ask(string subject, Action onConfirm) => PopupManager.CreateNewInstance<ConfirmPopup>(PopupID.ConfirmPopup)!
        .Show($"confirm_popup_text_title_{subject}", $"confirm_popup_text_content_{subject}", onConfirm);

    public static void ExplainDeleteFailure() =>
        TextPopup.Show(ClanStatus.Instance.MemberNum > 1 ? "text_popup_text_havekickmember" : "text_popup_text_errodeleteclan");
}
