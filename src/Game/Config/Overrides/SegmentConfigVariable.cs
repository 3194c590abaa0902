namespace Velkora.Game.Config;

/// <summary>The values that the player's segment has assigned to them. Those of A/B tests take priority.</summary>
public sealed class SegmentConfigVariable : AssignConfigHandler
{
    public static new SegmentConfigVariable Instance => Runtime.Current.Get<SegmentConfigVariable>();

    /// <summary>The assigned value. Redeem codes can't be assigned by segments, only by A/B tests.</summary>
    public override string this[KeyAssignConfig key] => key == KeyAssignConfig.RedeemCodesConfig ? "" : base[key];

    /// <summary>
    /// Returns whether to clear a value. The version of the A/B test stays, because the A/B tests run first and have just set it.
    /// </summary>
    protected override bool IsCleared(KeyAssignConfig key) => key != KeyAssignConfig.AbTestVersion;
}
