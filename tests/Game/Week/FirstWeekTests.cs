using Velkora.Game.Tests.Player;
using Xunit.Abstractions;

namespace Velkora.Game.Tests.Week;

/// <summary>
/// Follows one player with one data folder, from the first start on a Monday at ten through everything that the game has.
/// </summary>
public sealed partial class FirstWeekTests(ITestOutputHelper diary) : Newcomer
{
    [Fact]
    public void A_player_s_first_week()
    {
        Action[] steps =
        [
            Starts_for_the_first_time,
            Wins_four_levels_and_comes_home,
            Makes_the_game_their_own,
            Learns_the_boosters_and_collects,
            Loses_in_every_way,
            Falls_in_a_battle_and_survives_the_next,
            Meets_ads_the_season_and_the_shop,
            Joins_a_team_and_creates_one,
            Joins_the_weekly_leaderboard_and_gets_a_lost_save_back,
            Plays_on_without_the_backend,
            Comes_back_every_day_and_wins_the_week,
            Wins_the_last_level_and_a_place_in_the_league,
            Gets_new_values_and_notices_from_the_server,
            Is_notified_of_full_lives_and_starts_over,
        ];
        foreach (var step in steps)
        {
            step();
            purse.Verify(game);
            game.Until(() => game.ServerProgress == (Me.Level, purse.Coins), what: "the backend to know level and coins");
            AssertNoErrors();
            diary.WriteLine($"{Now:ddd d HH:mm}, level {Me.Level}, {Me.Coin} coins: {step.Method.Name.Replace('_', ' ')}");
        }
    }
}
