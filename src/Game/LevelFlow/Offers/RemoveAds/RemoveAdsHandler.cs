namespace Velkora.Game.LevelFlow;

/// <summary>Decides when to offer the removal of ads.</summary>
public static class RemoveAdsHandler
{
    /// <summary>Whether the offer is postponed. This is true from a win until the next level has loaded.</summary>
    public static bool delayShowPack
    {
        get => Runtime.Current.Get<Delay>().IsOn;
        set => Runtime.Current.Get<Delay>().IsOn = value;
    }

    /// <summary>
    /// Whether the offer can be made now: it isn't postponed, ads haven't been removed, and the player has reached the level
    /// where interstitials start.
    /// </summary>
    public static bool CanShowPack =>
        !PlayerStatus.Instance.RemoveAds && !delayShowPack
        && CountryAdsConfig.Instance[AdLocation.InterstitalAds] is { } rules && PlayerStatus.Instance.Level >= rules.ShowLevel;

    /// <summary>Opens the offer as soon as no popup is open, if it is due.</summary>
    public static void CheckShowPack()
    {
        if (!CanShowPack) return;
        var (config, seen) = (RemoveAdsConfig.Content, RemoveAdsData.Instance);
        if (PlayerStatus.Instance.Level > config.MaxShowLevel || seen.FirstWatched && seen.InterShowTime < config.Interval) return;
        PopupManager.Instance!.WaitShowPopup(PopupID.RemoveAdsPopup, id =>
        {
            if (id == PopupID.RemoveAdsPopup) RemoveAdsPopup.Open();
        });
        (seen.InterShowTime, seen.FirstWatched) = (0, true);
    }

    sealed class Delay { public bool IsOn; }
}
