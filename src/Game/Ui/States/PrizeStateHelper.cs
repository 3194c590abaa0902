namespace Velkora.Game.Ui;

/// <summary>Shows what kind of prize a row has, and what is in its chest when the chest is tapped.</summary>
public sealed class PrizeStateHelper : Component
{
    /// <summary>The looks of a prize, in the order of the objects in <see cref="prizeState"/>.</summary>
    public enum PrizeVisualType { Coin, Booster, Multiple }

    bool blockNextAutoShow;

    public GameObjectChange? prizeState;
    public ChestItem? chestItem;
    public Vector3 chestPopupOffset;
    public PrizeData[]? configuredPrizeData;

    public void Setup(GameObjectChange targetPrizeState) => prizeState = targetPrizeState;

    public void SetConfiguredPrizeData(PrizeData[]? prizeData) => configuredPrizeData = prizeData;

    public void Apply(bool hasPrize, PrizeData[]? prizeData)
    {
        configuredPrizeData = prizeData;
        ApplyTo(prizeState, hasPrize, prizeData);
    }

    public static void ApplyTo(GameObjectChange? targetPrizeState, bool hasPrize, PrizeData[]? prizeData)
    {
        if (targetPrizeState == null) return;
        targetPrizeState.Object.Active = hasPrize;
        if (prizeData is { Length: > 0 }) targetPrizeState.ChangeState((int)ResolveVisualType(prizeData));
    }

    public static PrizeVisualType ResolveVisualType(PrizeData[] prizeData) =>
        prizeData.Length != 1 ? PrizeVisualType.Multiple : prizeData[0].IsCoinPrize ? PrizeVisualType.Coin : PrizeVisualType.Booster;

    public static void ShowChestPopup(PrizeData[]? prizeData, Transform? anchor, Vector3 popupOffset)
    {
        if (prizeData is { Length: > 0 } && anchor != null) ChestPopup.Instance.Show(prizeData, anchor, popupOffset);
    }

    public void ShowChestPopup(PrizeData[]? prizeData) => ShowChestPopup(prizeData, chestItem?.Transform ?? Transform, chestPopupOffset);
    public void ShowConfiguredChestPopup() => ShowChestPopup(configuredPrizeData);
    public void SetChestType(PrizeID prizeID) => SetChestType(ChestItem.TypeFromChestId(prizeID));
    public void SetChestType(ChestType chestType) => chestItem?.ChangeChestType(chestType);

    /// <summary>Makes the next tap on the chest show nothing, because it has another purpose.</summary>
    public void BlockNextAutoShow() => blockNextAutoShow = true;

    protected override void OnCreate()
    {
        if (chestItem != null) Listen(chestItem.OnChestClick, OnChestItemClicked);
    }

    void OnChestItemClicked()
    {
        if (blockNextAutoShow) blockNextAutoShow = false;
        else ShowConfiguredChestPopup();
    }
}
