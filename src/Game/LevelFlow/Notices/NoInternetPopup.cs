namespace Velkora.Game.LevelFlow;

/// <summary>Says that the backend is out of reach, and closes by itself when the line is back.</summary>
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

    /// <param name="hideToHome">The home screen comes back when it closes.</param>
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

    /// <summary>In a level the game keeps trying to open the socket again only while the player waits for that here.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (SceneLoader.Existing?.curScene == SceneName.GameScene) Connection.Existing?.RunUpdate(false);
    }
}
