using System.Text;

namespace Velkora.Game.Tests.Player;

/// <summary>Tests what happens to a player whose game.db was damaged or lost while the game was closed.</summary>
public sealed class DamagedSaveTests
{
    static PlayerStatus Player => PlayerStatus.Instance;
    static int Drills { get => BoosterStatus.Instance[ItemID.DrillBooster]; set => BoosterStatus.Instance[ItemID.DrillBooster] = value; }

    [Theory]
    [InlineData("SQLite format", "?")]
    [InlineData("CREATE TABLE records", "?")]
    [InlineData("\"coinNum\":345", "\"coinNum\":945")]
    [InlineData("\"coinNum\":345", "\"coinNum\":3x5")]
    [InlineData("\"level\":7", "\"lexel\":7")]
    [InlineData("\"boosterDatas\":[", "\"boosterDatas\":<")]
    [InlineData("\"amount\":9", "\"amount\":1")]
    [InlineData(null, null)]
    public void Players_keep_everything_they_had_and_are_told_about_the_damage_once(string? text, string? damaged)
    {
        using var game = RunningGame.Start(level: 7, coins: 345);
        string id = Player.Id;
        Drills = 9;
        game.Run(0.2f);

        game.Restart(meanwhile: () => Damage(game, text, damaged));
        Assert.Equal((id, 7, 345, 9), (Player.Id, Player.Level, Player.Coin, Drills));
        Assert.Equal(((7, 345), 9), (game.ServerProgress, ServerDrills(game)));
        game.Await<InfoPopup>();
        game.Tap("info_popup_button_continue");

        game.Restart();
        Assert.Equal((7, 345, 9, false), (Player.Level, Player.Coin, Drills, game.Shows<InfoPopup>()));
    }

    [Fact]
    public void Players_who_start_at_home_are_told_about_the_damage_there()
    {
        using var game = RunningGame.Start(level: 7);
        Player.lifeInfo.ClearInfiniteTime();
        Player.lifeInfo.Number = 0;
        game.Run(0.2f);
        game.Restart(meanwhile: () => Damage(game, "\"boosterDatas\":[", "\"boosterDatas\":<"));
        game.Run(2);
        Assert.Equal((true, true), (SceneLoader.Instance!.IsMenuScene, game.Shows<InfoPopup>()));
    }

    [Fact]
    public void Intact_records_stay_and_the_rest_comes_from_the_server_when_it_is_back()
    {
        using var game = RunningGame.Start(level: 7, coins: 345);
        Drills = 9;
        game.Run(0.2f);
        game.StopBackend();
        (Player.Level, Drills) = (8, 8);
        Player.SetCoin("Test", 400);
        game.Run(0.2f);

        game.Restart(meanwhile: () => Damage(game, "\"boosterDatas\":[", "\"boosterDatas\":<"));
        Assert.Equal((8, 400, 1), (Player.Level, Player.Coin, Drills));
        game.Restart();
        Assert.Equal(((7, 345), 9), (game.ServerProgress, ServerDrills(game)));

        game.Backend.Start();
        game.UntilOnline();
        Assert.Equal((8, 400, 9), (Player.Level, Player.Coin, Drills));
        Assert.Equal(((8, 400), 9), (game.ServerProgress, ServerDrills(game)));
    }

    [Fact]
    public void Players_who_get_further_than_ever_before_the_server_is_back_keep_that_progress()
    {
        using var game = RunningGame.Start(level: 2, coins: 345);
        game.Backend.Stop();
        game.Restart(meanwhile: () => Damage(game, null, null));
        Assert.Equal(1, Player.Level);
        Player.Level = 5;
        Player.SetCoin("Test", 180);
        game.Run(0.2f);

        game.Backend.Start();
        game.UntilOnline();
        Assert.Equal((5, 180, (5, 180)), (Player.Level, Player.Coin, game.ServerProgress));
    }

    [Fact]
    public void A_kill_at_any_moment_leaves_either_everything_restored_or_everything_still_to_restore()
    {
        var game = RunningGame.Start(level: 7, coins: 345);
        Drills = 9;
        game.Run(0.2f);
        game.Backend.Stop();
        game.Restart(meanwhile: () => Damage(game, null, null));
        using var kills = KillSnapshots.During(game, () =>
        {
            game.Backend.Start();
            game.UntilOnline();
        });
        Assert.Equal(["1 100 1 True", "7 345 9 False"], kills.CollectFindings(() =>
            $"{Player.Level} {Player.Coin} {Drills} {Runtime.Current.Preferences.Has(DataFile.LossesKey)}"));
    }

    static int ServerDrills(RunningGame game) =>
        Json.Read<ServerData>(game.Backend.World.Saves.Of(Player.Id)).BoosterData.HammerNumber;

    /// <summary>Replaces a text everywhere in the file, or deletes the file.</summary>
    static void Damage(RunningGame game, string? text, string? with)
    {
        string file = Path.Combine(game.DataFolder, "game.db");
        string whole = File.ReadAllText(file, Encoding.Latin1);
        if (text == null) File.Delete(file);
        else File.WriteAllText(file, whole.Replace(text, with!.PadRight(text.Length, '?')), Encoding.Latin1);
    }
}
