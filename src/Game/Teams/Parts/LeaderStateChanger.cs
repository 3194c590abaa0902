namespace Velkora.Game.Teams;

/// <summary>Shows the options of either a team's leader or its other members.</summary>
public sealed class LeaderStateChanger : Component
{
    public SceneObject[] leaderOptions = [], memberOptions = [];

    public void ChangeState(bool isLeader)
    {
        foreach (var option in leaderOptions) option.Active = isLeader;
        foreach (var option in memberOptions) option.Active = !isLeader;
    }
}
