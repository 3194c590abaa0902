namespace Velkora.Game.LevelFlow;

/// <summary>Shows rewarded ads that don't belong to any placement. The game itself doesn't use it.</summary>
public sealed class AdsLoader : ScrewPuzzleTemplate.Singleton<AdsLoader>
{
    /// <param name="callback">Receives whether the player watched the ad to the end.</param>
    public void ShowRewarded(Action<bool> callback) =>
        AdsManager.Instance!.ShowVideoReward(AdLocation.None, () => callback(true), () => callback(false));
}
