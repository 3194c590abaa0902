namespace Velkora.Game.Tests.Content;

public sealed class CheckTests
{
    /// <summary>Every seventh level is checked unless CI asks for all, which takes a minute.</summary>
    static readonly int levelStep = Environment.GetEnvironmentVariable("VELKORA_ALL_LEVELS") == null ? 7 : 1;

    /// <summary>
    /// Three languages with long words, wide letters and a system font stand for all others, unless CI asks for those, too.
    /// </summary>
    static readonly List<LanguageSetting> languages = Environment.GetEnvironmentVariable("VELKORA_ALL_LANGUAGES") == null
        ? [LanguageSetting.German, LanguageSetting.Russian, LanguageSetting.Japanese]
        : LocalizationManager.Translated(Sources.Content);

    [Fact]
    public void All_files_are_in_order() => AssertNone(Check.Faults(Sources.Content, levelStep));

    [Fact]
    public void Everything_in_the_gallery_has_its_texts_and_room_for_them() => AssertNone(LayoutCheck.Faults(languages));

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
    [InlineData("config/BoosterConfig.json", """{"allBoosterConfigs":{"cl":[{"id":5,"bc":[{"c":600}]}]}}""", "OpenBox lacks a price")]
    [InlineData("config/ProductTable.json", """{"packs":[{"skuID":737}]}""", "com_qorvex_coin_1 has no price")]
    [InlineData("config/ShopConfig.json", """{"c":{"coinItemData":[{"packID":738}]}}""", "com_qorvex_coin_2 has no prizes")]
    [InlineData("config/OfferPackConfig.json", """{"content":{"pks":[{"id":735}]}}""", "com_qorvex_dailyoffer has no prizes")]
    [InlineData("config/CountryAdsConfig.json", """{"allCountryAdsConfig":{"c":[{"i":5}]}}""", "AddLive has no rules")]
    [InlineData("config/DataSet.json", """{"dataSet":{"seasonPassData":[{}],"bookOfTreasureData":[{"bookNumRequire":1}]}}""",
        "seasonPassData[0].keyNumRequire: a stage takes")]
    [InlineData("config/DailyTaskConfig.json", """{"allDailyTaskConfig":{"tasks":[{"target":1}]}}""", "tasks: there must be 3")]
    [InlineData("config/DailyLoginConfig.json", """{"configManager":{"rewards":[{"prizeID":22,"prizeNum":1}]}}""",
        "rewards[0].prizeID: 1 of WoodenChest pays nothing")]
    [InlineData("remote-values.json", """{"DailyLoginConfig":{"special":{"chestPrizeIDs":[0,0],"chestPrizeCount":[1,2]}}}""",
        "special.chestPrizeIDs: Coin appears twice")]
    [InlineData("config/Prices.json", "{}", "no class has this name")]
    [InlineData("remote-values.json", "{ \"IapAtLevel\": 1,", "Line 1")]
    [InlineData("remote-values.json", "{ \"gold_start_config\": \"many\" }", "gold_start_config")]
    [InlineData("remote-values.json", "{ \"WinRewardConfig\": { \"cl\": 3 } }", "WinRewardConfig: Line 1, field cl")]
    [InlineData("remote-values.json", "{ \"gold_start\": 100 }", "there is no value gold_start")]
    [InlineData("config/LiveOpsConfig.json", """{"_allLiveOpsSchedules":{"s":[{"i":16,"l":7},{"i":17}]}}""",
        "field _allLiveOpsSchedules.s[1].l: a cycle")]
    [InlineData("remote-values.json", """{"LiveOpsConfig":{"s":[{"i":16,"l":7},{"i":16,"l":7}]}}""", "LiveOpsConfig: field s: Lava")]
    [InlineData("remote-values.json", """{"LiveOpsConfig":{"s":[{"i":16,"l":7}]}}""", "LiveOpsConfig: field s: Piggy_Bank has no schedule")]
    [InlineData("remote-values.json", """{"HardThresholdConfig":{"h":[{"level":3}]}}""", "HardThresholdConfig: Line 1, field h[0].level")]
    [InlineData("remote-values.json", """{"CountryTestPlaytimeConfig":{"p":[{"c":["DE"]}]}}""", "field p[0].c: \"DE\" isn't a country")]
    [InlineData("remote-values.json", """{"LevelRemoteConfig":{"l":[{"a":{"s":1,"l":[{"l":7}]}}]}}""", "l[0].a.l: the set Option_1 has no")]
    [InlineData("remote-values.json", """{"LevelRemoteConfig":{"l":[{"a":{"g":["A1"]}}]}}""", "l[0].a.s: this slot is for the set 1")]
    [InlineData("remote-values.json", """{"AllAbTestData":{"allABTests":[{"_endTimeStr":"31/02/2025"}]}}""",
        "AllAbTestData: field allABTests[0]._endTimeStr")]
    [InlineData("remote-values.json", """{"AllSegmentData":{"allSegments":[{"conditionSegment":{"A":{"C":[{"p":15}]}}}]}}""",
        "field allSegments[0].conditionSegment.A.C[0].p: a player has no Star")]
    [InlineData("remote-values.json", """{"AllSegmentData":{"allSegments":[{"conditionSegment":{"A":{"A":[{}]}}}]}}""", "A.l: on layer 0")]
    [InlineData("remote-values.json", """{"AllSegmentData":{"allSegments":[{"segmentConfigApply":[{"key":45,"value":"many"}]}]}}""",
        "segmentConfigApply[0].value: win_gold_base needs a whole number")]
    [InlineData("remote-values.json", """{"AllSegmentData":{"allSegments":[{"segmentConfigApply":[{"key":42,"value":"{\"cl\":3}"}]}]}}""",
        "segmentConfigApply[0].value: all_booster_config: Line 1, field cl")]
    [InlineData("remote-values.json", """{"AllSegmentData":{"allSegments":[{"segmentConfigApply":[{"key":20,"value":"1"}]}]}}""",
        "key: nothing reads HarderTT")]
    public void A_fault_is_named_with_its_file_and_place(string file, string text, string expected)
    {
        using var folder = new TestFolder();
        folder.Write("remote-values.json", Sources.Content.Text("remote-values.json"));
        folder.Write(file, text);
        var faults = Check.Faults(new(folder));
        Assert.Contains(faults, fault => fault.StartsWith(file) && fault.Contains(expected));
    }

    /// <summary>Shows each fault in full. An assertion about a list would cut them off.</summary>
    static void AssertNone(IEnumerable<string> faults)
    {
        string all = string.Join('\n', faults);
        Assert.True(all == "", all);
    }
}
