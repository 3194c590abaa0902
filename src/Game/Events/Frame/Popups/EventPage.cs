namespace Velkora.Game.Events;

/// <summary>Builds the page of an event with stages: beams of light, a button for the rules, and the remaining time.</summary>
sealed class EventPage
{
    public EventPage(string title)
    {
        Frame = new Page(title, BackgroundGradients.Win);
        Root.AddShape(new Rays(0.26f), Place.On(Spot.Top, 1600, 1600, y: -500)).Transform.SiblingIndex = 1;
        var corner = Place.On(Spot.TopLeft, 116, 116, 36, 40);
        Info = Frame.Head.AddButton(ButtonLook.Violet, icon: "info", size: ButtonSize.Square, place: corner).TrackedAs(ButtonID.Info);
        Time = Root.AddPill("", "clock", 64, Place.On(Spot.Top, 130, 64, y: 182));
    }

    public Page Frame { get; }
    public RectTransform Root => Frame.Root;
    public Button Info { get; }
    public Label Time { get; }
}
