namespace Velkora.Game.Config.Overrides;

/// <summary>The values that the player's segment assigns to him, where no A/B test does.</summary>
public sealed class SegmentConfigVariable : AssignConfigHandler
{
    public static new SegmentConfigVariable Instance => Runtime.Current.Get<SegmentConfigVariable>();

    /// <summary>Redeem codes are given out by tests alone.</summary>
    public override string this[KeyAssignConfig key] => key == KeyAssignConfig.RedeemCodesConfig ? "" : base[key];
}
