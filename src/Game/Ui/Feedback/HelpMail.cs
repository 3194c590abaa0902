using Velkora.Services.Links;

namespace Velkora.Game.Ui;

/// <summary>Opens an email to support that already says who is asking, and on what device.</summary>
public static class HelpMail
{
    public static void Open()
    {
        var machine = Runtime.Current.Get<Machine>();
        string[] lines =
        [
            $"App Version: {AppSettings.Version}",
            $"ID: {PlayerStatus.Instance.Id}",
            $"Device Model: {machine.Model}",
            $"OS: {machine.SystemVersion}",
            "----------------",
            "I need help with...",
        ];
        SendEmail(AppSettings.Instance.supportAddress, "Help Request - Velkora 3D", string.Join('\n', lines));
    }

    public static void SendEmail(string email, string subject, string body)
    {
        if (!ExternalServices.Instance.Links.Open(Link.Mail(email, subject, body))) ShowAddress(email);
    }

    /// <summary>Shows the address in a popup, which stays until the player has noted it down.</summary>
    static void ShowAddress(string email)
    {
        var notice = PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)!;
        notice.localContent.replaceValueFirst = email;
        notice.Show("", "", "setting_popup_button_help", "setting_popup_text_nomail");
    }
}
