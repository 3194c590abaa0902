namespace Velkora.Game.App;

// The reminders that the player gets, and the settings that switch them on and off. They are put together when the player leaves the
// game.
partial class GameNotificationsManager
{
    const string AllKey = "EnableNotification", UsedMessagesKey = "fullLiveMessageIdx";

    /// <summary>In these preferences, 1 means off.</summary>
    const string FullLivesKey = "EnableFullLivesNoti", EverydayKey = "EnableRemindEveryday", DailyRewardsKey = "EnableDailyRewardsNoti";

    const int DailyReminders = 6, dailyNotiDay = 30;

    /// <summary>How many seconds before unlimited lives run out the player is reminded.</summary>
    const int UnlimitedWarning = 3600;

    public static int FullLiveID => IdOf("FullLives");

    /// <summary>The ID of the first daily reminder. The others use the next five IDs.</summary>
    public static int ReminderEveryDayID => IdOf("ReminderEveryDay");

    public bool EnableFullLive
    {
        get => IsEnabled(FullLivesKey);
        set => SetEnabled(FullLivesKey, value, [FullLiveID]);
    }

    public bool EnableRemindEveryday
    {
        get => IsEnabled(EverydayKey);
        set => SetEnabled(EverydayKey, value, IdRange(ReminderEveryDayID, DailyReminders));
    }

    public bool EnableDailyRewards
    {
        get => IsEnabled(DailyRewardsKey);
        set => SetEnabled(DailyRewardsKey, value,
            IdRange(1, dailyNotiDay).SelectMany(day => new[] { DailyRewardsID(day), DailyGoldenTime(day) }));
    }

    public static int DailyRewardsID(int day) => IdOf($"DailyRewards{day}");

    public static int DailyGoldenTime(int day) => IdOf($"DailyGoldenTime{day}");

    public bool IsEnableNotification() => Runtime.Preferences.GetInt(AllKey, 1) == 1;

    /// <summary>Switches all notifications on or off. Closing the game switches them back on.</summary>
    public void SetEnableNotification(bool enable)
    {
        Runtime.Preferences.Set(AllKey, enable ? 1 : 0);
        if (!enable) CancelAllNotifications();
    }

    /// <summary>Returns the FNV-1a hash of a name. <see cref="string.GetHashCode()"/> returns something different in every run.</summary>
    static int IdOf(string name) => (int)name.Aggregate(2166136261, (hash, letter) => (hash ^ letter) * 16777619);

    static IEnumerable<int> IdRange(int first, int count) => Enumerable.Range(0, count).Select(offset => first + offset);

    static string Text(string key, object? first = null, object? second = null) =>
        LocalizationManager.Instance.GetLocalizedValue(key, first, second);

    static string WithPlayerName(string sentence) =>
        PlayerStatus.Instance.HasRename ? Text("notification_named", PlayerStatus.Instance.PlayerName, sentence) : sentence;

    /// <summary>Returns every message about lives that currently applies.</summary>
    static IEnumerable<LivesMessage> LivesMessages()
    {
        var player = PlayerStatus.Instance;
        if (player.lifeInfo.FullLiveRemainRestoreTime is > 0 and var full)
        {
            if (!UserAssistant.IsMaxLevel)
                yield return new(
                    0, Text("notification_lives_0_title"), WithPlayerName(Text("notification_lives_0_body", player.Level)), full);
            yield return new(1, Text("notification_lives_1_title"), WithPlayerName(Text("notification_lives_1_body")), full);
            yield return new(2, WithPlayerName(Text("notification_lives_2_title")), Text("notification_lives_2_body"), full);
            yield return new(3, WithPlayerName(Text("notification_lives_3_title")), Text("notification_lives_3_body"), full);
            yield return new(4, AppSettings.ProductName, Text("notification_lives_4_body"), full);
            yield return new(5, Text("notification_lives_5_title"), Text("notification_lives_5_body", AppSettings.ProductName), full);
            yield return new(6, Text("notification_lives_6_title"), Text("notification_lives_6_body"), full);
        }
        if (player.lifeInfo.infRemainTime - UnlimitedWarning is > 0 and var soon)
        {
            yield return new(100, Text("notification_unlimited_title"), Text("notification_unlimited_0_body"), soon);
            yield return new(101, Text("notification_unlimited_title"), Text("notification_unlimited_1_body"), soon);
        }
    }

    void FullLives()
    {
        CancelNotification(FullLiveID); // the reminder from last time may be out of date
        if (!EnableFullLive || LivesMessages().ToList() is not [_, ..] messages) return;
        var message = PickUnused(messages);
        SendNotification(FullLiveID, message.Title, message.Body, Now.AddSeconds(message.Seconds));
    }

    /// <summary>
    /// Picks a random message that hasn't been used yet. Once all have been used, it starts over. Used messages are remembered
    /// between runs.
    /// </summary>
    LivesMessage PickUnused(List<LivesMessage> messages)
    {
        string[] used = Runtime.Preferences.GetText(UsedMessagesKey).Split(',', StringSplitOptions.RemoveEmptyEntries);
        var unused = messages.FindAll(message => !used.Contains($"{message.Index}"));
        if (unused.Count == 0) (unused, used) = (messages, []);
        var picked = Runtime.Random.Pick(unused);
        Runtime.Preferences.Set(UsedMessagesKey, string.Join(',', used.Append($"{picked.Index}")));
        return picked;
    }

    void ReminderEveryday()
    {
        if (!EnableRemindEveryday) return;
        for (int day = 0; day < DailyReminders; day++)
        {
            string key = $"notification_daily_{day}";
            SendNotification(ReminderEveryDayID + day, Text($"{key}_title"), Text($"{key}_body"), Now.AddDays(day + 1));
        }
    }

    bool IsEnabled(string key) => Runtime.Preferences.GetInt(key) == 0;

    void SetEnabled(string key, bool isOn, IEnumerable<int> ids)
    {
        Runtime.Preferences.Set(key, isOn ? 0 : 1);
        if (!isOn) Cancel(ids);
    }

    void Cancel(IEnumerable<int> ids)
    {
        foreach (int id in ids) CancelNotification(id);
    }

    /// <param name="Seconds">The number of seconds from now until it is due.</param>
    sealed record LivesMessage(int Index, string Title, string Body, double Seconds);
}
