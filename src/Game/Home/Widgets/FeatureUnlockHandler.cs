namespace Velkora.Game.Home;

/// <summary>Shows a part of the screen as "Unlocked" or "Locked", depending on whether its feature is switched on.</summary>
public sealed class FeatureUnlockHandler : Component
{
    public required FeatureUnlockId featureId;
    public required StateChangeManager stateManager;

    protected override void OnStart() =>
        stateManager.ChangeState(FeatureUnlockConfig.Instance.IsFeatureUnlocked(featureId) ? "Unlocked" : "Locked");
}
