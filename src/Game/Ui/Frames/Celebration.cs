namespace Velkora.Game.Ui;

/// <summary>Celebrates something over the whole screen, with light, paper bits and large words.</summary>
public sealed class Celebration : Frame
{
    const float LightAt = 570;

    /// <param name="over">The key of the smaller line above the title.</param>
    public Celebration(string over, string title) : base(isPage: true)
    {
        AddGround(new(Grounds.Win, LightAt));
        Light = Root.Add(Place.On(Spot.Top, 1800, 1800, y: LightAt - 900), "Light");
        Light.AddRays(strength: 0.42f);
        Paper = Root.AddConfetti();
        var front = AddLayer();
        Over = front.AddText(over, Lettering.Title, Place.Top(84, 60, 88, 60));
        Title = front.AddText(title, Lettering.Display with { Size = 136 }, Place.Top(170, 70, 176, 70));
        Body = front.AddColumn(44, place: Place.Fill(60, 400, 60, 60));
        var column = Body.Object.Get<Column>()!;
        (column.Stretches, column.Alignment) = (true, Spot.Top);
    }

    /// <summary>Begins where the light is. <see cref="Basics.AddRoom"/> pushes what follows down to the thumb.</summary>
    public override RectTransform Body { get; }
    public RectTransform Light { get; }
    public RectTransform Paper { get; }
    public Label Over { get; }
    public Label Title { get; }
}
