namespace Velkora.Game.Ui;

/// <summary>A page that covers the whole screen, such as a shop, a ranking, a team or an event.</summary>
public sealed class Page : Frame
{
    public const float HeadHeight = 180;

    /// <param name="background">One of <see cref="BackgroundGradients"/>.</param>
    public Page(string title, (float At, Color Color)[]? background = null) : base(isPage: true)
    {
        AddBackground(new(background ?? BackgroundGradients.Page));
        Head = Root.Add(Place.Top(HeadHeight), "Head");
        Title = Head.AddText(title, Lettering.Outlined(84, 9, 7, 2), Place.Fill(170, 30, 170, 30));
        CloseButton = Head.AddCloseButton(Place.On(Spot.TopRight, 104, 104, 36, 44));
        Body = Root.AddColumn(36, place: Place.Fill(40, HeadHeight + 16, 40, 0));
        var column = Body.Object.Get<Column>()!;
        (column.Stretches, column.Alignment) = (true, Spot.Top);
    }

    /// <summary>The strip with the title. Other things can be added to it.</summary>
    public RectTransform Head { get; }

    public override RectTransform Body { get; }
    public Label Title { get; }
}
