namespace Velkora.Game.Tests.Content;

public sealed class CheckTests
{
    [Fact]
    public void All_files_are_in_order() => Assert.Empty(Check.Faults(Sources.Content));

    [Fact]
    public void Everything_in_the_gallery_has_its_texts_and_room_for_them_in_every_language() => Assert.Empty(LayoutCheck.Faults());

    [Theory]
    [InlineData("config/WinRewardConfig.json", "{\n\"allWinRewardConfigs\": { \"cl\": [{ \"m\": 0, \"c\": \"many\" }] } }",
        "Line 2, field allWinRewardConfigs.cl[0].c")]
    [InlineData("config/WinRewardConfig.json", "{ \"allWinRewardConfigs\": { \"cl\": [{ \"m\": 7 }] } }",
        "field allWinRewardConfigs.cl[0].m: LevelMark has no 7")]
    [InlineData("config/WinRewardConfig.json", "{ \"winRewards\": {} }", "'winRewards'")]
    [InlineData("config/RedeemCodeConfig.json", "{ \"redeemCodeListWrapper\": { \"list\": [{ \"c\": \"A\", \"e\": \"2026-12-31\" }] } }",
        "A can't end on 2026-12-31")]
    [InlineData("config/AudioAssistant.json", "{ \"sounds\": [{ \"name\": \"Select\", \"clipRefs\": [{ \"key\": \"tap\" }] }] }",
        "there is no sounds/tap.ogg")]
    [InlineData("config/Prices.json", "{}", "no class has this name")]
    [InlineData("remote-values.json", "{ \"IapAtLevel\": 1,", "No remote values")]
    [InlineData("remote-values.json", "{ \"gold_start_config\": \"many\" }", "gold_start_config")]
    [InlineData("remote-values.json", "{ \"WinRewardConfig\": { \"cl\": 3 } }", "WinRewardConfig: Line 1, field cl")]
    [InlineData("remote-values.json", "{ \"gold_start\": 100 }", "there is no value gold_start")]
    public void A_fault_is_named_with_its_file_and_place(string file, string text, string expected)
    {
        using var folder = new TestFolder();
        folder.Write("remote-values.json", Sources.Content.Text("remote-values.json"));
        folder.Write(file, text);
        var faults = Check.Faults(new(folder));
        Assert.Contains(faults, fault => fault.StartsWith(file) && fault.Contains(expected));
    }
}
