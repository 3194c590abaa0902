using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The player's own ask for lives, which stays open for four hours, and the asks of the team.</summary>
partial class ClanStatus
{
    /// <summary>Hours from one ask to the next.</summary>
    public const int HELP_RESTORE_TIME = AskLiveReq.OpenHours;

    /// <summary>The lives that the player has given.</summary>
    public int helpCount;

    /// <summary>The player's own ask is open.</summary>
    public bool helpClicked;

    public string helpRestoreEndTimeStr = "", nextHelpTimeStr = "";

    /// <summary>What the backend calls the player's own ask.</summary>
    public string currentHelpRecord = "";

    /// <summary>Who has given a simulated life to the player's own ask.</summary>
    public List<PlayerInfo> helpedBots = [];

    /// <summary>The simulated ask of a team mate. The chat shows this very record, and gives its life to it.</summary>
    public MessageItemData? askBotData;

    public string nextAskBotAutoFillTimeStr = "";

    /// <summary>How many asks the player finds in the chat and can still give a life to, with the simulated one.</summary>
    [NotStored] public int currentHelpCount;

    /// <summary>Raised each second while the player's own ask is open, with the time that is left.</summary>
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

    /// <summary>An ask can't be closed before its time is over.</summary>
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

    /// <param name="onFetchComplete">Hears of the team's asks that aren't full yet.</param>
    /// <param name="onFailed">Is called in its place where there is no such list.</param>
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
