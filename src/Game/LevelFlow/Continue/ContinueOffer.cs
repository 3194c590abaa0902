using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>A popup that offers to continue a lost level for coins or an ad. Closing it means giving up.</summary>
public abstract class ContinueOffer<T> : InstantiateSingletonPopup<T> where T : ContinueOffer<T>
{
    /// <summary>The code for this use of coins in the lifetime statistics.</summary>
    const int SpendPurpose = 5;

    public required PriceButtons price;

    protected ContinueOnConfigItem config { get; private set; } = new();

    public void OnContinueWithCoinClick()
    {
        if (!isShowed) return;
        if (!UserAssistant.SpendCoin(config.Cost, $"{id}", "use"))
        {
            ShopPopup.Open("ingame_playon");
            return;
        }
        LifetimeTrackManager.MappingGoldSpendMove(SpendPurpose, config.Cost);
        WQAnalytic.LogZEKCoinSpend(WQAnalytic.GamePlacement.Revive, config.Cost);
        OnBuySuccess();
    }

    public override void OnRewardAdsSuccess(AdLocation id)
    {
        if (id == AdLocation.AddMove) OnBuySuccess();
    }

    /// <summary>
    /// Called once the continue has been paid for. Closes the popup and continues the level. If the player paid in the shop on top of it,
    /// that closes too.
    /// </summary>
    public virtual void OnBuySuccess()
    {
        if (!isShowed) return;
        var shop = ShopPopup.Existing is { isShowed: true } open ? open : null;
        var saveWith = config.SaveWith;
        Hide(() => ScrewGameManager.Instance?.StartRoutine(ContinueLevel(saveWith)), withAnim: shop == null);
        shop?.Hide();
    }

    protected static PriceButtons AddPrice(Frame frame) =>
        PriceButtons.Build(frame.Body, "continue_popup_button_playon", ButtonID.Revive, AdLocation.AddMove);

    protected override void OnCreate()
    {
        base.OnCreate();
        price.coinButton.Clicked.Add(OnContinueWithCoinClick);
    }

    protected void Offer(ContinueOnConfigItem config)
    {
        this.config = config;
        price.Show(config.Cost, config.AllowAds);
        AudioAssistant.Instance!.MusicOn = false;
        AudioAssistant.PlaySound("LevelLose");
    }

    /// <summary>
    /// Continues the level, but only after any ad has closed: the reward can arrive while the ad is still on screen, and the music would
    /// play over it.
    /// </summary>
    static IEnumerator ContinueLevel(SaveWith saveWith)
    {
        while (AdsManager.Instance!.IsPause) yield return null;
        AudioAssistant.Instance!.MusicOn = true;
        var board = ScrewGameManager.Instance!;
        switch (saveWith)
        {
            case SaveWith.BroomAndDrill: board.ContinueWithBroomAndDrill(); break;
            case SaveWith.Broom: board.ContinueWithBroom(); break;
            default: board.ContinueWithBox(); break;
        }
    }
}
