namespace Velkora.Game.Analytics;

/// <summary>An ad that was seen, as the ad service reports it. Any of its texts may be missing.</summary>
/// <param name="Revenue">In US dollars.</param>
public sealed record AdImpression(string? Placement, string? NetworkName, string? AdFormat, string? AdUnitIdentifier, double Revenue);
