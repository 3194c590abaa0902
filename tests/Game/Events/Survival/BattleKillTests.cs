using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Events;

public sealed class BattleKillTests
{
    static SurvivalBattleStatus Battle => SurvivalBattleStatus.Instance;

    [Fact]
    public void No_kill_pays_the_share_twice_or_loses_it()
    {
        var game = RunningGame.Start(level: 17, coins: 0);
        game.JoinBattle(stages: 6);
        int share = 0;
        using var kills = Kills.During(game, () =>
        {
            SurvivalBattlePopup.Open(SurvivalBattlePopup.State.Win, "win_screen", "auto_show");
            share = Battle.MyReward();
            game.Tap("home_text_evntState_claim");
        });
        Assert.Equal(["Joined 6 0", "Claimable 7 0", $"WaitingFinish 0 {share}"],
            kills.Leave(() => $"{Battle.state} {Battle.Level} {PlayerStatus.Instance.Coin}"));
    }

    [Fact]
    public void No_kill_saves_the_life_of_a_lost_level_nor_the_entry_once_it_is_given_up()
    {
        var game = RunningGame.Start(level: 17);
        game.JoinBattle(stages: 2);
        PlayerStatus.Instance.lifeInfo.ClearInfiniteTime();
        game.Lose();
        using var kills = Kills.During(game, () =>
        {
            while (!game.Shows<LevelFailedPopup>()) game.Press(Key.Escape);
        });
        Assert.Equal(["Joined 4", "WaitRejoin 4"], kills.Leave(() => $"{Battle.state} {PlayerStatus.Instance.lifeInfo.Number}"));
    }
}
