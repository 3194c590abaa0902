namespace Velkora.Game.Tests.Player;

public sealed class CountryTests
{
    static FlagManager Flags => FlagManager.Instance!;

    [Theory]
    [InlineData("""{"country":"VN"}""", "vn", true)]
    [InlineData("""{"city":"Hue"}""", "us", true)]
    [InlineData("""{"country":"Vietnam"}""", "us", true)]
    [InlineData("<html>", "us", true)]
    [InlineData("", "us", false)]
    public void Only_a_two_letter_code_becomes_the_player_s_country(string reply, string country, bool completes)
    {
        using var game = OnlineGame.Launch();
        bool isComplete = false;
        game.Host.Http.Answer = _ => new(200, reply);
        Flags.GetMyCountryFlag(() => isComplete = true);
        game.Run(0.1f);
        Assert.Equal((country, completes), (PlayerStatus.Instance.Country, isComplete));
    }

    [Fact]
    public void The_country_is_looked_up_again_after_a_reconnection_and_can_come_from_a_second_service()
    {
        using var game = OnlineGame.Launch();
        foreach (var ask in (Action[])[() => game.Socket.Drop(), Flags.GetCountryCodeAnotherServer])
        {
            PlayerStatus.Instance.Country = "";
            ask();
            game.Until(() => PlayerStatus.Instance.Country == "us");
        }
    }

    [Fact]
    public void The_game_ships_all_countries_and_enough_players()
    {
        using var game = RunningGame.Launch();
        Assert.Equal(("🇩🇪", null), (Flags.GetCountryFlag("de"), Flags.GetCountryFlag("zz")));
        var bots = Flags.GetFakePlayers(200);
        Assert.Equal((200, "fakeId_199", 199), (bots.DistinctBy(bot => bot.name).Count(), bots[^1].id, bots[^1].clanId));
    }

    [Fact]
    public void Only_short_plain_names_are_picked_and_none_if_there_are_too_few()
    {
        using var content = new TestFolder();
        content.Copy(ContentFiles.DefaultFolder, "config", "world");
        content.Write("world/fakeuser.json",
            """[{"name":"Bob"},{"name":"Zoë"},{"name":"FifteenLetters!"},{"name":"Ann"},{"name":"Ann"}]""");
        using var host = new HeadlessHost(content: content);
        var app = host.Runtime.Scenes.Persistent.Add(new SceneObject("App"));
        app.Add<Connection>();
        app.Add<FlagManager>();
        app.Add<MenuSpriteManager>();

        Assert.Equal(["Bob", "FifteenLetters!", "Ann", "Ann"], Flags.FakeNameList);
        Assert.Equal(["Ann", "Bob"], Flags.GetRandomFakeNames(2)!.Order());
        Assert.Null(Flags.GetRandomFakeNames(3));
        Assert.Equal(["", "", ""], Flags.GetFakePlayers(3).Select(bot => bot.name));
        Assert.Contains("Lỗi khi lấy random name", host.Messages());
    }
}
