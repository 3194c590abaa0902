namespace Velkora.Game.LevelFlow;

/// <summary>The frame of a popup that sells one bundle.</summary>
public sealed class OfferDialog : Dialog
{
    readonly Label discount, price;

    public OfferDialog(string title, PanelLook look, string picture, ShowcaseLook showcaseLook, string promise = "")
        : base(title, look, hasRays: true)
    {
        Body.Object.Get<Column>()!.Spacing = 30;
        Showcase = Body.AddShowcase(picture, showcaseLook, height: 380, size: 300);
        if (promise != "") AddText(promise).Style = Lettering.Plain(42);
        Goods = new(Body.AddRow(22, spreads: true), Body.AddRow(22, spreads: true), picture: 112);
        Buy = AddButton(ButtonLook.Green, size: ButtonSize.Large);
        price = Buy.AddLabel();
        discount = Panel.AddSeal("", "shop_text_discount_off");
    }

    public Showcase Showcase { get; }
    public Goods Goods { get; }
    public Button Buy { get; }

    public void ShowPrice(ItemID product, int percentOff)
    {
        price.Text = InAppManager.Instance!.GetPriceString(product);
        discount.Text = $"{percentOff}%";
        discount.Transform.Parent!.Object.Active = percentOff > 0;
    }

    /// <summary>Shows the prizes that the purchase added to the journal, and credits them when the animation ends.</summary>
    public static void Present(string source, PrizeData[] prizes, Event? then = null) =>
        SpawnerManager.Instance!.GetSpawnerInstance<PrizeSpawner>()!.SpawnPrizes(prizes, () =>
        {
            UserAssistant.ApplyPenddingRewards(source);
            Project.OnBoosterButtonNeedRefresh.SafeInvoke();
            then.SafeInvoke();
        });
}
