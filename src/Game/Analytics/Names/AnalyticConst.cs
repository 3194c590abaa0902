namespace Velkora.Game.Analytics;

/// <summary>The names of the parameters of data-bucket events, grouped by event.</summary>
public static class AnalyticConst
{
    public const string
        level_start_level = "level", level_start_loop_by = "loop_by", level_start_play_type = "play_type",
        level_start_play_index = "play_index", level_start_lose_index = "lose_index",
        level_start_total_duration_start = "total_duration_start", level_start_total_duration = "total_duration",
        level_start_mode = "mode", hard_score = "hard_score";

    public const string
        level_end_level = "level", level_end_loop_by = "loop_by", level_end_play_type = "play_type", level_end_mode = "mode",
        level_end_play_index = "play_index", level_end_lose_index = "lose_index", level_end_total_duration_start = "total_duration_start",
        level_end_total_duration_end = "total_duration_end", level_end_play_duration = "play_duration",
        level_end_remain_duration = "remain_duration", level_end_total_items = "total_items", level_end_cleared_items = "cleared_items",
        level_end_action_seq = "action_seq", level_end_result = "result", level_end_lose_by = "lose_by";

    public const string
        level_exit_level = "level", level_exit_loop_by = "loop_by", level_exit_play_type = "play_type", level_exit_mode = "mode",
        level_exit_play_index = "play_index", level_exit_lose_index = "lose_index", level_exit_exit_index = "exit_index",
        level_exit_total_duration_start = "total_duration_start", level_exit_total_duration_end = "total_duration_end",
        level_exit_play_duration = "play_duration", level_exit_remain_duration = "remain_duration",
        level_exit_total_items = "total_items", level_exit_cleared_items = "cleared_items", level_exit_action_seq = "action_seq";

    public const string
        level_reopen_level = "level", level_reopen_loop_by = "loop_by", level_reopen_play_index = "play_index",
        level_reopen_lose_index = "lose_index", level_reopen_total_duration_start = "total_duration_start", level_reopen_mode = "mode";

    public const string
        resource_earn_resource_type = "resource_type", resource_earn_resource_name = "resource_name",
        resource_earn_resource_amount = "resource_amount", resource_earn_placement = "placement", resource_earn_reason = "reason",
        resource_earn_resource_balance = "resource_balance", resource_spend_resource_type = "resource_type",
        resource_spend_resource_name = "resource_name", resource_spend_resource_amount = "resource_amount",
        resource_spend_placement = "placement", resource_spend_reason = "reason", resource_spend_resource_balance = "resource_balance";

    public const string
        iap_show_placement = "placement", iap_show_show_type = "show_type", iap_show_trigger_type = "trigger_type",
        iap_show_pack_name = "pack_name", iap_click_placement = "placement", iap_click_show_type = "show_type",
        iap_click_trigger_type = "trigger_type", iap_click_pack_name = "pack_name", iap_purchase_placement = "placement",
        iap_purchase_show_type = "show_type", iap_purchase_trigger_type = "trigger_type", iap_purchase_pack_name = "pack_name",
        iap_purchase_price = "price", iap_purchase_currency = "currency";

    public const string
        ad_request_ad_format = "ad_format", ad_request_ad_platform = "ad_platform", ad_request_ad_network = "ad_network",
        ad_request_placement = "placement", ad_request_is_load = "is_load", ad_request_load_time = "load_time",
        ad_impression_ad_format = "ad_format", ad_impression_ad_platform = "ad_platform", ad_impression_ad_network = "ad_network",
        ad_impression_placement = "placement", ad_impression_is_show = "is_show", ad_impression_value = "value",
        ad_click_ad_format = "ad_format", ad_click_ad_platform = "ad_platform", ad_click_ad_network = "ad_network",
        ad_click_placement = "placement", ad_complete_ad_format = "ad_format", ad_complete_ad_platform = "ad_platform",
        ad_complete_ad_network = "ad_network", ad_complete_end_type = "end_type", ad_complete_ad_duration = "ad_duration",
        ad_complete_placement = "placement";

    public const string
        noti_send_noti_cate = "noti_cate", noti_send_noti_name = "noti_name", noti_receive_noti_cate = "noti_cate",
        noti_receive_noti_name = "noti_name", noti_open_noti_cate = "noti_cate", noti_open_noti_name = "noti_name";

    public const string
        loading_start_placement = "placement", loading_finish_placement = "placement", loading_finish_is_load = "is_load",
        loading_finish_load_time = "load_time", tutorial_action_action_cate = "action_cate", tutorial_action_action_name = "action_name",
        tutorial_action_action_index = "action_index";

    public const string
        feature_first_show_feature_name = "feature_name", feature_first_show_placement = "show_placement",
        feature_open_feature_name = "feature_name", feature_open_placement = "placement", feature_open_open_type = "open_type",
        feature_open_open_index = "open_index", feature_close_feature_name = "feature_name", feature_close_placement = "placement",
        feature_close_feature_duration = "feature_duration", feature_close_open_index = "open_index";

    public const string
        button_click_button_name = "button_name", button_click_screen_name = "screen_name", screen_go_screen_name = "screen_name",
        screen_go_button_name = "button_name", screen_go_prev_screen_name = "prev_screen_name",
        screen_go_prev_screen_duration = "prev_screen_duration", screen_exit_prev_screen_name = "prev_screen_name",
        screen_exit_prev_screen_duration = "prev_screen_duration";

    public const string
        liveops_id = "liveops_id", liveops_name = "liveops_name", liveops_show_placement = "ui_placement",
        liveops_type_show = "impression_type", is_first_join = "is_first_join", time_to_first_entry_ms = "time_to_first_entry_ms",
        liveops_action = "liveops_action", liveops_step_info = "liveops_step_info";
}
