namespace Velkora.Backend;

/// <summary>The teams of a new world. They leave some simulated players without one, who ask to join the real players' teams.</summary>
sealed class SimulatedTeams(Database store, Teams teams, RandomSource random, long now)
{
    const bool Open = true, Closed = false;
    const int Icons = 12;

    static readonly (string Name, bool IsOpen, int Level, int Size, string Slogan)[] all =
    [
        ("Screw Crew", Open, 43, Team.Places, "The more hands, the fewer screws."),
        ("Nuts & Bolts", Open, 43, 8, "Everybody is welcome. Ask for lives, give lives!"),
        ("Tiny Tinkerers", Closed, 43, 6, "Small team, big hearts. Knock and come in."),
        ("Loose Ends", Open, 43, 5, "No rules, no rush."),
        ("Toy Box", Open, 43, 12, "We take toys apart and never put them back."),
        ("Lefty Loosey", Open, 43, 7, "Always to the left."),
        ("Night Owls", Closed, 43, 9, "Just one more level, then bed."),
        ("Coffee Break", Open, 43, 4, "A cup and a puzzle a day."),
        ("Happy Hinges", Open, 43, 6, "We swing by every day."),
        ("Spare Parts", Open, 43, 5, "There is always a place left for you."),
        ("The Workshop", Closed, 43, 10, "Daily players who like to help."),
        ("Rusty Rivets", Open, 43, 4, "Old, but we hold together."),
        ("Colour Sorters", Open, 43, 7, "Three of a kind make our day."),
        ("Sunday Puzzlers", Open, 43, 5, "Play when you like."),
        ("Pocket Rockets", Closed, 43, 6, "Quick fingers, kind words."),
        ("Twist & Shout", Open, 43, 11, "Chatty people wanted!"),
        ("Busy Beavers", Open, 43, 6, "One plate at a time."),
        ("Garden Shed", Closed, 43, 4, "A quiet corner for calm players."),
        ("Heart Givers", Open, 43, 9, "No ask goes unanswered."),
        ("Wing Nuts", Open, 43, 5, "A little bit nuts, and proud of it."),
        ("Early Birds", Closed, 43, 7, "Five lives before breakfast."),
        ("Slow & Steady", Open, 43, 4, "Look twice, tap once."),
        ("Torque Talk", Open, 60, 8, "Tips for the hard levels."),
        ("Magnet Club", Closed, 60, 5, "We attract the nicest people."),
        ("Hammer Time", Open, 100, 7, "A hundred toys down, and counting."),
        ("First Try", Closed, 100, 6, "We keep our streaks alive."),
        ("Gear Heads", Open, 150, 9, "For those who think three boxes ahead."),
        ("Brass Band", Closed, 150, 5, "Polished players only."),
        ("Master Makers", Open, 200, 8, "On our way to the royal league."),
        ("Golden Threads", Closed, 200, 12, "Crowns, cups and good company."),
    ];

    /// <summary>Does nothing where there are teams already. Every third one is from the player's country.</summary>
    public void Found(string home)
    {
        if (store.Number($"SELECT 1 FROM teams LIMIT 1") != null) return;
        var rosters = DrawRosters(home);
        foreach (var (index, (name, isOpen, level, _, slogan)) in all.Index())
        {
            long foundedAt = now - random.Range(10, 200) * Times.Day;
            int team = teams.Found(rosters[index][0], new(name, index * 5 % Icons, slogan, isOpen, level), foundedAt);
            foreach (var member in rosters[index].Skip(1)) teams.Admit(member.Id, team, foundedAt);
        }
    }

    /// <summary>Each begins with its leader. The teams that ask the most choose first.</summary>
    List<Player>[] DrawRosters(string home)
    {
        var free = store.Rows(Player.Read, $"SELECT * FROM profiles WHERE is_simulated ORDER BY number");
        random.Shuffle(free);
        var rosters = new List<Player>[all.Length];
        foreach (var (index, team) in all.Index().OrderByDescending(row => row.Item.Level))
        {
            var fit = free.FindAll(player => player.Level >= team.Level);
            var leader = fit.Find(player => (player.Country == home) == (index % 3 == 0)) ?? fit[0];
            rosters[index] = [leader, .. fit.Where(player => player.Id != leader.Id).Take(team.Size - 1)];
            free.RemoveAll(player => rosters[index].Exists(chosen => chosen.Number == player.Number));
        }
        return rosters;
    }
}
