namespace Velkora.Game.Events;

/// <summary>Tracks whether an event's assets have been loaded for this version of the game.</summary>
public sealed class EventAssetManager
{
    public bool isReady;
    public string verDownloaded = "";

    [NotStored] EventStatus owner = null!;

    /// <summary>Whether the event's assets are ready. Always true for an event that has nothing to load.</summary>
    public bool IsAssetReady
    {
        get
        {
            if (!LiveOpsConfig.Instance.IsServerSetup(owner.originalID))
            {
                isReady = false;
                return true;
            }
            if (verDownloaded != AppSettings.Version) IsAssetReady = false;
            return isReady;
        }
        set
        {
            if (isReady == value) return;
            isReady = value;
            if (value) verDownloaded = AppSettings.Version;
            owner.Save();
        }
    }

    public void Initialize(EventStatus status) => owner = status;
}
