using Velkora.Game.LevelFlow;

namespace Velkora.Game.Events;

/// <summary>Sells the golden pass.</summary>
public sealed class UnlockSeasonPassPopup : InstantiateSingletonPopup<UnlockSeasonPassPopup>
{
    public const string Title = "golden_popup_text_title";

    /// <summary>How long the popup stays open after the purchase, in seconds.</summary>
    const float CloseDelay = 1;

    readonly EventCountdown countdown;
    Action? seasonPassActivate;

    public required Button btnBuy;
    public required Label txtCost, txtRemainTime, txtMaxLiveCount, txtBuyMoveCount;
    public required LocalizedText txtRemainChangeL, txtMaxLiveDesChangeL;

    public UnlockSeasonPassPopup() => countdown = new(TimeRemain, OnTimeOutCallback);

    static SeasonPassStatus status => SeasonPassStatus.Instance;

    public static UnlockSeasonPassPopup Build()
    {
        var frame = new Dialog(Title, hasRays: true);
        var showcase = frame.Body.AddShowcase("ticket-gold", ShowcaseLook.Offer, height: 480, size: 400).Rect;
        showcase.AddPicture("chest-gold", 196, Place.Middle(196, 196, x: -244, y: 70)).Transform.SiblingIndex = 0;
        showcase.AddPicture("safe", 196, Place.Middle(196, 196, x: 244, y: 70)).Transform.SiblingIndex = 0;
        var time = showcase.AddTimeBelow();
        frame.Body.Object.Get<Column>()!.Spacing = 56;
        frame.AddText("golden_popup_text_descript");
        var benefits = frame.Body.AddRow(34, spreads: true);
        var (maxLives, refill) = (AddBenefit(benefits, "golden_popup_text_maxlives"), AddBenefit(benefits, "golden_popup_text_refill"));
        var buy = frame.AddButton(ButtonLook.Green, size: ButtonSize.Large);
        var popup = new UnlockSeasonPassPopup
        {
            btnBuy = buy,
            txtCost = buy.AddLabel(),
            txtRemainTime = time,
            txtRemainChangeL = time.Object.Add<LocalizedText>(),
            txtMaxLiveCount = maxLives.Number,
            txtMaxLiveDesChangeL = maxLives.Words,
            txtBuyMoveCount = refill.Number,
        };
        buy.Clicked.Add(popup.OnActivateSeasonPassClick);
        return frame.Finish(popup);
    }

    /// <param name="seasonPassActivate">Called when the popup has closed, if the pass was bought.</param>
    public void Show(Action? seasonPassActivate)
    {
        Show(overlay: true);
        this.seasonPassActivate = status.GoldenPassActivated ? null : seasonPassActivate;
        txtCost.Text = InAppManager.Instance!.GetPriceString(ItemID.season_pass);
        btnBuy.Object.Active = true;
        if (status.IsEarlyFinished) OnTimeOutCallback();
        else TimeRemain(countdown.Follow(status));
        txtMaxLiveCount.Text = $"{SeasonPassStatus.MaxLivesCount}";
        txtMaxLiveDesChangeL.Show(txtMaxLiveDesChangeL.key, txtMaxLiveCount.Text, $"{PlayerStatus.Instance.lifeInfo.MaxLife}");
        txtBuyMoveCount.Text = $"+{SeasonPassStatus.BuyMoveCount}";
        HideOthers();
    }

    public void OnActivateSeasonPassClick()
    {
        if (status.GoldenPassActivated) TextPopup.Show("text_popup_text_activedsspass", Transform);
        else InAppManager.Instance!.PurchaseProduct(ItemID.season_pass, OnAnswer, PurchaseLocation.HomeMenu, Grant);

        static void Grant() => status.GoldenPassActivated = true;
    }

    public override void Hide()
    {
        ShowOthers();
        Hide(status.GoldenPassActivated ? seasonPassActivate : null);
    }

    public void TimeRemain(string? data)
    {
        if (string.IsNullOrEmpty(data)) WQLogger.LogError("The golden pass has no remaining time to show");
        else txtRemainTime.WriteTime(data);
    }

    /// <summary>Hides the button once the season is over. A purchase that has already begun is still granted.</summary>
    public void OnTimeOutCallback()
    {
        txtRemainChangeL.Show(EventCountdown.Finished);
        btnBuy.Object.Active = false;
    }

    protected override void OnDisable()
    {
        countdown.Stop();
        base.OnDisable();
    }

    static (Label Number, LocalizedText Words) AddBenefit(RectTransform row, string key)
    {
        var card = row.AddShape(Plates.Card).Rect;
        card.Object.Add(new Sizing { Height = 350, GrowX = 1 });
        var heart = card.AddPicture("heart", 220, Place.On(Spot.Top, 220, 220, y: 8)).Rect;
        var number = heart.AddLabel("", Lettering.Outlined(92, 9, 7, 2).On(PanelLook.Red.Edge), Place.Middle(170, 120, y: -8));
        var words = card.AddText(key, Lettering.Plain(40), Place.Bottom(110, 24, 14, 24));
        words.Fit = TextFit.WrapEvenly;
        return (number, words.Get<LocalizedText>()!);
    }

    void OnAnswer(bool isBought)
    {
        if (!isBought) return;
        TextPopup.Show("text_popup_text_activesspasssuccess");
        if (isShowed) Runtime.Tweens.After(CloseDelay, Hide, this);
    }
}
