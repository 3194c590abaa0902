namespace Velkora.Game.Player;

/// <summary>The groups that the player was put into, and what the game tells about them.</summary>
partial class PlayerStatus
{
    /// <summary>The events that nobody needs to hear of, a bit for each.</summary>
    public const long COLLECT_DATA_BLOCK = 143513;

    [Stored] long collectDataBlock;
    [Stored] string myGroupIds = "";
    [Stored] bool isFromFirebase;

    /// <summary>The player's groups, each a letter and a digit, in one text.</summary>
    public string MyGroupIDs { get => myGroupIds; set => Set(ref myGroupIds, value); }

    /// <summary>An advertisement brought the player.</summary>
    public bool IsCampaignPlayer { get => isFromFirebase; set => isFromFirebase = value; }

    /// <summary>Which one it was, as far as it is known.</summary>
    [field: Stored] public string CampainName { get; set; } = "";

    [field: Stored] public string Adid { get; set; } = "";
    [field: Stored] public string FbRef { get; set; } = "";

    /// <summary>For trials: a game without levels.</summary>
    [field: Stored] public bool FixContent { get; set => Set(ref field, value); }

    /// <summary>The analytics events that are not sent for this player, a bit for each.</summary>
    public long CollectDataBlock => collectDataBlock == 0 ? COLLECT_DATA_BLOCK : collectDataBlock;

    public bool SetDefaultCollectDataBlock()
    {
        WQLogger.Log($"SetDefaultCollectDataBlock Start: {collectDataBlock}");
        collectDataBlock = COLLECT_DATA_BLOCK;
        return true;
    }

    /// <summary>Says what is sent for this player.</summary>
    /// <param name="blockCount">A row for each event, with a number for each rule. Those above 0 hold.</param>
    public void ConvertCollectDataBlockToLong(int[][] blockCount)
    {
        collectDataBlock = COLLECT_DATA_BLOCK;
        for (int row = 0; row < Enum.GetValues<WQAnalytic.EventName>().Length; row++)
        {
            bool isSent = Applies(CollectDataBlockType.AllowAll)
                || Applies(IsCampaignPlayer ? CollectDataBlockType.AllowCampaign : CollectDataBlockType.AllowNoneCampaign)
                || Applies(IsNoneIAP ? CollectDataBlockType.AllowNoneUserIAP : CollectDataBlockType.AllowUserIAP);
            if (isSent || Applies(CollectDataBlockType.BlockAll)) collectDataBlock = BitwiseOperations.SetBit(collectDataBlock, row, !isSent);

            bool Applies(CollectDataBlockType rule) => blockCount[row][(int)rule] > 0;
        }
    }
}
