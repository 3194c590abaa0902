namespace Velkora.Game.Config;

/// <summary>The values that the player's segment assigns to them, where no A/B test does.</summary>
public sealed class SegmentConfigVariable : AssignConfigHandler
{
    public static new SegmentConfigVariable Instance => Runtime.Current.Get<SegmentConfigVariable>();

    /// <summary>Redeem codes are given out by tests alone.</summary>
    public override string this[KeyAssignConfig key] => key == KeyAssignConfig.RedeemCodesConfig ? "" : base[key];

    /// <summary>The test version stays: the A/B tests, which run first, have just set it.</summary>
    protected override bool IsCleared(KeyAssignConfig key) => key != KeyAssignConfig.AbTestVersion;
}
