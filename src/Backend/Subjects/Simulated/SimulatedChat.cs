namespace Velkora.Backend;

/// <summary>Makes simulated players say something about every ten minutes, in each channel that somebody has ever opened.</summary>
sealed class SimulatedChat(Database store, IDeviceClock clock, Chat chat, RandomSource random)
{
    const int OldLines = 5, LinesNotRepeated = 20;
    const long MinPause = 6 * Times.Minute, MaxPause = 14 * Times.Minute;

    static readonly string[] anywhere =
    [
        "Hello everybody!",
        "Good luck with your levels today!",
        "That last level took me four tries. Worth it!",
        "Tip: turn the toy all the way around before your first tap.",
        "I had one free spot left and still made it. Phew!",
        "Which toy is your favorite so far?",
        "Just one more level, I said. That was an hour ago.",
        "I love it when a big plate finally swings loose.",
        "Saving my hammers for the really hard ones.",
        "Five wins in a row, my best streak yet!",
        "Don't forget your daily tasks.",
        "Always look underneath. There's always one underneath.",
        "Tea, couch, screws. Perfect break.",
        "The magnet just saved my streak.",
        "Finally got past the level I was stuck on all day!",
        "It almost feels wrong to take such a cute toy apart.",
        "Keep a spot or two free. It pays off at the end.",
        "Have a lovely day, everyone!",
    ];

    static readonly string[] amongStrangers =
    [
        "Any friendly teams with room for one more?",
        "Joining a team was the best idea ever. So many lives!",
        "Greetings from my lunch break!",
        "Anybody else playing on the train?",
        "How do the people at the top of the leaderboard do it?",
        "New here. This is so relaxing!",
    ];

    static readonly string[] amongMates =
    [
        "Thanks for the lives, team!",
        "Ask for lives whenever you need some.",
        "Love seeing us climb the leaderboard!",
        "Welcome to everyone who's new here!",
        "You're the best team I've ever been on.",
        "Every level counts for our score. Keep going!",
    ];

    /// <summary>Starts the conversation in a channel. When it is opened for the first time, it already contains some messages.</summary>
    public void Begin(ChatChannel channel)
    {
        bool hasBegun = store.Number($"SELECT 1 FROM next_lines WHERE kind = {channel.Kind} AND place = {channel.Place}") != null;
        if (!channel.Exists || hasBegun) return;
        if (chat.Newest(channel).Count == 0) SayOldLines(channel);
        Plan(channel, clock.Now() + Pause());
    }

    /// <summary>
    /// Sends the messages that are due. If one is further ahead than the longest pause, the clock has been set back since it
    /// was planned, so it also counts as due.
    /// </summary>
    public void CatchUp()
    {
        var due = store.Rows(row => (new ChatChannel((ChannelKind)row.GetInt32(0), row.GetString(1)), row.GetInt64(2)), $"""
            SELECT kind, place, due_at FROM next_lines WHERE due_at - {clock.Now()} NOT BETWEEN 1 AND {MaxPause}
            """);
        foreach (var (channel, dueAt) in due)
        {
            if (clock.Now() - dueAt > OldLines * MaxPause) SayOldLines(channel);
            else Say(channel, Math.Min(dueAt, clock.Now()), isHeard: true);
            Plan(channel, clock.Now() + Pause());
        }
    }

    void SayOldLines(ChatChannel channel)
    {
        var times = new Stack<long>();
        for (long at = clock.Now() - Pause() / 4; times.Count < OldLines; at -= Pause()) times.Push(at);
        foreach (long at in times) Say(channel, at, isHeard: false);
    }

    void Say(ChatChannel channel, long at, bool isHeard)
    {
        var speakers = SpeakersIn(channel, at);
        if (speakers.Count == 0) return;
        var recent = chat.Newest(channel).Take(LinesNotRepeated).Select(line => line.t);
        string words = random.Pick([.. anywhere.Concat(channel.Kind == ChannelKind.Team ? amongMates : amongStrangers).Except(recent)]);
        var speaker = random.Pick(speakers);
        chat.Store(channel, speaker, words, at);
        if (isHeard) chat.Broadcast(channel, speaker, words, at);
    }

    List<Player> SpeakersIn(ChatChannel channel, long at) => channel.Kind == ChannelKind.Team
        ? store.Rows(Player.Read, $"""
            SELECT profiles.* FROM members JOIN profiles ON id = player
            WHERE members.team = {channel.Place} AND is_simulated AND joined_at <= {at} ORDER BY number
            """)
        : store.Rows(Player.Read, $"SELECT * FROM profiles WHERE is_simulated AND {channel.Place} IN ('', country) ORDER BY number");

    long Pause() => random.Range((int)MinPause, (int)MaxPause);

    void Plan(ChatChannel channel, long at) =>
        store.Run($"INSERT OR REPLACE INTO next_lines (kind, place, due_at) VALUES ({channel.Kind}, {channel.Place}, {at})");
}
