namespace Velkora.Game.Player;

/// <summary>
/// Groups of items. A direction's number consists of its sides (left 0, top 1, right 2, bottom 3), padded on the left with nines.
/// </summary>
public static class ItemType
{
    public static readonly IReadOnlyList<ItemID> directionIDs =
    [
        ItemID.D_Left, ItemID.D_Top, ItemID.D_Right, ItemID.D_Bottom, ItemID.D_Left_Top, ItemID.D_Left_Right, ItemID.D_Left_Bottom,
        ItemID.D_Left_Top_Right, ItemID.D_Left_Top_Bottom, ItemID.D_Left_Right_Bottom, ItemID.D_Top_Right, ItemID.D_Top_Bottom,
        ItemID.D_Top_Right_Bottom, ItemID.D_Right_Bottom,
    ];

    public static readonly IReadOnlyList<ItemID> BoosterIDs = [ItemID.Booster1, ItemID.Booster2, ItemID.Booster3, ItemID.Booster4];

    public static bool IsDirection(ItemID id) => directionIDs.Contains(id);
    public static bool IsBooster(ItemID id) => BoosterIDs.Contains(id);
    public static string DirectionToStr(ItemID id) => $"{(int)id}".Replace("9", "");
    public static ItemID StrToDirection(string text) => (ItemID)int.Parse(text.PadLeft(6, '9'));
}
