namespace Velkora.Game.Config;

/// <summary>A place for authors to compare tests side by side.</summary>
public sealed class AbTestUtils : Component
{
    public List<BaseABTest> FullAbTests = [], LockedTests = [], NonLockedTests = [];
}
