namespace Velkora.Game.Player;

// The groups that the player belongs to, and which analytics events are sent for them.
partial class PlayerStatus
{
    /// <summary>The analytics events that are blocked by default, with a bit for each.</summary>
    public const long COLLECT_DATA_BLOCK = 143513;

    [Stored] long collectDataBlock;
    [Stored] string myGroupIds = "";
    [Stored] bool isFromFirebase;

    /// <summary>The player's groups as one text, each with a letter and a digit.</summary>
    public string MyGroupIDs { get => myGroupIds; set => Set(ref myGroupIds, value); }

    /// <summary>Whether the player came through an ad campaign.</summary>
    public bool IsCampaignPlayer { get => isFromFirebase; set => isFromFirebase = value; }

    /// <summary>The name of the ad campaign that the player came through, if it is known.</summary>
    [field: Stored] public string CampainName { get; set; } = "";

    [field: Stored] public string Adid { get; set; } = "";
    [field: Stored] public string FbRef { get; set; } = "";

    /// <summary>For testing: a game without levels.</summary>
    [field: Stored] public bool FixContent { get; set => Set(ref field, value); }

    /// <summary>The analytics events that aren't sent for this player, with a bit for each.</summary>
    public long CollectDataBlock => collectDataBlock == 0 ? COLLECT_DATA_BLOCK : collectDataBlock;

    public bool SetDefaultCollectDataBlock()
    {
        WQLogger.Log($"SetDefaultCollectDataBlock Start: {collectDataBlock}");
        collectDataBlock = COLLECT_DATA_BLOCK;
        return true;
    }

    /// <summary>Decides which analytics events are sent for this player.</summary>
    /// <param name="blockCount">One row per event, with a number for each rule. A rule applies if its number is above 0.</param>
    public void ConvertCollectDataBlockToLong(int[][] blockCount)
    {
        collectDataBlock = COLLECT_DATA_BLOCK;
        for (int row = 0; row < Enum.GetValues<WQAnalytic.EventName>().Length; row++)
        {
            bool isSent = Applies(CollectDataBlockType.AllowAll)
                || Applies(IsCampaignPlayer ? CollectDataBlockType.AllowCampaign : CollectDataBlockType.AllowNoneCampaign)
                || Applies(IsNoneIAP ? CollectDataBlockType.AllowNoneUserIAP : CollectDataBlockType.AllowUserIAP);
            if (isSent || Applies(CollectDataBlockType.BlockAll))
                collectDataBlock = BitwiseOperations.SetBit(collectDataBlock, row, !isSent);

            bool Applies(CollectDataBlockType rule) => blockCount[row][(int)rule] > 0;
        }
    }
}
