namespace Velkora.Game.Config;

/// <summary>For authors: a place to lay tests side by side.</summary>
public sealed class AbTestUtils : Component
{
    public List<BaseABTest> FullAbTests = [], LockedTests = [], NonLockedTests = [];
}
