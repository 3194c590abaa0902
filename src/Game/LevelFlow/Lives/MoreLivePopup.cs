using Velkora.Game.Board;
using Velkora.Game.Home;

namespace Velkora.Game.LevelFlow;

/// <summary>The player's lives, the time to the next one, and the ways to get more: coins, an ad and, with none left, a pack.</summary>
public sealed class MoreLivePopup : InstantiateSingletonPopup<MoreLivePopup>
{
    /// <summary>The coins for all lives.</summary>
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

    /// <summary>"HasPack" or "NoPack".</summary>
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

    /// <param name="isNoMoreLive">The player wants to play, and has no life for it.</param>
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
        double wait = Lives.OneLiveRemainRestoreTime; // which brings their number up to date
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
        Lives.OnVariableChange.Remove(OnLiveChange); // it keeps its buttons while it goes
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

    /// <summary>Back to where the player wanted to play: home, or the lost level's end.</summary>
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

    /// <summary>Who doesn't want lives in a level goes home.</summary>
    public override void Hide()
    {
        if (!isShowed) return;
        base.Hide();
        ShowOthers();
        if (HomeManager.Instance != null) SlideHomeInSoon();
        else LostLevel.GoHome();
    }

    /// <summary>The shop has closed, and may have sold lives.</summary>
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

    /// <summary>Lives that have come back by themselves are no longer for sale.</summary>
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
