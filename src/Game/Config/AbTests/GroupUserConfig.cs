namespace Velkora.Game.Config;

/// <summary>One variant of an A/B test: which players are in it, and which values they get.</summary>
public sealed class GroupUserConfig
{
    public List<GroupUser> groups = [];

    /// <summary>Whether players in this variant can't take part in any other test at the same time.</summary>
    public bool isLocked;

    /// <summary>Whether the variant is open. If it isn't, nobody can join, and the test ends for players who are already in it.</summary>
    public bool isActive;

    public List<StringPair> assignConfig = [];

    public bool Admits(BaseUser user) => isActive && groups.Exists(group => user.GroupUser.Contains($"{group}"));

    /// <summary>Returns whether both are the same variant of a test. Saved copies can only be told apart by their groups.</summary>
    public bool IsSameVariant(GroupUserConfig other) => groups.SequenceEqual(other.groups);

    public GroupUserConfig Clone() =>
        new() { groups = [.. groups], isLocked = isLocked, isActive = isActive, assignConfig = [.. assignConfig] };
}
