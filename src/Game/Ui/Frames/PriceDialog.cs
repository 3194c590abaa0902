namespace Velkora.Game.Ui;

/// <summary>A dialog for things that cost coins. The coin counter is shown above it, and an offer can go below.</summary>
public sealed class PriceDialog : Dialog
{
    const float CountersHeight = 170;

    public PriceDialog(string title = "") : base(title)
    {
        Counters = Root.AddRow(spacing: 100, place: Place.Top(Counter.Height, top: 58));
        Coins = CoinInfo.Build(Counters);
        var room = Root.Add(Place.Fill(0, CountersHeight - 30, 0, 0), "Room");
        Stack = room.Add(Place.Middle(Panel.Size.X), "Stack");
        Stack.Object.Add(new Column { Stretches = true, Spacing = 56 });
        Stack.Object.Add(new SizeFitter { Width = false });
        Stack.Object.Add(new ShrinkToFit());
        Panel.Object.Get<SizeFitter>()!.Enabled = Panel.Object.Get<ShrinkToFit>()!.Enabled = false;
        Panel.SetParent(Stack, keepWorld: false);
        Body.Object.Get<Column>()!.Spacing = 36;
    }

    /// <summary>The row of counters along the top of the screen.</summary>
    public RectTransform Counters { get; }

    public CoinInfo Coins { get; }

    /// <summary>Holds the panel. Anything else added here goes below it.</summary>
    public RectTransform Stack { get; }
}
