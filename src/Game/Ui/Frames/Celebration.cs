namespace Velkora.Game.Ui;

/// <summary>A full-screen celebration with light, confetti and large lettering.</summary>
public sealed class Celebration : Frame
{
    const float LightY = 570;

    /// <param name="lineAboveTitle">The key of the smaller line above the title.</param>
    public Celebration(string lineAboveTitle, string title) : base(isPage: true)
    {
        AddBackground(new(BackgroundGradients.Win, LightY));
        Light = Root.Add(Place.On(Spot.Top, 1800, 1800, y: LightY - 900), "Light");
        Light.AddRays(strength: 0.42f);
        Confetti = Root.AddConfetti();
        var front = AddLayer();
        LineAboveTitle = front.AddText(lineAboveTitle, Lettering.Title, Place.Top(84, 60, 88, 60));
        Title = front.AddText(title, Lettering.Display with { Size = 136 }, Place.Top(170, 70, 176, 70));
        Body = front.AddColumn(44, place: Place.Fill(60, 400, 60, 60));
        var column = Body.Object.Get<Column>()!;
        (column.Stretches, column.Alignment) = (true, Spot.Top);
    }

    /// <summary>
    /// The column below the title, in front of the light. Use <see cref="Basics.AddSpacer"/> to push whatever follows down to
    /// within reach of the thumb.
    /// </summary>
    public override RectTransform Body { get; }
    public RectTransform Light { get; }
    public RectTransform Confetti { get; }
    public Label LineAboveTitle { get; }
    public Label Title { get; }
}
