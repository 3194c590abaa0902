namespace Velkora.Game.Config;

public sealed partial class FirebaseRemote
{
    /// <summary>Updates which analytics events are sent for this player.</summary>
    public void UpdateCollectDataBlockConfig()
    {
        try { CollectDataBlockConfig.Instance.UpdateRemote(GetCollectDataBlock()); }
        catch (Exception error) { Report(nameof(UpdateCollectDataBlockConfig), error.Message); }
    }
}
