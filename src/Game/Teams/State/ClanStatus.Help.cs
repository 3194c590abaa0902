using Velkora.Protocol;

namespace Velkora.Game.Teams;

// The player's own life request, which stays open for four hours, and the requests of the rest of the team.
partial class ClanStatus
{
    /// <summary>The time from one life request to the next, in hours.</summary>
    public const int HELP_RESTORE_TIME = AskLiveReq.OpenHours;

    /// <summary>The number of lives that the player has given.</summary>
    public int helpCount;

    /// <summary>Whether the player's own life request is open.</summary>
    public bool helpClicked;

    public string helpRestoreEndTimeStr = "", nextHelpTimeStr = "";

    /// <summary>The backend's ID of the player's own life request.</summary>
    public string currentHelpRecord = "";

    /// <summary>The teammates who have given a simulated life to the player's own request.</summary>
    public List<PlayerInfo> helpedBots = [];

    /// <summary>The simulated life request of a teammate. The chat shows this same object, so a life given there is stored here.</summary>
    public MessageItemData? askBotData;

    public string nextAskBotAutoFillTimeStr = "";

    /// <summary>The number of life requests in the chat that the player can still give a life to, including the simulated one.</summary>
    [NotStored] public int currentHelpCount;

    /// <summary>Raised every second while the player's own life request is open, with the remaining time.</summary>
    public Event<string> OnHelpRestoreTick { get; } = new();

    public Event OnHelpRestoreEnd { get; } = new();
    public Event OnHelpCountChange { get; } = new();

    public int HelpCount { get => helpCount; set => SetAndSave(ref helpCount, value); }
    public string CurrentHelpRecord { get => currentHelpRecord; set => SetAndSave(ref currentHelpRecord, value); }
    public DateTime HelpRestoreEndTime => TimeOrNow(helpRestoreEndTimeStr);

    public string HelpRestoreRemainTime =>
        StoredTime.Read(helpRestoreEndTimeStr) is { } end ? TimeTickData.FormatTime(end - AsynDateTime.GoogleNow) : "";

    public int CurrentHelpCount
    {
        get => currentHelpCount;
        set
        {
            currentHelpCount = value;
            OnHelpCountChange.SafeInvoke();
        }
    }

    /// <summary>Whether the player's own life request is open. It can't be closed before its time is up.</summary>
    public bool HelpClicked
    {
        get => helpClicked;
        set
        {
            if (value == helpClicked || !value && StoredTime.Read(helpRestoreEndTimeStr) >= AsynDateTime.GoogleNow) return;
            if (value) OpenAsk();
            else currentHelpRecord = helpRestoreEndTimeStr = "";
            helpClicked = value;
            Save();
        }
    }

    public void OnHelpRestoreEndCallback()
    {
        currentHelpRecord = helpRestoreEndTimeStr = "";
        HelpClicked = false;
    }

    /// <param name="onFetchComplete">Called with the team's life requests that aren't full yet.</param>
    /// <param name="onFailed">Called instead if they can't be read.</param>
    public void FetchAskLive(Action<List<AskLiveItemDataRes>>? onFetchComplete = null, Action? onFailed = null) =>
        RequestGate.Send(null, new FetchAskLiveReq(), reply =>
        {
            List<AskLiveItemDataRes>? open = null;
            if (reply.State == ResponeState.SUCCESS)
                ErrorReporting.Guard(() => open = ReadAsks(((FetchAskLiveRes)reply).d.ItemData), "ClanStatus FetchAskLive");
            if (open == null) onFailed.SafeInvoke();
            else SafeInvokeUtil.SafeInvoke(() => onFetchComplete?.Invoke(open));
        });

    static DateTime TimeOrNow(string text) => StoredTime.Read(text) ?? AsynDateTime.GoogleNow;
    static bool IsOwn(AskLiveItemDataRes ask) => ask.UserId == PlayerStatus.Instance.Id;

    void LoadHelp()
    {
        OnHelpRestoreEnd.AddOnce(OnHelpRestoreEndCallback);
        if (StoredTime.Read(helpRestoreEndTimeStr) is { } end) CountDownTo(end);
    }

    void OpenAsk()
    {
        helpedBots = [];
        var end = AsynDateTime.GoogleNow.AddHours(HELP_RESTORE_TIME);
        helpRestoreEndTimeStr = StoredTime.Write(end);
        CountDownTo(end);
    }

    void CountDownTo(DateTime end) => TimeTicker.Register("HelpRestoreTime", end, OnHelpRestoreTick, OnHelpRestoreEnd);

    List<AskLiveItemDataRes> ReadAsks(List<AskLiveItemDataRes> asks)
    {
        CurrentHelpCount = 0;
        foreach (var ask in asks)
            if (IsOwn(ask)) ReadOwnAsk(ask);
            else if (ask.Available) CurrentHelpCount++;
        if (!asks.Exists(IsOwn))
        {
            (currentHelpRecord, HelpClicked) = ("", false);
            Save();
        }
        var open = asks.FindAll(ask => !IsFull(ask));
        if (ExpectsBotAsk(open)) CurrentHelpCount++;
        return open;
    }

    void ReadOwnAsk(AskLiveItemDataRes ask)
    {
        if (helpClicked && !IsFull(ask)) HelpIfDue();
        (currentHelpRecord, HelpClicked) = (ask.RecordId, true);
        Save();
    }

    bool IsFull(AskLiveItemDataRes ask) => ask.Count + (IsOwn(ask) ? helpedBots.Count : 0) >= ask.Size;
}
