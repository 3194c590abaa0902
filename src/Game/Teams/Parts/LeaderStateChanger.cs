namespace Velkora.Game.Teams;

/// <summary>Shows what only a team's leader can do, or else what its members can.</summary>
public sealed class LeaderStateChanger : Component
{
    public SceneObject[] leaderOptions = [], memberOptions = [];

    public void ChangeState(bool isLeader)
    {
        foreach (var option in leaderOptions) option.Active = isLeader;
        foreach (var option in memberOptions) option.Active = !isLeader;
    }
}
