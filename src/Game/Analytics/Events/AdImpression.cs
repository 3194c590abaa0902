namespace Velkora.Game.Analytics;

/// <summary>An ad impression, as reported by the ad service. Any of its texts may be missing.</summary>
/// <param name="Revenue">What the impression earned, in US dollars.</param>
public sealed record AdImpression(string? Placement, string? NetworkName, string? AdFormat, string? AdUnitIdentifier, double Revenue);
