namespace Velkora.Backend;

/// <summary>The teams of a new world. Some simulated players aren't in any of them, and ask to join the teams of real players.</summary>
sealed class SimulatedTeams(Database store, Teams teams, RandomSource random, long now)
{
    const bool Open = true, Closed = false;

    /// <summary>The emblems, in the order of the game's pictures.</summary>
    enum Emblem { Star, Rocket, Duck, Flash, Paw, Gear, Flower, Crown, Moon, Heart, Anchor, Wrench }

    static readonly (string Name, Emblem Icon, bool IsOpen, int Level, int Size, string Slogan)[] all =
    [
        ("Screw Crew", Emblem.Star, Open, 43, TeamEntry.MaxMembers, "The more hands, the fewer screws."),
        ("Nuts & Bolts", Emblem.Wrench, Open, 43, 8, "Everyone's welcome. Need a life? Just ask!"),
        ("Tiny Tinkerers", Emblem.Gear, Closed, 43, 6, "Small team, big hearts. Just knock!"),
        ("Loose Ends", Emblem.Anchor, Open, 43, 5, "No rules, no rush."),
        ("Toy Box", Emblem.Duck, Open, 43, 12, "We take toys apart and never put them back."),
        ("Lefty Loosey", Emblem.Flash, Open, 43, 7, "Always to the left."),
        ("Night Owls", Emblem.Moon, Closed, 43, 9, "Just one more level, then bed."),
        ("Coffee Break", Emblem.Heart, Open, 43, 4, "A cup and a puzzle a day."),
        ("Happy Hinges", Emblem.Flower, Open, 43, 6, "We swing by every day."),
        ("Spare Parts", Emblem.Gear, Open, 43, 5, "There's always a spot for you."),
        ("The Workshop", Emblem.Wrench, Closed, 43, 10, "Daily players who like to help."),
        ("Rusty Rivets", Emblem.Anchor, Open, 43, 4, "Old, but we hold together."),
        ("Color Sorters", Emblem.Flower, Open, 43, 7, "Three of a kind make our day."),
        ("Sunday Puzzlers", Emblem.Paw, Open, 43, 5, "Play when you like."),
        ("Pocket Rockets", Emblem.Rocket, Closed, 43, 6, "Quick fingers, kind words."),
        ("Twist & Shout", Emblem.Flash, Open, 43, 11, "Chatty people wanted!"),
        ("Busy Beavers", Emblem.Paw, Open, 43, 6, "One plate at a time."),
        ("Garden Shed", Emblem.Flower, Closed, 43, 4, "A quiet corner for calm players."),
        ("Heart Givers", Emblem.Heart, Open, 43, 9, "Ask for a life. We've got you!"),
        ("Wing Nuts", Emblem.Rocket, Open, 43, 5, "A little bit nuts, and proud of it."),
        ("Early Birds", Emblem.Duck, Closed, 43, 7, "Five lives before breakfast."),
        ("Slow & Steady", Emblem.Paw, Open, 43, 4, "Look twice, tap once."),
        ("Torque Talk", Emblem.Moon, Open, 60, 8, "Tips for the hard levels."),
        ("Magnet Club", Emblem.Star, Closed, 60, 5, "We attract the nicest people."),
        ("Hammer Time", Emblem.Flash, Open, 100, 7, "A hundred toys down, and counting."),
        ("First Try", Emblem.Star, Closed, 100, 6, "We keep our streaks alive."),
        ("Gear Heads", Emblem.Gear, Open, 150, 9, "For those who think three boxes ahead."),
        ("Brass Band", Emblem.Crown, Closed, 150, 5, "Polished players only."),
        ("Master Makers", Emblem.Rocket, Open, 200, 8, "On our way to the royal league."),
        ("Golden Threads", Emblem.Crown, Closed, 200, 12, "Crowns, cups and good company."),
    ];

    /// <summary>Creates the teams, unless there already are some. Every third one is from the home country.</summary>
    public void EnsureCreated(string home)
    {
        if (store.Number($"SELECT 1 FROM teams LIMIT 1") != null) return;
        var rosters = DrawRosters(home);
        foreach (var (index, (name, icon, isOpen, level, _, slogan)) in all.Index())
        {
            long foundedAt = now - random.Range(10, 200) * Times.Day;
            int team = teams.AddTeam(rosters[index][0], new(name, (int)icon, slogan, isOpen, level), foundedAt);
            foreach (var member in rosters[index].Skip(1)) teams.Admit(member.Id, team, foundedAt);
        }
    }

    /// <summary>Returns the members of each team, starting with its leader. Teams with the highest required level choose first.</summary>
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
