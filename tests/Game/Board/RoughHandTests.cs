using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

/// <summary>Tests quick and careless input. For a long run, set VELKORA_HAND_SEEDS=40 and VELKORA_HAND_SECONDS=600.</summary>
public sealed class RoughHandTests
{
    public static TheoryData<int> Seeds => [.. Enumerable.Range(1, RunCount.Of("VELKORA_HAND_SEEDS", defaultCount: 2))];

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static bool IsOpen => Board is { IsGameEnd: false, screwLeftCnt: > 0 };

    [Theory, MemberData(nameof(Seeds))]
    public void Flicks_clicks_pauses_and_restarts_leave_no_level_that_cannot_be_finished(int seed)
    {
        var chance = new Random(seed);
        using var game = RunningGame.Start(level: 2);
        for (double left = RunCount.Of("VELKORA_HAND_SECONDS", defaultCount: 30); left > 0;)
        {
            int seconds = chance.Next(5, 30);
            for (double end = game.Runtime.Clock.RealTime + seconds; game.Runtime.Clock.RealTime < end && IsOpen;)
                DoAnything(game, chance);
            left -= seconds;
            TakeApart(game, chance);
            PlayerStatus.Instance.SetLevel(chance.GetItems([2, 3, 4, 5, 7, 8, 9, 11], 1)[0]);
            Restart(game);
        }
    }

    /// <summary>Swinging plates keep their last screw to the end, and bump into everything around them.</summary>
    [Theory, InlineData(55), InlineData(142)]
    public void No_flick_throws_a_hanging_plate_off_its_hinge(int level)
    {
        var chance = new Random(level);
        using var game = RunningGame.Start(level: level);
        var swinging = Board.activeLevelObjects.FindAll(piece => piece.doesRotate);
        var flat = swinging.FindAll(piece => AlongScrew(piece) > 0.999f);
        for (int taken = 0; Board.activeScrews.FindAll(IsOther) is { Count: > 0 } others; taken++)
        {
            chance.GetItems([.. others], 1)[0].RemoveToStorage(Board.freeSpotStorage);
            game.Run(0.2f);
            if (taken % 3 == 0) Flick(game, chance.GetItems([new(55, 0), new(-55, 0), new(0, 55), new Vector2(0, -55)], 1)[0], frames: 8);
        }
        game.Run(3);
        Assert.All(flat, piece => Assert.InRange(AlongScrew(piece), 0.9975f, 1.001f)); // some lean on others, by three degrees
        TakeApart(game, chance);

        bool IsOther(Screw screw) => screw.CanRemove() && !swinging.Exists(piece => piece.IsHeldOnlyBy(screw));
        static float AlongScrew(LevelObject piece) =>
            Vector3.Dot(piece.Transform.Front, piece.RelevantScrews.Find(screw => screw.IsAlive)!.Transform.Up);
    }

    [Theory]
    [InlineData("BK O", 0.15f, 0, "B....")] // one beside it
    [InlineData("K/B O", 0.15f, 0, "B....")] // one that it has uncovered
    [InlineData("BK O", 0.15f, 8, "BK...")] // two quick clicks on small screws
    [InlineData("BK O", 0.5f, 0, "BK...")]
    [InlineData("K/B O", 0.5f, 0, "BK...")]
    public void A_double_click_takes_out_only_one_screw(string level, float pause, float way, string taken)
    {
        using var game = new BoardGame(level, "RG", isWhole: true);
        var places = game.Screws.Select(screw => game.Host.Runtime.Stage.Camera!.ToScreen(screw.Transform.Position).AsVector2()).ToArray();
        var at = Vector2.Lerp(places[0], places[1], 0.4f);
        game.Host.Tap(at);
        game.Host.Run(pause);
        game.Host.Tap(at + new Vector2(0, way));
        Assert.Equal($"R0 G0 x x|{taken}|", game.State);
    }

    [Fact]
    public void Quick_clicks_in_one_place_continue_with_the_next_screw()
    {
        using var game = new BoardGame("K/B O", "RG", isWhole: true);
        var at = game.Host.Runtime.Stage.Camera!.ToScreen(game.Screws[1].Transform.Position).AsVector2();
        for (int click = 0; click < 4; click++)
        {
            game.Host.Tap(at);
            game.Host.Run(0.25f);
        }
        Assert.Equal("R0 G0 x x|BK...|", game.State);
    }

    [Fact]
    public void A_player_who_resumes_can_turn_the_toy_at_once_where_the_button_was()
    {
        using var game = RunningGame.Start(level: 2);
        game.Press(Key.Escape);
        var place = game.AwaitButton("pause_popup_button_continue").WindowCenter;
        game.Host.Tap(place);
        game.Run(0.2f);
        var before = Board.levelRigidBody.Transform.Rotation;
        game.Drag(place, place + new Vector2(120, 0));
        Assert.NotEqual(before, Board.levelRigidBody.Transform.Rotation);
    }

    static void DoAnything(RunningGame game, Random chance)
    {
        if (Board.freeSpotLeft < 2) Sweep();
        switch (chance.Next(200))
        {
            case 0:
                Restart(game);
                break;
            case < 6:
                game.Press(Key.Escape);
                game.Run(0.4f);
                game.Press(Key.Escape);
                break;
            case < 70:
                Flick(game, AnyPace(chance));
                break;
            default:
                var at = game.Runtime.Stage.Camera!.ToScreen(chance.GetItems([.. Board.activeScrews], 1)[0].Transform.Position);
                if (!game.Runtime.Pointers.BelongsToUi(new(at.X, at.Y))) game.Host.Tap(new Vector2(at.X, at.Y));
                break;
        }
        game.Run(chance.NextSingle() * 0.2f);
    }

    static void Flick(RunningGame game, Vector2 pace, int frames = 3)
    {
        var at = new Vector2(270, 560) - pace * frames / 2;
        Feed(PointerPhase.Down);
        for (int frame = 0; frame < frames; frame++)
        {
            at += pace;
            Feed(PointerPhase.Move);
        }
        Feed(PointerPhase.Up);

        void Feed(PointerPhase phase)
        {
            game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, at));
            game.Step();
        }
    }

    static Vector2 AnyPace(Random chance) => new(chance.Next(-50, 50), chance.Next(-50, 50));

    /// <summary>
    /// Takes out every free screw, whatever its colour. A plate that hangs in the way must swing aside within 30 flicks.
    /// </summary>
    static void TakeApart(RunningGame game, Random chance)
    {
        for (int turns = 0; Board.activeScrews.Count > 0; turns++)
        {
            Assert.True(turns < 30, $"{Board.activeScrews.Count} screws of level {PlayerStatus.Instance.Level} are blocked for good");
            while (Board.activeScrews.Find(screw => screw.CanRemove()) is { } free) free.RemoveToStorage(Board.freeSpotStorage);
            Flick(game, AnyPace(chance));
            game.Run(0.5f);
        }
    }

    static void Sweep()
    {
        Board.freeSpotStorage.DoClear();
        Board.boosterUseComplete = true;
    }

    static void Restart(RunningGame game)
    {
        Board.RestartLevel();
        game.Until(() => !SceneLoader.Instance!.IsLoading && CameraController.Instance!.CameraIntroCompleted);
    }
}
