namespace Velkora.Game.LevelFlow;

/// <summary>Decides when the player is offered a game without ads.</summary>
public static class RemoveAdsHandler
{
    /// <summary>Puts the offer off, from a win until the next level has loaded.</summary>
    public static bool delayShowPack
    {
        get => Runtime.Current.Get<Delay>().IsOn;
        set => Runtime.Current.Get<Delay>().IsOn = value;
    }

    /// <summary>The player sees interstitials, and could be rid of them.</summary>
    public static bool CanShowPack =>
        !PlayerStatus.Instance.RemoveAds && !delayShowPack
        && CountryAdsConfig.Instance[AdLocation.InterstitalAds] is { } rules && PlayerStatus.Instance.Level >= rules.ShowLevel;

    /// <summary>Lets the offer pop up as soon as the screen is free, if it is time for that.</summary>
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
