namespace Velkora.Game.LevelFlow;

/// <summary>A pack of the store in the making, as it stands below a dialog: its name, a tile for each thing in it, its price.</summary>
sealed class PackCard
{
    const float Height = 478;

    static readonly PanelLook look = PanelLook.Orange;

    readonly RectTransform tiles;

    public PackCard(RectTransform parent, string title)
    {
        Rect = parent.AddShape(look.Plate).Rect;
        Rect.Object.Add(new Sizing { Height = Height });
        Rect.AddRow(place: Place.Top(116, 44, 0, 230)).AddText(title, Lettering.Outlined(58, 7, 5, 1.5f).On(look.Edge));
        Rect.Children[^1].Object.Get<Row>()!.Alignment = Spot.Left;
        tiles = Rect.AddRow(spacing: 22, spreads: true, Place.Top(176, 40, 116, 40));
        Buy = Rect.AddButton(ButtonLook.Green, size: ButtonSize.Medium with { Height = 120 }, place: Place.Bottom(120, 220, 38, 220));
        Buy.CountedAs(ButtonID.ShopItem);
        Price = Buy.AddLabel();
    }

    public RectTransform Rect { get; }
    public SingleTouchButton Buy { get; }
    public Label Price { get; }

    /// <summary>Returns the label of its amount.</summary>
    public Label AddTile(string icon)
    {
        var amount = tiles.AddTile(icon, "", picture: 96);
        amount.Style = amount.Style.On(look.Edge);
        return amount;
    }
}
