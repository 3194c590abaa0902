namespace Velkora.Game.Config;

/// <summary>For trials: says whether a formula holds for the player.</summary>
public sealed class ConditionalClauseTester : Component
{
    public PlayerStatusCondition playerStatusClause = new();

    public bool TestCondition() => playerStatusClause.CheckClause(PlayerStatus.Instance);
}
