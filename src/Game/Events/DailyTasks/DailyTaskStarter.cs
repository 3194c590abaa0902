namespace Velkora.Game.Events;

/// <summary>Reads the tasks when the game starts. Until then they hear of no booster that is used, and no coin that is spent.</summary>
sealed class DailyTaskStarter : Component
{
    protected override void OnStart() => _ = DailyTaskStatus.Instance;
}
