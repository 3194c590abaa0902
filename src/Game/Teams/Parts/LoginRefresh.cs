namespace Velkora.Game.Teams;

static class LoginRefresh
{
    /// <summary>A reply may have been lost with the line, so a screen that is still open no longer knows how things stand.</summary>
    public static void RefreshAtLogin(this Component screen, Action read) => screen.Listen(SignInManager.Instance!.OnLoginSuccess, () =>
    {
        if (screen.Object.IsLive && screen is not BasePopup { isShowed: false }) read();
    });
}
