using System.Text.RegularExpressions;
using Velkora.Game.Board;

namespace Velkora.Game.Tests;

/// <summary>Tests what docs/one-tap.md describes.</summary>
public sealed class OneTapTests
{
    [Fact]
    public void The_backend_knows_about_the_win_before_the_last_screw_has_landed()
    {
        using var game = RunningGame.Start(level: 3);
        game.UntilOnline();
        var board = ScrewGameManager.Instance!;
        var (last, point) = LeaveOneScrew(game, board);

        game.Host.Tap(point);
        Assert.Equal(4, PlayerStatus.Instance.Level);
        game.Step();

        string id = PlayerStatus.Instance.Id;
        Assert.Equal(4, game.Backend.World.Profiles.Find(id)!.Level);
        Assert.Equal(PlayerStatus.Instance.Coin, Json.Read<ServerData>(game.Backend.World.Saves.Of(id)).Coin);
        Assert.True(last.isAnimating);
    }

    [Fact]
    public void The_links_in_the_docs_lead_to_existing_files()
    {
        string root = Sources.Root;
        var lost =
            from page in Directory.GetFiles(Path.Combine(root, "docs"), "*.md").Append(Path.Combine(root, "README.md"))
            from link in Regex.Matches(File.ReadAllText(page), @"(?:\]\(|src="")([^)""#:]+)[)""]")
            where !Path.Exists(Path.Combine(Path.GetDirectoryName(page)!, link.Groups[1].Value))
            select link.Groups[1].Value;
        Assert.Empty(lost);
    }

    static (Screw Screw, Vector2 Point) LeaveOneScrew(RunningGame game, ScrewGameManager board)
    {
        while (board.activeScrews.Count > 1)
        {
            board.activeScrews.Where(screw => screw.CanRemove()).OrderByDescending(BoardPlay.Fits).FirstOrDefault()?.RemoveScrew();
            game.Step();
            game.Until(() => !board.IsBoxRecycling);
        }
        game.Run(3);
        game.Until(() => BoardPlay.FindFittingScrew() != null);
        return (board.activeScrews[0], BoardPlay.FindFittingScrew()!.Value);
    }
}
