namespace Velkora.Game.App;

// Notices for the player: that the saved game was damaged, or why the game can't be played. The reasons are maintenance, a forced
// update, and a missing network connection where one is required.
public sealed partial class SceneLoader
{
    bool canLoadMenu;

    /// <summary>Waits for the server's values, and blocks the game if they announce maintenance or a forced update.</summary>
    public void CheckMaintain() => StartRoutine(IE_CheckMaintain());

    /// <summary>
    /// Shows or hides the landscape behind a notice. Any scene load in progress is cancelled, and none can start while it is
    /// shown.
    /// </summary>
    public void ShowBackground(bool value)
    {
        StopRoutines();
        if (value && !IsLoading) Cover.FadeIn();
        realLoading = IsLoading = value;
        Cover.Order = LoadingCover.TopOrder;
        if (!value) return;
        ClickPreventer.Instance!.HideAll();
        Cover.ShowBackground();
    }

    public void ShowMaintain()
    {
        ShowBackground(true);
        OpenBlockingNotice().Show("System Maintain", "We're maintaining system. Please come back again",
            "info_popup_text_title_systemmaintain", "info_popup_text_content_systemmaintain", localContinue: "info_popup_button_ok");
    }

    public void ShowForceUpdate()
    {
        ShowBackground(true);
        SkipSequence();
        PopupManager.Instance!.CloseAllPopup(keepFirstAnim: false);
        var notice = OpenBlockingNotice();
        notice.HideCloseButton();
        notice.Show("Update", "New version avaiable!<br>Please update the game!",
            "info_popup_text_title_update", "info_popup_text_content_update",
            continueAction: () => ExternalServices.Instance.Links.Open(AppSettings.Instance.storeUrl),
            localContinue: "info_popup_button_update");
    }

    /// <summary>Keeps asking the player to go online until there is a network connection.</summary>
    public IEnumerator IE_CheckForceInternet() => AwaitNetwork(ShowNoInternet);

    /// <summary>If there is no network connection, asks the player once to go online, then continues either way.</summary>
    public IEnumerator IE_CheckRequireInternet() => AwaitNetwork(() => PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)!.Show(
        "No Internet Connection", "Please enable your internet connection",
        "info_popup_text_title_nointernet", "info_popup_text_content_nointernet",
        continueAction: () => canLoadMenu = true, quitAction: () => canLoadMenu = true));

    /// <summary>
    /// Tells the player that the saved game was damaged. A scene change closes the popup, so it reopens until the player has
    /// confirmed it.
    /// </summary>
    void ShowDamageNotice()
    {
        var records = Runtime.Get<RecordKeeper>();
        if (!records.HasUnreportedLosses) return;
        PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)!.Show(
            "Saved Game", "Your saved game was damaged. We have recovered all that we could.",
            "info_popup_text_title_damagedsave", "info_popup_text_content_damagedsave",
            continueAction: NoteRead, quitAction: NoteRead);

        void NoteRead() => records.HasUnreportedLosses = false;
    }

    IEnumerator IE_CheckMaintain()
    {
        while (!FirebaseRemote.IsFetchSuccess) yield return null;
        if (FirebaseRemote.IsMaintainGame()) ShowMaintain();
        else if (FirebaseRemote.GetForceUpdate()) ShowForceUpdate();
    }

    /// <summary>Opens a popup on top of everything else. Closing it quits the game.</summary>
    InfoPopup OpenBlockingNotice()
    {
        var notice = PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)!;
        PopupManager.Instance!.AddTopPopup(notice);
        notice.RegisterEvent(null, Runtime.Application.Quit);
        return notice;
    }

    IEnumerator AwaitNetwork(Action askPlayer)
    {
        var connection = Connection.Instance!;
        connection.CheckNetworkOpen();
        while (connection.CheckingNetwork) yield return null;
        if (Connection.IsNetworkOpen) yield break;
        canLoadMenu = false;
        Cover.Order = ScreenOrder.Popups - 1;
        askPlayer();
        while (!canLoadMenu) yield return null;
        Cover.Order = LoadingCover.TopOrder;
    }

    void ShowNoInternet() => OfferRetry(isOpen =>
    {
        if (isOpen) canLoadMenu = true;
        else ShowNoInternet();
    });
}
