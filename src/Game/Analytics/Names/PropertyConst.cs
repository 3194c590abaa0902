namespace Velkora.Game.Analytics;

/// <summary>The names of the user properties.</summary>
public static class PropertyConst
{
    public const string
        current_level = "current_level", current_mode = "current_mode", connection_type = "connection_type",
        is_iap_user_n = "is_iap_user_n", iap_count_n = "iap_count_n", win_streak_n = "win_streak_n", lose_streak_n = "lose_streak_n",
        balance_coin_n = "balance_coin_n", balance_life_n = "balance_life_n", balance_drill_n = "balance_drill_n",
        balance_broom_n = "balance_broom_n", balance_hammer_n = "balance_hammer_n", balance_magnet_n = "balance_magnet_n",
        active_day_n = "active_day_n", current_event = "current_event", balance_resource = "balance_resource";
}
