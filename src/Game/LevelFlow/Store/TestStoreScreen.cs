using Velkora.Services.Store;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// The purchase dialog of the <see cref="TestStore"/>. It says that no real money is involved, and lets the player buy, cancel or
/// simulate a failure.
/// </summary>
public sealed class TestStoreScreen : Component
{
    TestStore? store;

    public required Dialog Frame { get; init; }
    public required Label Product { get; init; }
    public required Label Price { get; init; }

    public static TestStoreScreen Build(SceneObject app)
    {
        var view = Covers.Add(app, "TestStore", ScreenOrder.Store, out var cover);
        var frame = new Dialog("teststore_text_title", PanelLook.Blue);
        frame.Root.SetParent(view, keepWorld: false);
        var order = frame.Body.AddCard(170, Plates.Fact);
        order.AddPicture("cart", 120);
        var facts = order.AddColumn(4, Spot.Left);
        var (price, product) = (facts.AddLabel("", Lettering.Plain(60)), facts.AddLabel("", Lettering.Faint(32)));
        var screen = cover.Add(new TestStoreScreen { Frame = frame, Product = product, Price = price });

        frame.AddText("teststore_text_nomoney");
        frame.AddButton(ButtonLook.Green, "teststore_button_buy").Clicked.Add(() => screen.store!.Buy());
        var others = frame.Body.AddRow(spreads: true);
        others.AddButton(ButtonLook.Plain, "teststore_button_cancel", size: ButtonSize.Small).Clicked.Add(() => screen.store!.Cancel());
        others.AddButton(ButtonLook.Red, "teststore_button_fail", size: ButtonSize.Small).Clicked.Add(screen.Fail);
        frame.CloseButton!.TrackedAs(ButtonID.None).Clicked.Add(() => screen.store!.Cancel());
        return screen;
    }

    /// <summary>Shows the purchase that the store is asking about, or hides the screen if there is none.</summary>
    public void Show(TestStore store)
    {
        this.store = store;
        Object.Active = false;
        if (store.PendingPurchase is not { } product) return;
        (Product.Text, Price.Text) = (product.Id, product.PriceText + product.Currency);
        Object.Active = true;
        StartRoutine(Appear());
    }

    /// <summary>Simulates a failed purchase. Like a real store, it tells the player that nothing was bought.</summary>
    void Fail()
    {
        TextPopup.Show("starter_pack_fail");
        store!.Fail();
    }

    /// <summary>
    /// Plays the opening animation. Clicks are ignored until it ends, so that the second click of a double click doesn't answer the
    /// dialog.
    /// </summary>
    IEnumerator Appear()
    {
        var group = Frame.Root.Object.Get<CanvasGroup>()!;
        group.TakesTouches = false;
        Frame.Root.Object.Get<Animator>()!.Play(Frame.ShowClip.Name);
        yield return Wait.RealSeconds(Frame.ShowClip.Length);
        group.TakesTouches = true;
    }
}
