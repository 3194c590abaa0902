namespace Velkora.Content;

/// <summary>
/// Texts that need no exhibit of their own, because the game shows them in the same label where an exhibit has another text.
/// </summary>
static class SharedPlaces
{
    /// <summary>For each key that an exhibit shows, the prefixes of the keys that can take its place.</summary>
    static readonly Dictionary<string, string[]> alternatives = new()
    {
        ["buyBooster_popup_drill_info"] = ["buyBooster_"],
        ["confirm_popup_text_content_leaveteam"] = ["confirm_popup_text_content_"],
        ["confirm_popup_text_title_leaveteam"] = ["confirm_popup_text_title_"],
        ["daily_popup_text_rewardgone"] = ["daily_popup_text_rewardopen"],
        ["dailytask_info_many"] = ["dailytask_info_"],
        ["info_popup_text_content_nointernet"] = ["new_level_coming_soon_text", "popup_update_msg"],
        ["info_popup_text_title_nointernet"] = ["designPopup_text_item_comingsoon"],
        ["start_popup_text_end_timeremain"] = ["start_popup_text_start_timeremain", "event_popup_text_"],
        ["startlevel_popup_button_play"] = ["startlevel_popup_button_retry"],
        ["survival_popup_text_descript"] = ["survival_popup_text_descript_complete"],
        ["survival_tutorial_text_start"] = ["survival_tutorial_text_"],
        ["survivalstart_text_infofailed"] = ["survivalstart_text_info"],
        ["text_popup_text_collectatleast"] = ["text_popup_", "rewardAds_", "starter_pack_fail", "You have"],
        ["tut_gamescene_drill_001"] = OfAllBoosters("001"),
        ["tut_gamescene_drill_002"] = ["tut_gamescene_broom_002", "tut_gamescene_hammer_004"],
        ["tut_gamescene_drill_003"] = [.. OfAllBoosters("003"), "tut_gamescene_hammer_002"],
        ["tut_gamescene_gamelogic_001"] = ["tut_gamescene_gamelogic_002", "tut_gamescene_gamelogic_003"],
        ["warning_gamescene_early"] = ["warning_gamescene_last", "tut_gamescene_gamelogic_004"],
    };

    static readonly List<string> keys =
    [
        .. TextFiles.Of(LanguageSetting.English, Sources.Content)
            .SelectMany(file => JsonHelper.getJsonArray<LocalizationItem>(Sources.Content.Text(file))).Select(item => item!.key),
    ];

    public static IEnumerable<string> AlternativesTo(string key) =>
        alternatives.GetValueOrDefault(key, []).SelectMany(start => keys.Where(other => other.StartsWith(start, StringComparison.Ordinal)));

    static string[] OfAllBoosters(string number) =>
        [$"tut_gamescene_broom_{number}", $"tut_gamescene_hammer_{number}", $"tut_gamescene_magnet_{number}"];
}
