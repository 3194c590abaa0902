namespace Velkora.Game.LevelFlow;

/// <summary>Says that the backend can't be reached, and closes by itself once the connection is back.</summary>
public sealed class NoInternetPopup : InstantiateSingletonPopup<NoInternetPopup>
{
    bool hideToHome;
    Routine? checkInternet;

    public static NoInternetPopup Build()
    {
        var frame = new Dialog("internet_popup_text_title");
        frame.Body.AddShowcase("wifi-off");
        frame.AddText("internet_popup_text_wait");
        frame.Body.AddTurningScrews(96);
        return frame.Finish(new NoInternetPopup());
    }

    public static void ShowPopup(bool hideToHome) =>
        PopupManager.CreateNewInstance<NoInternetPopup>(PopupID.NoInternetPopup)?.Show(hideToHome);

    /// <param name="hideToHome">Whether the home screen comes back when the popup closes.</param>
    public void Show(bool hideToHome)
    {
        this.hideToHome = hideToHome;
        base.Show(overlay: true);
        Connection.Instance!.RunUpdate(true);
        checkInternet?.Stop();
        checkInternet = StartRoutine(CheckInternet());
    }

    public IEnumerator CheckInternet()
    {
        do yield return null;
        while (!Connection.Instance!.isConnected);
        Hide();
    }

    public override void Hide()
    {
        if (!isShowed) return;
        Hide(() => checkInternet?.Stop());
        if (hideToHome) SlideHomeIn();
    }

    /// <summary>
    /// Ends the attempts to reopen the socket if a level is running. During a level, they are only made while this popup is open.
    /// </summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (SceneLoader.Existing?.curScene == SceneName.GameScene) Connection.Existing?.RunUpdate(false);
    }
}
