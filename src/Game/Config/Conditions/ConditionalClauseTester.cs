namespace Velkora.Game.Config;

/// <summary>Evaluates a formula for the player, for testing.</summary>
public sealed class ConditionalClauseTester : Component
{
    public PlayerStatusCondition playerStatusClause = new();

    public bool TestCondition() => playerStatusClause.CheckClause(PlayerStatus.Instance);
}
