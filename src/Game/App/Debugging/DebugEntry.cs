namespace Velkora.Game.App;

/// <summary>A precondition for an entry, such as a certain scene being open.</summary>
/// <param name="Description">What is needed, worded for use in a sentence: "the menu scene".</param>
public sealed record DebugRequirement(Func<bool> IsMet, string Description);

/// <summary>A button or a field of the debug panel.</summary>
public abstract record DebugEntry(string Label, DebugRequirement? Requirement)
{
    public bool IsAvailable => Requirement?.IsMet() ?? true;
}

public sealed record DebugButton(string Label, DebugRequirement? Requirement, Action Press, Func<bool>? IsActive)
    : DebugEntry(Label, Requirement);
