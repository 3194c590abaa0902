using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Events;

public sealed class BattleKillTests
{
    static SurvivalBattleStatus Battle => SurvivalBattleStatus.Instance;

    [Fact]
    public void Killing_the_game_neither_pays_the_share_twice_nor_loses_it()
    {
        var game = RunningGame.Start(level: 17, coins: 0);
        game.JoinBattle(stages: 6);
        int share = 0;
        using var kills = KillSnapshots.During(game, () =>
        {
            SurvivalBattlePopup.Open(SurvivalBattlePopup.State.Win, "win_screen", "auto_show");
            share = Battle.MyReward();
            game.Tap("home_text_evntState_claim");
        });
        Assert.Equal(["Joined 6 0", "Claimable 7 0", $"WaitingFinish 0 {share}"],
            kills.CollectFindings(() => $"{Battle.state} {Battle.Level} {PlayerStatus.Instance.Coin}"));
    }

    [Fact]
    public void Killing_the_game_saves_neither_the_life_of_a_lost_level_nor_the_place_in_the_battle()
    {
        var game = RunningGame.Start(level: 17);
        game.JoinBattle(stages: 2);
        PlayerStatus.Instance.lifeInfo.ClearInfiniteTime();
        game.Lose();
        using var kills = KillSnapshots.During(game, () =>
        {
            while (!game.Shows<LevelFailedPopup>()) game.Press(Key.Escape);
        });
        Assert.Equal(["Joined 4", "WaitRejoin 4"], kills.CollectFindings(() => $"{Battle.state} {PlayerStatus.Instance.lifeInfo.Number}"));
    }
}
