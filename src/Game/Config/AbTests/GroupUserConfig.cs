namespace Velkora.Game.Config;

/// <summary>One side of an A/B test: who is on it, and what they get.</summary>
public sealed class GroupUserConfig
{
    public List<GroupUser> groups = [];

    /// <summary>Its members are in no other test at the same time.</summary>
    public bool isLocked;

    /// <summary>Without this it admits nobody, and the test ends for its members.</summary>
    public bool isActive;

    public List<StringPair> assignConfig = [];

    public bool Admits(BaseUser user) => isActive && groups.Exists(group => user.GroupUser.Contains($"{group}"));

    /// <summary>A stored copy tells its sides apart by their groups alone.</summary>
    public bool IsSameSide(GroupUserConfig other) => groups.SequenceEqual(other.groups);

    public GroupUserConfig Clone() =>
        new() { groups = [.. groups], isLocked = isLocked, isActive = isActive, assignConfig = [.. assignConfig] };
}
