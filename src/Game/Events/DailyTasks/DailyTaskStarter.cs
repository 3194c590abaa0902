namespace Velkora.Game.Events;

/// <summary>Loads the daily tasks when the game starts. Until they are loaded, they don't count used boosters or spent coins.</summary>
sealed class DailyTaskStarter : Component
{
    protected override void OnStart() => _ = DailyTaskStatus.Instance;
}
