namespace Velkora.Game.LevelFlow;

/// <summary>How many interstitials the player has seen since the last offer to remove ads.</summary>
public sealed class RemoveAdsData : SecuredDataSave<RemoveAdsData>, I_DataSave
{
    [Stored] int iST;
    [Stored] bool fW;

    public int InterShowTime
    {
        get => iST;
        set
        {
            iST = value;
            Save();
        }
    }

    /// <summary>Whether the offer has popped up at least once.</summary>
    public bool FirstWatched
    {
        get => fW;
        set
        {
            fW = value;
            Save();
        }
    }
}
