namespace Velkora.Game.App;

/// <summary>A precondition for an entry, such as a certain scene being open.</summary>
/// <param name="What">What is needed, worded for use in a sentence: "the menu scene".</param>
public sealed record DebugNeed(Func<bool> IsMet, string What);

/// <summary>A button or a field of the debug panel.</summary>
public abstract record DebugEntry(string Label, DebugNeed? Need)
{
    public bool IsAvailable => Need?.IsMet() ?? true;
}

public sealed record DebugButton(string Label, DebugNeed? Need, Action Press, Func<bool>? IsActive) : DebugEntry(Label, Need);
