using Microsoft.Data.Sqlite;
using SkiaSharp;

namespace Velkora.Tests;

public sealed class GameTests(Desktop desktop) : IClassFixture<Desktop>, IDisposable
{
    readonly TestFolder folder = new();

    string Data => Path.Combine(folder, "data");

    public void Dispose() => folder.Dispose();

    /// <summary>Where the window shows how many screws are left.</summary>
    static readonly SKRectI counter = new(60, 28, 150, 66);

    [DesktopFact]
    public void A_player_taps_screws_turns_the_toy_stays_when_warned_and_restarts_the_level_after_a_logout()
    {
        using var start = Play();
        string turn = "mousemove --window %1 120 500 mousedown 1 sleep 0.1 "
            + "mousemove --window %1 270 500 sleep 0.1 "
            + "mousemove --window %1 420 500 sleep 0.5 mouseup 1";
        string taps = string.Join(' ',
            from y in Enumerable.Range(0, 9)
            from x in Enumerable.Range(0, 7)
            select $"mousemove --window %1 {150 + 40 * x} {430 + 30 * y} click 1 sleep 0.02");
        using var played = Play($"{taps} {turn} sleep 1");
        using var restarted = Play();
        Assert.True(Difference(start, played) > 0.05, "The toy has turned");
        Assert.True(Difference(start, played, counter) > 0.01, "Screws have left it");
        Assert.True(Difference(start, restarted, counter) < 0.001, "They are all there again");
        Assert.Equal((Accounts: 1, WithProfileAndSave: 1), OnTheBackend());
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
            (desktop.Name, ["--server", "http://example.org"], "https"),
            (desktop.Name, ["--data", file], file),
            (desktop.Name, ["--data", ""], "--data"),
            (":12345", ["--data", Data], "display"),
        ])
        {
            using var player = new Player(display, options);
            var (code, written) = player.WaitForExit();
            Assert.Equal(1, code);
            Assert.Contains(reason, Assert.Single(written.Split('\n', StringSplitOptions.RemoveEmptyEntries)));
        }
    }

    [DesktopFact]
    public void A_missing_graphics_driver_is_explained_in_words()
    {
        using var player = new Player(
            desktop.Name, ["--data", Data], ("__GLX_VENDOR_LIBRARY_NAME", "mesa"), ("GALLIUM_DRIVER", "none"));
        var (code, written) = player.WaitForExit();
        Assert.Equal(1, code);
        Assert.Contains("The graphics driver doesn't offer OpenGL", written);
    }

    [DesktopFact]
    public void A_graphics_card_shows_what_software_shows()
    {
        using var bySoftware = Play();
        using var byCard = Play(environment: ("force_gl_renderer", "Card"));
        Assert.InRange(Difference(bySoftware, byCard, new(0, 0, bySoftware.Width, bySoftware.Height / 4)), 0, 0.01);
        Assert.InRange(Difference(bySoftware, byCard), double.Epsilon, 0.1); // edges are smoothed differently
    }

    [DesktopFact]
    public void A_user_without_a_data_folder_gets_one_in_their_home_folder()
    {
        using var player = new Player(desktop.Name, ["--seconds", "0.1"], ("HOME", folder), ("XDG_DATA_HOME", ""));
        Assert.Equal(0, player.WaitForExit().Code);
        Assert.True(File.Exists(Path.Combine(folder, ".local/share/Velkora 3D/game.db")));
    }

    /// <summary>
    /// Plays from the start until the window is closed. A player who has done something then gets a warning, goes back to the level,
    /// and logs out. Returns the last picture that was on the screen.
    /// </summary>
    SKBitmap Play(string actions = "", params (string, string)[] environment)
    {
        string picture = Path.Combine(folder, "last.png");
        using var player = new Player(desktop.Name, ["--data", Data, "--picture", picture], environment);
        player.AwaitLesson();
        player.Do(actions);
        player.CloseWindow();
        if (actions != "")
        {
            player.Do("sleep 1 key Escape sleep 1");
            player.LogOut();
        }
        var (code, written) = player.WaitForExit();
        Assert.Equal(0, code);
        Assert.DoesNotMatch("Error|Exception", written);
        return SKBitmap.Decode(picture);
    }

    (long Accounts, long WithProfileAndSave) OnTheBackend()
    {
        using var file = new SqliteConnection($"Data Source={Path.Combine(Data, "backend", "backend.db")};Pooling=False");
        file.Open();
        using var row = new SqliteCommand("""
            SELECT count(*), count(iif(level > 0, document, NULL))
            FROM accounts JOIN players ON id = accounts.player LEFT JOIN saves ON saves.player = id
            """, file).ExecuteReader();
        row.Read();
        return (row.GetInt64(0), row.GetInt64(1));
    }

    /// <summary>Returns the share of the window, or of a part of it, that looks clearly different.</summary>
    static double Difference(SKBitmap one, SKBitmap other, SKRectI? area = null)
    {
        var (all, different) = (area ?? one.Info.Rect, 0);
        for (int y = all.Top; y < all.Bottom; y++)
            for (int x = all.Left; x < all.Right; x++)
            {
                SKColor a = one.GetPixel(x, y), b = other.GetPixel(x, y);
                if (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) > 60) different++;
            }
        return (double)different / (all.Width * all.Height);
    }
}
