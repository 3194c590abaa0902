using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

/// <summary>Plays whole levels by doing anything at any time. VELKORA_RANDOM_GAMES sets how many.</summary>
public sealed class RandomGameTests
{
    const int MaxMoves = 3000;

    static ScrewGameManager Board => ScrewGameManager.Instance!;

    [Fact]
    public void No_screw_is_lost_or_duplicated_and_every_game_ends()
    {
        int games = RunCount.Of("VELKORA_RANDOM_GAMES", defaultCount: 4);
        Parallel.For(1, games + 1, new() { MaxDegreeOfParallelism = 4 }, seed =>
        {
            try { Play((ulong)seed); }
            catch (Exception error) { throw new InvalidOperationException($"Game {seed}", error); }
        });
    }

    static void Play(ulong seed)
    {
        var random = new RandomSource(seed);
        using var game = RunningGame.Start(level: random.Range(2, 12), arrange: host => host.Runtime.Random.Seed(seed));
        game.Host.Pace = random.PickPace();
        foreach (var button in UIManager.Instance!.boosterButtons) BoosterStatus.Instance[button.boosterID] = 4;
        Screw[] screws = [.. Board.activeScrews];
        int continues = random.Range(0, 6);
        for (int move = 0; !Board.IsGameEnd || Board.screwLeftCnt > 0 && continues > 0; move++)
        {
            Assert.True(move < MaxMoves, "It is stuck.");
            if (!Board.IsGameEnd) Move(random);
            else
            {
                continues--;
                random.Pick<Action>([Board.ContinueWithBox, Board.ContinueWithBroom, Board.ContinueWithBroomAndDrill])();
            }
            game.Run(random.Pick([0.02f, 0.02f, 0.1f, 0.1f, 0.4f]));
            CountScrews(screws);
        }
        game.Run(4);
        CountScrews(screws);
        Assert.True(Board.boosterUseComplete, "A booster never ends.");
        Assert.Empty(game.Host.Lines.Where(line => line.Level >= LogLevel.Error).Select(line => line.Text));
    }

    /// <summary>Makes a move, but only one that the screen allows at this moment.</summary>
    static void Move(RandomSource chance)
    {
        var (hud, hand) = (UIManager.Instance!, UserInteractions.Instance!);
        if (Board.IsUsingMaget)
        {
            if (chance.Pick(Board.boxes) is { CurrentState: BoxState.ACTIVE } box) box.SelectBox();
        }
        else if (chance.Value < 0.1f)
        {
            if (hud.bottomPanel.Active) chance.Pick(hud.boosterButtons).OnClickBoosterButton();
        }
        else if (hand.lockClick || Board.screwLeftCnt == 0) return;
        else if (Board.IsUsingHammer) Board.UseHammer(chance.Pick(Board.activeLevelObjects));
        else Tap(chance);
    }

    static void Tap(RandomSource chance)
    {
        var fitting = chance.Value < 0.7f ? Board.activeScrews.Find(screw => BoardPlay.Fits(screw) && screw.CanRemove()) : null;
        var screw = fitting ?? chance.Pick(Board.activeScrews);
        if (screw.CanRemove()) screw.RemoveScrew();
        else screw.AnimateScrewCantRemove();
    }

    /// <summary>Checks that each screw is in exactly one place, or has left in a full box of its colour.</summary>
    static void CountScrews(Screw[] all)
    {
        var placed = Board.activeScrews
            .Concat(Board.freeSpots.Select(spot => spot.HoldingScrew).OfType<Screw>())
            .Concat(Board.freeSpotStorage.holdingScrew)
            .Concat(Board.boxes.SelectMany(box => box.HoldinScrews));
        Assert.Equal(all.Where(screw => !screw.IsDestroyed).Select(Index).Order(), placed.Select(Index).Order());
        Assert.All(all.Where(screw => screw.IsDestroyed).CountBy(screw => screw.ScrewColor), gone => Assert.Equal(0, gone.Value % 3));
        Assert.Equal(Board.activeScrews.Count, Board.screwLeftCnt);

        static int Index(Screw screw) => screw.screwIndex;
    }
}
