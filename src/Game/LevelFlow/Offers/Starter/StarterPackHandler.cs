namespace Velkora.Game.LevelFlow;

/// <summary>Decides when the starter pack is offered.</summary>
public static class StarterPackHandler
{
    public static bool IsOffered =>
        !PlayerStatus.Instance.StartBundleBought && PlayerStatus.Instance.Level >= StarterPackConfig.Content.ShowLevel;

    /// <summary>Opens the starter pack if it is due and no other popup is open.</summary>
    public static void CheckShowStarterPack()
    {
        if (PopupManager.Instance is not { } popups)
        {
            Runtime.Current.Log.Error("[StarterPackHandler] One or more singletons not ready!");
            return;
        }
        if (!IsOffered || popups.CurrentPopupNumber > 0) return;
        var (now, seen) = (AsynDateTime.GoogleNow, StarterPackData.Instance);
        if ((now - seen.LastShowTime).TotalMinutes <= StarterPackConfig.Content.CooldownTime) return;
        StarterPackPopup.Open();
        seen.LastShowTime = now;
    }
}
