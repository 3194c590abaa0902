using Velkora.Game.Teams;

namespace Velkora.Game.Tests.Teams;

/// <summary>
/// Taps at random on the team screens while the connection comes and goes. VELKORA_RANDOM_VISITS sets the number of visits.
/// </summary>
public sealed class TeamRandomTapTests
{
    const int Moves = 80;

    static ClanStatus Clan => ClanStatus.Instance;

    [Fact]
    public void Nothing_fails_or_loads_for_ever_and_the_tabs_match_the_membership()
    {
        int visits = RunCount.Of("VELKORA_RANDOM_VISITS", defaultCount: 3);
        Parallel.For(1, visits + 1, new() { MaxDegreeOfParallelism = 3 }, seed =>
        {
            List<string> done = [];
            try { Visit(seed, done); }
            catch (Exception error) { throw new InvalidOperationException($"Visit {seed}: {string.Join(", ", done.TakeLast(15))}", error); }
        });
    }

    static void Visit(int seed, List<string> done)
    {
        var chance = new RandomSource((ulong)seed);
        using var game = RunningGame.Start(level: 50, coins: 9000);
        game.Host.Pace = chance.PickPace();
        game.UntilOnline();
        if (seed % 3 == 1) game.JoinTeam();
        if (seed % 3 == 2) game.CreateTeam(isPublic: seed % 2 == 0);
        var page = game.OpenTeamPage();
        for (int move = 0; move < Moves; move++)
        {
            done.Add(Move(game, chance));
            game.Run(chance.Pick([0, 0.02f, 0.35f, 0.35f]));
        }
        game.Backend.Start();
        game.Backend.World.Switches.Release();
        game.Run(RequestGate.TimeoutSeconds + 1);

        var lists = page.Object.AllBelow<WQItemManagerBase>().Concat(PopupManager.Instance!.Object.AllBelow<WQItemManagerBase>());
        Assert.DoesNotContain(lists, list => list.loadingIcon is { Active: true });
        Assert.Equal(!Clan.ClanJoined, page.tabCtrl.tabs[(int)TeamTab.Create].Object.Active);
        Assert.True(page.tabCtrl.selectedTab!.Object.Active);
    }

    static string Move(RunningGame game, RandomSource chance)
    {
        var switches = game.Backend.World.Switches;
        (string Name, Action Do)[] moves =
        [
            ("drop", switches.DropSockets), ("hold", switches.Hold), ("release", switches.Release), ("release", switches.Release),
            ("Escape", () => game.Press(Key.Escape)), ("write", FillFields), ("write", FillFields), ("wait", () => game.Run(6)),
        ];
        if (chance.Value < 0.15f)
        {
            var move = chance.Pick(moves);
            move.Do();
            return move.Name;
        }
        var target = Everything<TouchArea>().Where(IsWorthATap).ToList() is { Count: > 0 } targets ? chance.Pick(targets) : null;
        if (target != null) game.Tap(target);
        return $"{target?.Object.GetBelow<Label>()?.Text}@{target?.WindowCenter}";

        IEnumerable<T> Everything<T>() where T : Component =>
            MenuTeam.Existing!.Object.AllBelow<T>().Concat(PopupManager.Instance!.Object.AllBelow<T>());

        bool IsWorthATap(TouchArea area) => area is not ScrollView
            && game.Runtime.Pointers.At(area.WindowCenter) is [var top, ..] && top.Object.GetAbove<TouchArea>() == area;

        void FillFields()
        {
            foreach (var field in Everything<TextField>().ToArray()) field.Text = chance.Pick(["Nuts", "Tinker"]);
        }
    }
}
