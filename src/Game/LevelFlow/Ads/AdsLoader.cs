namespace Velkora.Game.LevelFlow;

/// <summary>Shows an ad for whatever a level gives for it.</summary>
public sealed class AdsLoader : ScrewPuzzleTemplate.Singleton<AdsLoader>
{
    /// <param name="callback">Hears whether the player has watched it to its end.</param>
    public void ShowRewarded(Action<bool> callback) =>
        AdsManager.Instance!.ShowVideoReward(AdLocation.None, () => callback(true), () => callback(false));
}
