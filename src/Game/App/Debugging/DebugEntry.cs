namespace Velkora.Game.App;

/// <summary>Something that must be there for an entry to work, such as a scene.</summary>
/// <param name="What">Its name in a sentence: "the menu scene".</param>
public sealed record DebugNeed(Func<bool> IsMet, string What);

/// <summary>A button or a field of the debug panel.</summary>
public abstract record DebugEntry(string Label, DebugNeed? Need)
{
    public bool IsAvailable => Need?.IsMet() ?? true;
}

public sealed record DebugButton(string Label, DebugNeed? Need, Action Press, Func<bool>? IsActive) : DebugEntry(Label, Need);
