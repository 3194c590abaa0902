using static Velkora.Game.Analytics.WQAnalytic;

namespace Velkora.Game.LevelFlow;

/// <summary>Sells a booster or an extra box during a level.</summary>
public sealed class BoosterBuyPopup : InstantiateSingletonPopup<BoosterBuyPopup>
{
    /// <param name="Name">The name of its picture, also used in the statistics. Null for the box.</param>
    sealed record SaleItem(string? Name, string Title, string Description);

    static readonly Dictionary<ItemID, SaleItem> saleItems = new()
    {
        [ItemID.DrillBooster] = new("drill", "tut_gamescene_drill_001", "buyBooster_popup_drill_info"),
        [ItemID.BroomBooster] = new("broom", "tut_gamescene_broom_001", "buyBooster_popup_broom_info"),
        [ItemID.MagnetBooster] = new("magnet", "tut_gamescene_magnet_001", "buyBooster_popup_magnet_info"),
        [ItemID.HammerBooster] = new("hammer", "tut_gamescene_hammer_001", "buyBooster_popup_hammer_info"),
        [ItemID.OpenBox] = new(null, "gamescene_addBox_popup_title", "gamescene_addBox_popup_info"),
    };

    ItemID boosterSlotID;
    Action<ItemID>? BuyBoosterEvent;
    int cost;

    public required Label titleTxt, descriptionTxt;
    public required PriceButtons price;
    public required CoinInfo coinInfo;

    /// <summary>Shows the picture of the item for sale. The states are named after the items.</summary>
    public required SwitchGOStateChange iconStates;

    /// <summary>Shows how many boosters the price buys.</summary>
    public required SceneObject x3Text;

    public bool IsSellingBox => isShowed && boosterSlotID == ItemID.OpenBox;

    static BoosterStatus Stock => BoosterStatus.Instance;

    public static BoosterBuyPopup Build()
    {
        var frame = new PriceDialog();
        var showcase = frame.Body.AddShowcase("drill");
        showcase.Picture.Object.Active = false;
        var icons = showcase.Object.Add<SwitchGOStateChange>();
        foreach (var (id, item) in saleItems)
        {
            var picture = item.Name != null ? showcase.Rect.AddPicture(item.Name, 320).Rect : showcase.Rect.AddNewBox(380, down: 14);
            icons.states.Add(new($"{id}", picture.Object));
        }
        return frame.Finish(new BoosterBuyPopup
        {
            titleTxt = frame.Title,
            x3Text = showcase.Rect.AddLabel("x1", Lettering.Display with { Size = 104 }, Place.Middle(170, 130, 210, 124)).Object,
            descriptionTxt = frame.AddText(),
            price = PriceButtons.Build(frame.Body, "booster_popup_button_buy", ButtonID.ShopItem, AdLocation.BoosterInGame),
            coinInfo = frame.Coins,
            iconStates = icons,
        });
    }

    public static void Open(ItemID boosterId, int buyCount, Action<ItemID>? onBuyBooster) =>
        PopupManager.CreateNewInstance<BoosterBuyPopup>(PopupID.BoosterBuyPopup)?.ShowPopup(boosterId, buyCount, onBuyBooster);

    /// <param name="buyCount">How many times the item has been bought in this attempt.</param>
    public void ShowPopup(ItemID boosterId, int buyCount, Action<ItemID>? onBuyBooster)
    {
        Show(overlay: true);
        (boosterSlotID, BuyBoosterEvent, cost) = (boosterId, onBuyBooster, Stock.GetBoosterCost(boosterId, buyCount));
        coinInfo.SetInfo(PlayerStatus.Instance.Coin);
        price.Show(cost, Stock.GetBoosterAllowAds(boosterId, buyCount));
        iconStates.ChangeState($"{boosterId}");
        if (!saleItems.TryGetValue(boosterId, out var item)) return;
        titleTxt.Write(item.Title);
        descriptionTxt.Write(item.Description);
        x3Text.Active = item.Name != null;
    }

    public void OnBuyBoosterClick()
    {
        if (!isShowed) return;
        if (PlayerStatus.Instance.Coin < cost) ShopPopup.Open("ingame_booster");
        else DataPersistent.RunInTransaction(Buy);
    }

    public override void OnRewardAdsSuccess(AdLocation id)
    {
        if (!isShowed || id is not (AdLocation.BoosterInGame or AdLocation.StartBooster)) return;
        LogZEKBoosterEarned(GamePlacement.AdsInGame, boosterSlotID, 1);
        OnBuySuccess(1);
    }

    public void OnBuySuccess(int count)
    {
        Stock.AddBooster(boosterSlotID, count);
        Stock.Save();
        Runtime.Log.Guard(() => BuyBoosterEvent?.Invoke(boosterSlotID));
        Hide();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        price.coinButton.Clicked.Add(OnBuyBoosterClick);
    }

    void Buy()
    {
        LifetimeTrackManager.MappingEarnBooster(boosterSlotID, cost);
        PlayerStatus.Instance.SpendCoin($"Buy{boosterSlotID}", cost, "exchange");
        if (saleItems.GetValueOrDefault(boosterSlotID)?.Name is { } name)
            DataBucketResourceEarn(ResourceType.booster, name, 1, "BuyInGame", "exchange", Stock[boosterSlotID]);
        LogZEKBoosterEarned(GamePlacement.BuyInGame, boosterSlotID, 1);
        LogZEKCoinSpend(GamePlacement.BuyBooster, cost, boosterSlotID);
        OnBuySuccess(1);
    }
}
