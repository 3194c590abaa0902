namespace Velkora.Game.LevelFlow;

/// <summary>How many ads the player has seen since being offered a game without them.</summary>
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

    /// <summary>The offer was made at least once.</summary>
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
