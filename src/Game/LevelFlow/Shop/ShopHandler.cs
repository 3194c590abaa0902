using Velkora.Game.Home;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// The contents of the shop, on the home screen's page and in the popup. The short version has one ordinary bundle, the bundle that
/// removes ads, the daily offer, one pack of coins, and a button that shows everything else.
/// </summary>
public sealed class ShopHandler : Component
{
    const string MoreOfferClip = "SystemDialogShow_ZoomIn";
    const float Margin = 40, Gap = 48, CellGap = 26, SecondsBetweenRows = 0.035f, SecondsBeforeAll = 0.1f;

    static readonly Place roomForSixPrizes = Place.Middle(880, 900);

    /// <summary>The label for the player's coins, if nothing else on the page shows them.</summary>
    public Label? coinNumTxt;

    public required ScrollView scrollView;
    public required Button moreOfferBtn;
    public required CoinItemManager coinItemManager;
    public required BundleManager bundleManager, bundleComboVipManager;
    public required SceneObject noAdsPackage;
    public required DailyOfferPack dailyOffer;

    static PlayerStatus Player => PlayerStatus.Instance;

    public static ShopHandler Build(RectTransform page, Place place, PurchaseLocation location, Label? coinNumTxt = null)
    {
        var scroll = page.Add(place, new ScrollView());
        var spawner = page.Add(place, "Prizes").AddClaimSpawner(roomForSixPrizes);
        var shelves = scroll.Content;
        shelves.Object.Add<Canvas>();
        shelves.Object.Add(new Column { Spacing = Gap, Stretches = true, Padding = new(Margin, 30, Margin, 60) });

        var bundles = shelves.Put(null, new Column { Spacing = Gap, Stretches = true }).Object;
        var daily = DailyOfferPack.Build(shelves, location, spawner);
        var noAds = RemoveAdsPack.Build(shelves);
        var coins = shelves.Put(null, new Grid { Cell = default, Spacing = new(CellGap, 36) }).Object;
        var holder = page.Add(Place.Middle(), "Combo").Object;
        return scroll.Object.Add(new ShopHandler
        {
            coinNumTxt = coinNumTxt,
            scrollView = scroll,
            bundleManager = bundles.Add(new BundleManager { itemTemplate = () => Bundle.Build(spawner) }),
            bundleComboVipManager = holder.Add(new BundleManager { itemTemplate = () => BundleComboVip.Build(spawner) }),
            coinItemManager = coins.Add(new CoinItemManager { itemTemplate = CoinItem.Build }),
            moreOfferBtn = AddMoreButton((RectTransform)coins.Transform),
            noAdsPackage = noAds.Object,
            dailyOffer = daily,
        });
    }

    public void LoadData(bool loadFull)
    {
        scrollView.Offset = Vector2.Zero;
        LoadBundleData(loadFull);
        dailyOffer.Offer();
        noAdsPackage.Active = loadFull && !Player.RemoveAds;
        LoadCoinItemData(loadFull);
    }

    /// <summary>Switches to the full shop. The current rows disappear from last to first, then all rows appear.</summary>
    public void OnMoreOfferClick()
    {
        moreOfferBtn.Object.Active = false;
        coinItemManager.HideItemsReverse(SecondsBetweenRows, () =>
        {
            WQAnalytic.DataBucketIapShow("more_offer", WQAnalytic.ShowType.shop, WQAnalytic.TriggerType.click, "null");
            bundleComboVipManager.HideItemsReverse(SecondsBetweenRows, null);
            bundleManager.HideItemsReverse(SecondsBetweenRows, () => Runtime.Tweens.After(SecondsBeforeAll, LoadAll, this));
        });
    }

    protected override void OnCreate()
    {
        moreOfferBtn.Clicked.Add(OnMoreOfferClick);
        Listen(Player.OnVariableChange, ShowCoins);
        Listen(MenuEvent.OnBuySuccess, ReturnHome);
        Listen(MenuEvent.OnRemoveAds, HideNoAdsOffers);
        // The shop's popup outlives the menu scene. The events of MenuEvent lose their listeners then, but these three keep theirs.
        Listen(Project.OnStarterBought, LoadAll);
        Listen(Project.OnNoAdsBought, LoadAll);
        Listen(Project.OnRemoveAdsBuyComplete, HideNoAdsOffers);
    }

    protected override void OnEnable() => ShowCoins();

    static Button AddMoreButton(RectTransform grid)
    {
        var button = grid.AddButton(ButtonLook.Blue).TrackedAs(ButtonID.ShowMore);
        var face = (RectTransform)button.Face().Transform;
        face.AddPicture("cart", 170, Place.On(Spot.Top, 170, 170, y: 24));
        face.AddText("shop_button_more", button.Face().TextStyle, Place.Bottom(90, 30, 30, 30));
        button.Object.Add(new Animator(new Clip(MoreOfferClip, 0.3f).Scale(face, Motions.Overshoot, (0, 0.6f), (0.3f, 1))));
        button.Object.Add<Canvas>();
        button.Object.Active = false;
        return button;
    }

    static void ReturnHome()
    {
        PopupManager.Instance!.CloseAllPopup(keepFirstAnim: true);
        HomeManager.Instance?.PlayHomeInAnimation();
    }

    void ShowCoins() => coinNumTxt?.WriteNumber(Player.Coin);

    void LoadAll() => LoadData(loadFull: true);

    void HideNoAdsOffers()
    {
        noAdsPackage.Active = false;
        bundleComboVipManager.HideAllItems();
    }

    void LoadBundleData(bool loadFull)
    {
        var first = Player.StartBundleBought ? ItemID.com_qorvex_luxury_bundle : ItemID.com_qorvex_starterpack;
        var bundles = Array.FindAll(ShopConfig.Content.bundleItemData, bundle =>
            loadFull ? bundle.packID != ItemID.com_qorvex_starterpack || !Player.StartBundleBought : bundle.packID == first);
        bundleManager.SetData(bundles, 0, () => LoadCoinItemData(loadFull), setDataIndex: index =>
        {
            if (index == 0) LoadBundleComboVipData();
        });
    }

    /// <summary>Adds the bundle that removes ads. It has its own kind of row, in second place among the bundles.</summary>
    void LoadBundleComboVipData()
    {
        bundleComboVipManager.SetData(Player.RemoveAds ? [] : [ShopConfig.Content.bundleComboVipData]);
        foreach (var row in bundleComboVipManager.Items.OfType<WQItemBase>())
        {
            row.Transform.SetParent(bundleManager.Transform, keepWorld: false);
            row.Transform.SiblingIndex = 1;
        }
    }

    void LoadCoinItemData(bool loadFull)
    {
        var grid = coinItemManager.Get<Grid>()!;
        grid.Columns = loadFull ? 3 : 2;
        grid.Cell = new((Screen.UnitsWide - 2 * Margin + CellGap) / grid.Columns - CellGap, CoinItem.Height);
        moreOfferBtn.Object.Active = false;
        var packs = Array.FindAll(ShopConfig.Content.coinItemData, pack => loadFull || pack.packID == ItemID.com_qorvex_coin_1);
        coinItemManager.SetData(packs, 0, () =>
        {
            moreOfferBtn.Transform.SiblingIndex = int.MaxValue;
            moreOfferBtn.Object.Active = !loadFull;
            if (!loadFull) PlayMoreOfferAnimation();
        });
    }

    void PlayMoreOfferAnimation() => moreOfferBtn.Get<Animator>()!.Play(MoreOfferClip);
}
