namespace Velkora.Backend;

/// <summary>Simulated players say something about every ten minutes, in each channel that somebody has ever opened.</summary>
sealed class SmallTalk(Database store, IDeviceClock clock, Chat chat, RandomSource random)
{
    const int OldLines = 5, LinesNotRepeated = 20;
    const long ShortestPause = 6 * Times.Minute, LongestPause = 14 * Times.Minute;

    static readonly string[] anywhere =
    [
        "Hello everybody!",
        "Good luck with your levels today!",
        "That last level took me four tries. Worth it!",
        "Tip: turn the toy all the way round before your first tap.",
        "I had one spare place left and still made it. Phew!",
        "Which toy is your favourite so far?",
        "Just one more level, I said. That was an hour ago.",
        "I love it when a big plate finally swings loose.",
        "Saving my hammers for the really hard ones.",
        "Five wins in a row, my best streak yet!",
        "Don't forget your daily tasks.",
        "Always look underneath. There is always one underneath.",
        "Tea, sofa, screws. A perfect break.",
        "The magnet just saved my streak.",
        "Finally got past the level I was stuck on all day!",
        "It feels almost wrong to take such a cute toy apart.",
        "Keep a spare place or two free, it pays off at the end.",
        "Have a lovely day, all of you!",
    ];

    static readonly string[] amongStrangers =
    [
        "Any friendly team with a free place?",
        "Joining a team was my best idea. So many lives!",
        "Greetings from my lunch break!",
        "Anybody else playing on the train?",
        "How do the people at the top of the ranking do it?",
        "New here. This is so relaxing!",
    ];

    static readonly string[] amongMates =
    [
        "Thanks for the lives, team!",
        "Ask for lives whenever you need some.",
        "Nice to see us climbing the ranking.",
        "Welcome to everybody who is new here!",
        "You are the best team I have been in.",
        "Every level counts for our score. Keep going!",
    ];

    /// <summary>A channel that is opened for the first time has a past.</summary>
    public void Begin(ChatChannel channel)
    {
        bool hasBegun = store.Number($"SELECT 1 FROM next_lines WHERE kind = {channel.Kind} AND place = {channel.Place}") != null;
        if (!channel.Exists || hasBegun) return;
        if (chat.Newest(channel).Count == 0) SayOldLines(channel);
        Plan(channel, clock.Now() + Pause());
    }

    /// <summary>A line that is further away than any pause was planned before the clock was set back.</summary>
    public void CatchUp()
    {
        var due = store.Rows(row => (new ChatChannel((ChannelKind)row.GetInt32(0), row.GetString(1)), row.GetInt64(2)), $"""
            SELECT kind, place, due_at FROM next_lines WHERE due_at - {clock.Now()} NOT BETWEEN 1 AND {LongestPause}
            """);
        foreach (var (channel, dueAt) in due)
        {
            if (clock.Now() - dueAt > OldLines * LongestPause) SayOldLines(channel);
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
        chat.Keep(channel, speaker, words, at);
        if (isHeard) chat.Tell(channel, speaker, words, at);
    }

    List<Player> SpeakersIn(ChatChannel channel, long at) => channel.Kind == ChannelKind.Team
        ? store.Rows(Player.Read, $"""
            SELECT profiles.* FROM members JOIN profiles ON id = player
            WHERE members.team = {channel.Place} AND is_simulated AND joined_at <= {at} ORDER BY number
            """)
        : store.Rows(Player.Read, $"SELECT * FROM profiles WHERE is_simulated AND {channel.Place} IN ('', country) ORDER BY number");

    long Pause() => random.Range((int)ShortestPause, (int)LongestPause);

    void Plan(ChatChannel channel, long at) =>
        store.Run($"INSERT OR REPLACE INTO next_lines (kind, place, due_at) VALUES ({channel.Kind}, {channel.Place}, {at})");
}
