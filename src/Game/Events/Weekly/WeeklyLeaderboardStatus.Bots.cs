using Velkora.Protocol;

namespace Velkora.Game.Events;

// How a week's opponents are created: from the backend's profiles and, if there are too few, from made-up players.
partial class WeeklyLeaderboardStatus
{
    const int BotCount = 9;

    public static int GetRandomBotDailyTarget()
    {
        var random = Runtime.Current.Random;
        return random.Value switch
        {
            < 0.1f => random.Range(2, 4),
            < 0.3f => random.Range(3, 7),
            < 0.6f => random.Range(5, 8),
            < 0.8f => random.Range(6, 9),
            _ => random.Range(7, 10),
        };
    }

    public void InitLocalBots()
    {
        StartBots("Local", []);
        Save();
    }

    /// <param name="needsName">Returns whether a name has to be replaced with a made-up one.</param>
    static IEnumerable<WeeklyLeaderboardBot> BotsOf(EventResData profiles, Predicate<string> needsName, Func<int, string> madeUpName) =>
        from each in profiles.arr.Index()
        let row = each.Item
        where row != null && row.id != PlayerStatus.Instance.Id
        select new WeeklyLeaderboardBot
        {
            name = needsName(row.n) ? madeUpName(each.Index) : row.n,
            id = row.id,
            avatar = RandomProfiles.AvatarOf(row),
            clanName = row.cN,
            clanId = row.cId,
            clanIcon = row.cA,
            countryId = row.cc,
            level = row.lv,
        };

    static IEnumerable<WeeklyLeaderboardBot> LocalBots()
    {
        foreach (var fake in FlagManager.Instance!.GetFakePlayers(BotCount))
            yield return new() { name = fake.name, id = fake.id, avatar = fake.avatarId, level = fake.botLevel };
    }

    static bool IsUnnamed(string? name) => name is null or "" or PlainName.Unnamed;

    /// <param name="origin">Where the bots come from, for the log.</param>
    void StartBots(string origin, IEnumerable<WeeklyLeaderboardBot> known)
    {
        StopBots();
        bots = [.. known.Concat(LocalBots()).Take(BotCount)];
        foreach (var (slot, bot) in bots.Index())
        {
            int target = GetRandomBotDailyTarget();
            bot.Init();
            bot.ConfigureDailyPlan(target, slot);
            bot.StartPlaying();
            if (WeeklyLeaderboardBot.VerboseLogEnabled)
                WQLogger.Log($"[WeeklyLeaderboardBot] {origin} init {bot.name} ({bot.id}) target={target}, offset={slot}");
        }
    }

    void ResumeBots()
    {
        if (bots is not { Length: > 0 }) InitLocalBots();
        else foreach (var bot in bots) bot.StartPlaying();
    }

    void StopBots()
    {
        foreach (var bot in bots ?? [])
            if (bot.isPlaying) bot.StopPlaying();
    }
}
