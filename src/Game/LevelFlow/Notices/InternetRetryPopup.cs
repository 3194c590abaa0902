namespace Velkora.Game.LevelFlow;

/// <summary>Says that there is no network, checks again when the player asks, and reports the result to the caller.</summary>
public sealed class InternetRetryPopup : InstantiateSingletonPopup<InternetRetryPopup>
{
    const string Blocker = "CheckInternet";

    public required Button btnRetry;

    /// <summary>
    /// Raised with the result of the check, which is true if the network can be reached. Listeners are removed after one result.
    /// </summary>
    public Event<bool> E_OnRetryDone { get; private set; } = new();

    public static InternetRetryPopup Build()
    {
        var frame = new Dialog("internet_popup_text_title", canClose: false);
        frame.Body.AddShowcase("wifi-off");
        frame.AddText("internet_popup_text_retry");
        var retry = frame.AddButton(ButtonLook.Green, "internet_popup_button_retry", "again", ButtonSize.Large);
        return frame.Finish(new InternetRetryPopup { btnRetry = retry });
    }

    public static void ShowPopup(Action<bool>? onRetryDone) =>
        PopupManager.CreateNewInstance<InternetRetryPopup>(PopupID.InternetRetryPopup)?.Show(onRetryDone);

    public void Show(Action<bool>? onRetryDone)
    {
        if (onRetryDone != null) E_OnRetryDone.AddOnce(onRetryDone);
        Show(overlay: true);
    }

    public void OnRetryClick() => Hide(Retry);

    protected override void OnCreate()
    {
        base.OnCreate();
        btnRetry.Clicked.Add(OnRetryClick);
    }

    void Retry()
    {
        var listeners = E_OnRetryDone;
        E_OnRetryDone = new();
        CoroutineHandler.Instance.StartRoutine(TestNetwork(listeners));
    }

    /// <summary>
    /// Checks the network. A check that is already running may have started before the network came back, so this waits for it and runs
    /// its own.
    /// </summary>
    static IEnumerator TestNetwork(Event<bool> listeners)
    {
        var connection = Connection.Instance!;
        bool? isOpen = null;
        ClickPreventer.Instance!.Show(Blocker);
        while (connection.CheckingNetwork) yield return null;
        connection.CheckNetworkOpen(found => isOpen = found);
        do yield return null;
        while (isOpen == null && connection.CheckingNetwork);
        listeners.SafeInvoke(isOpen ?? false);
        ClickPreventer.Instance.Hide(Blocker);
    }
}
