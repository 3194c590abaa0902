using SkiaSharp;

namespace Velkora.Tests;

public sealed class GameTests(Desktop desktop) : IClassFixture<Desktop>, IDisposable
{
    readonly TestFolder folder = new();

    string Data => Path.Combine(folder, "data");

    public void Dispose() => folder.Dispose();

    [DesktopFact]
    public void A_player_looks_at_the_toy_closes_the_window_starts_again_and_turns_the_toy()
    {
        using var still = Play("sleep 6");
        using var turned = Play("sleep 4 mousemove --window %1 120 500 mousedown 1 sleep 0.1 mousemove --window %1 270 500 sleep 0.1 mousemove --window %1 420 500 mouseup 1 sleep 2.5");
        Assert.True(Difference(still, turned) > 0.05, "The toy has turned");
    }

    [DesktopFact]
    public void A_start_that_cannot_succeed_says_why_in_one_sentence()
    {
        string file = folder.Write("file", "");
        foreach (var (display, options, reason) in ((string, string[], string)[])
        [
            (desktop.Name, ["--fast"], "--fast"),
            (desktop.Name, ["--size", "wide"], "wide"),
            (desktop.Name, ["--language", "xx"], "xx"),
            (desktop.Name, ["--data", file], file),
            (":12345", ["--data", Data], "display"),
        ])
        {
            using var player = new Player(display, options);
            var (code, written) = player.SeeTheEnd();
            Assert.Equal(1, code);
            Assert.Contains(reason, Assert.Single(written.Split('\n', StringSplitOptions.RemoveEmptyEntries)));
        }
    }

    /// <summary>One sitting, from the start to the closed window. It returns the last that was to be seen.</summary>
    SKBitmap Play(string actions)
    {
        string picture = Path.Combine(folder, "last.png");
        using var player = new Player(desktop.Name, "--data", Data, "--picture", picture);
        player.Do(actions);
        player.CloseWindow();
        var (code, written) = player.SeeTheEnd();
        Assert.Equal(0, code);
        Assert.DoesNotMatch("Error|Exception", written);
        return SKBitmap.Decode(picture);
    }

    /// <summary>The share of the window that looks clearly different.</summary>
    static double Difference(SKBitmap one, SKBitmap other) => one.Pixels.Zip(other.Pixels).Average(pair =>
        Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Green - pair.Second.Green) + Math.Abs(pair.First.Blue - pair.Second.Blue) > 60 ? 1 : 0);
}
