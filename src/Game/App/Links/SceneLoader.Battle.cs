using Velkora.Game.Events;

namespace Velkora.Game.App;

partial class SceneLoader
{
    static void LoseBattle() => SurvivalBattleStatus.Instance.OnLose();
}
