namespace Velkora.Game.LevelFlow;

/// <summary>A coloured card that sells something: a picture, a title and the price in one line, and the goods below.</summary>
public sealed class OfferCard
{
    public const float Height = 330, TilePicture = 84;
    const float Margin = 30, HeadHeight = 112, BuyWidth = 290;

    readonly Shape plate;
    readonly RectTransform root;

    /// <summary>Builds a card that fills the rectangle.</summary>
    public OfferCard(RectTransform root, PanelLook look, string icon, string title = "")
    {
        this.root = root;
        root.Object.Add<Canvas>();
        plate = root.AddShape(look.Card, Place.Fill());
        Icon = root.AddPicture(icon, 124, Place.At(Margin - 4, 10, 124, 124));
        Title = root.AddText(title, Lettering.Title with { Size = 60 }, Place.Top(HeadHeight, 166, 16, BuyWidth + 2 * Margin));
        Title.Alignment = Spot.Left;
        Buy = root.AddButton(ButtonLook.Green, size: ButtonSize.Small, place: Place.On(Spot.TopRight, BuyWidth, 92, Margin, 24));
        Buy.TrackedAs(ButtonID.ShopItem);
        Price = Buy.AddLabel();
        ApplyLook(look);
    }

    public Image Icon { get; }
    public Label Title { get; }
    public SingleTouchButton Buy { get; }
    public Label Price { get; }

    /// <summary>The row for the tiles.</summary>
    public RectTransform Tiles => field ??= root.AddRow(18, spreads: true, Place.Fill(Margin, 142, Margin, 26));

    /// <summary>Adds a badge for the saving, such as "-70%". Deactivate the label's parent if there is no discount.</summary>
    public static Label AddDiscount(RectTransform card, float fromRight)
    {
        var badge = card.AddShape(Plates.Badge.Round(34), Place.On(Spot.TopRight, 156, 68, fromRight, -26)).Rect;
        return badge.AddLabel("", Lettering.White(42), Place.Fill(12, 0, 12, 0));
    }

    public Label AddDiscount() => AddDiscount(root, BuyWidth + Margin + 16);

    /// <summary>Adds a few words on the top edge of the card.</summary>
    public SceneObject AddFlag(string key)
    {
        var flag = root.AddShape(Plates.Tab, Place.At(166, -26, 330, 56)).Rect;
        flag.AddText(key, Lettering.ChosenTab with { Size = 34 }, Place.Fill(18, 0, 18, 0));
        return flag.Object;
    }

    public void ApplyLook(PanelLook look) => (plate.Look, Title.Style) = (look.Card, Title.Style.On(look.Edge));
}
