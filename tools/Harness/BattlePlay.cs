using Velkora.Game.Events;

namespace Velkora.Harness;

/// <summary>A shortcut into a survival battle.</summary>
public static class BattlePlay
{
    /// <summary>Puts the player into the battle, at any level, with this many stages survived.</summary>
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

    /// <summary>Returns the battle's icon on the home screen, or on the win screen.</summary>
    public static SurvivalBattleInfo BattleIcon(this RunningGame game) =>
        EventManager.Instance!.events.OfType<SurvivalBattleInfo>().Single();
}
