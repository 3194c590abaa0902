using Velkora.Services.Links;

namespace Velkora.Game.Ui;

/// <summary>A mail to those who help, which says already who asks, and on what machine.</summary>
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
        bool isOpen = OutsideServices.Instance.Links.Open(Link.Mail(email, subject, body));
        if (!isOpen) TextPopup.Show("setting_popup_text_nomail", referen: email);
    }
}
