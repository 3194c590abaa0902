namespace Velkora.Game.LevelFlow;

/// <summary>The two ways to pay for something around a level: with coins, or by watching an ad.</summary>
public sealed class PriceButtons : Component
{
    public required Button coinButton;
    public required Label costText;
    public required AdsButton adsButton;

    /// <summary>Whether the ad button is shown: "HasAds" or "NoAds".</summary>
    public required StateChangeManager adsStates;

    /// <param name="key">The key of the text on the coin button, which says what the coins are for.</param>
    public static PriceButtons Build(RectTransform parent, string key, ButtonID id, AdLocation ad, string adKey = "price_button_free")
    {
        var column = AddColumn(parent);
        var coinButton = column.AddButton(ButtonLook.Green, key).TrackedAs(id);
        coinButton.AddPicture("coin");
        var adRoom = AddColumn(column);
        var states = column.Object.Add<StateChangeManager>();
        states.When("HasAds").Show(adRoom.Object);
        states.When("NoAds").Hide(adRoom.Object);
        states.ChangeState("NoAds");
        return column.Object.Add(new PriceButtons
        {
            coinButton = coinButton,
            costText = coinButton.AddLabel(),
            adsButton = adRoom.AddAdsButton(ad, adKey),
            adsStates = states,
        });
    }

    public void Show(int cost, bool allowAds)
    {
        costText.WriteNumber(cost);
        CheckAdsStates(allowAds);
    }

    public void CheckAdsStates(bool allowAds) => adsStates.ChangeState(allowAds && adsButton.OffersAds ? "HasAds" : "NoAds");

    static RectTransform AddColumn(RectTransform parent)
    {
        var column = parent.AddColumn(spacing: 36);
        column.Object.Get<Column>()!.Stretches = true;
        return column;
    }
}
