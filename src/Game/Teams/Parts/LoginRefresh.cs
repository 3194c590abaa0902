namespace Velkora.Game.Teams;

static class LoginRefresh
{
    /// <summary>
    /// Reads a screen's data again after each login, if it is still open. Replies may have been lost with the connection, so
    /// what it shows may be out of date.
    /// </summary>
    public static void RefreshAtLogin(this Component screen, Action read) => screen.Listen(SignInManager.Instance!.OnLoginSuccess, () =>
    {
        if (screen.Object.IsLive && screen is not BasePopup { isShowed: false }) read();
    });
}
