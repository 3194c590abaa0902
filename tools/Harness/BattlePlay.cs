using Velkora.Game.Events;

namespace Velkora.Harness;

/// <summary>The short way into a survival battle.</summary>
public static class BattlePlay
{
    /// <summary>The player is in the battle, at any level, and has survived so many stages.</summary>
    public static SurvivalBattleStatus JoinBattle(this RunningGame game, int stages = 0)
    {
        var battle = SurvivalBattleStatus.Instance;
        game.UntilOnline();
        battle.UnLockEvent();
        battle.StartFromCalendar();
        battle.JoinEvent(_ => { });
        game.Until(() => battle.HasJoined);
        for (int stage = 1; stage <= stages; stage++) battle.Level = stage;
        return battle;
    }

    /// <summary>That of home, or of the win screen.</summary>
    public static SurvivalBattleInfo BattleIcon(this RunningGame game) =>
        EventManager.Instance!.events.OfType<SurvivalBattleInfo>().Single();
}
