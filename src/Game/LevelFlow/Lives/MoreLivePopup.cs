using Velkora.Game.Board;
using Velkora.Game.Home;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Shows the player's lives, the time until the next one, and ways to get more: coins, an ad and, when none are left, a pack.
/// </summary>
public sealed class MoreLivePopup : InstantiateSingletonPopup<MoreLivePopup>
{
    /// <summary>The price of refilling all lives, in coins.</summary>
    public const int FillLiveCost = 180;

    static readonly TextStyle onHeart = Lettering.Display.On(PanelLook.Red.Edge);
    static readonly TextStyle onEmptyHeart = Lettering.Display.On(Color.Hex("#47517B")) with { FillLow = null };

    LifeObj? lifeStatus;
    bool isNoLive, showsUnlimited;

    public required Label titleTxt, numLifeTxt, remainTimeTxt;
    public required Showcase heart;
    public required PriceButtons objBuyGroup;
    public required Button continueBtn;
    public required RefillLifePack refillPack;

    /// <summary>Whether the pack is on offer: "HasPack" or "NoPack".</summary>
    public required StateChangeManager packStates;

    LifeObj Lives => lifeStatus ?? PlayerStatus.Instance.lifeInfo;
    bool IsFull => Lives.Number >= Lives.MaxLife;

    public static MoreLivePopup Build()
    {
        var frame = new PriceDialog();
        var heart = frame.Body.AddShowcase("heart", height: 390);
        heart.Picture.Rect.Place = Place.On(Spot.Top, 290, 290, y: 6);
        var front = heart.Rect.Add(Place.Fill(), "Front");
        front.Object.Add<Canvas>(); // over sparkles and rain
        var time = front.AddPill(icon: "clock", height: 76, place: Place.On(Spot.Bottom, 300, 76, y: 24));
        time.Object.Add<LocalizedText>();
        var pack = RefillLifePack.Build(frame.Stack);
        var packStates = frame.Root.Object.Add<StateChangeManager>();
        packStates.When("HasPack").Show(pack);
        packStates.When("NoPack").Hide(pack);
        return frame.Finish(new MoreLivePopup
        {
            titleTxt = frame.Title,
            heart = heart,
            numLifeTxt = front.AddLabel("", onHeart, Place.On(Spot.Top, 200, 150, y: 66)),
            remainTimeTxt = time,
            objBuyGroup = PriceButtons.Build(
                frame.Body, "lives_popup_button_refill", ButtonID.Live, AdLocation.AddLive, "lives_popup_button_onemore"),
            continueBtn = frame.AddButton(ButtonLook.Green, "info_popup_button_continue").TrackedAs(ButtonID.Close),
            refillPack = pack,
            packStates = packStates,
        });
    }

    public static void Open(bool isNoMoreLive) =>
        PopupManager.CreateNewInstance<MoreLivePopup>(PopupID.MoreLivePopup)?.Show(PlayerStatus.Instance.lifeInfo, isNoMoreLive);

    /// <param name="isNoMoreLive">Whether the player wanted to play but had no life left.</param>
    public void Show(LifeObj lifeStatus, bool isNoMoreLive)
    {
        (this.lifeStatus, isNoLive) = (lifeStatus, isNoMoreLive);
        RefreshData();
        lifeStatus.onLifeRestoreTimeTick.AddOnce(OnLifeRestoreTimeTickCallback);
        lifeStatus.OnVariableChange.AddOnce(OnLiveChange);
        Show(overlay: true);
        HideOthers();
        packStates.ChangeState(isNoMoreLive ? "HasPack" : "NoPack");
    }

    public void RefreshData()
    {
        double wait = Lives.OneLiveRemainRestoreTime; // reading this also updates the number of lives
        ShowLives();
        if (IsFull) return;
        remainTimeTxt.WriteTime(ClockUtil.SecondToString(wait));
        objBuyGroup.Show(FillLiveCost, allowAds: true);
    }

    public void OnRefillClick()
    {
        if (!isShowed) return;
        if (PlayerStatus.Instance.Coin < FillLiveCost)
        {
            ShopPopup.Open("home_lives");
            return;
        }
        Lives.OnVariableChange.Remove(OnLiveChange); // the buttons stay as they are while the popup closes
        DataPersistent.RunInTransaction(Refill);
        if (isNoLive) HidePopupOnBuy();
        else
        {
            Hide(ShowOthers);
            SlideHomeInSoon();
        }
    }

    public override void OnRewardAdsSuccess(AdLocation id)
    {
        if (id != AdLocation.AddLive) return;
        Lives.AddLives(1);
        HidePopupOnBuy();
    }

    /// <summary>Returns to where the player wanted to play: the home screen, or the popup that ends the lost level.</summary>
    public void HidePopupOnBuy()
    {
        if (!isShowed) return;
        if (HomeManager.Instance != null) Hide();
        else if (ScrewGameManager.Instance != null)
        {
            base.Hide();
            LevelFailedPopup.Open(showOnLose: false);
        }
    }

    /// <summary>Closes the popup. In a level, that also takes the player home.</summary>
    public override void Hide()
    {
        if (!isShowed) return;
        base.Hide();
        ShowOthers();
        if (HomeManager.Instance != null) SlideHomeInSoon();
        else LostLevel.GoHome();
    }

    /// <summary>Called when the shop has closed, where the player may have bought lives.</summary>
    public override void OnShowByOthers()
    {
        if (Lives.Number > 0) HidePopupOnBuy();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        objBuyGroup.coinButton.Clicked.Add(OnRefillClick);
        continueBtn.Clicked.Add(Hide);
        refillPack.OnBuySuccessEvent.Add(HidePopupOnBuy);
        Listen(AsynDateTime.Instance.OnTick, _ =>
        {
            if (isShowed && showsUnlimited && !Lives.isInfinite) RefreshData();
        });
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        lifeStatus?.onLifeRestoreTimeTick.Remove(OnLifeRestoreTimeTickCallback);
        lifeStatus?.OnVariableChange.Remove(OnLiveChange);
    }

    void Refill()
    {
        UserAssistant.SpendCoin(FillLiveCost, $"{id}", "exchange");
        LifetimeTrackManager.MappingGoldSpendLive(FillLiveCost);
        Lives.SetFullLive();
        WQAnalytic.LogZEKCoinSpend(WQAnalytic.GamePlacement.Lives, FillLiveCost);
    }

    /// <summary>Updates the popup, so that it no longer sells lives that have refilled by themselves.</summary>
    void OnLiveChange()
    {
        if (isShowed) ShowLives();
    }

    void OnLifeRestoreTimeTickCallback(string remainTime)
    {
        if (!IsFull) remainTimeTxt.WriteTime(remainTime);
    }

    void ShowLives()
    {
        bool hasNone = Lives.Number == 0;
        showsUnlimited = Lives.isInfinite;
        titleTxt.Write(hasNone ? "lives_popup_text_title_none" : IsFull ? "lives_popup_text_title_full" : "lives_popup_text_title");
        if (hasNone) heart.Show("heart-empty", ShowcaseLook.Loss);
        else heart.Show(Lives.isInfinite ? "heart-unlimited" : "heart", ShowcaseLook.Calm);
        numLifeTxt.Style = hasNone ? onEmptyHeart : onHeart;
        numLifeTxt.ShowIfAny(Lives.isInfinite ? "" : $"{Lives.Number}");
        (objBuyGroup.Object.Active, continueBtn.Object.Active) = (!IsFull, IsFull);
        if (IsFull) remainTimeTxt.Write("home_text_state_full");
    }
}
