namespace Velkora.Game.Events;

/// <summary>Builds an icon for the home screen's columns: a picture that wiggles now and then, a red dot, and a pill with text.</summary>
public sealed class HomeIcon
{
    public const string Idle = "idle";
    public const float Width = 170, Height = 196;

    /// <summary>The maximum width of the pill. A wider one would touch the edge of the screen.</summary>
    public const float MaxPillWidth = 204;

    const float PictureSize = 156;

    public HomeIcon(RectTransform column, string picture)
    {
        Button = column.Add(Place.Middle(Width, Height), new SingleTouchButton());
        Root.Object.Add(new Canvas());
        Root.Object.Add<ButtonScaler>();
        Picture = Root.AddPicture(picture, PictureSize, Place.On(Spot.Top, PictureSize, PictureSize));
        Picture.Object.Add(new Canvas { TakesTouches = false });
        Motion = Picture.Object.Add(new Animator(Wiggle(Picture.Transform)));
        Front = Root.Add(Place.Fill(), "Front");
        Front.Object.Add(new Canvas { TakesTouches = false });
        Text = Front.AddPill(place: Place.On(Spot.Bottom, 130, 48)).LimitPillWidth(MaxPillWidth);
        Text.Object.Add<LocalizedText>();
        Alert = Front.AddDot(Place.Middle(38, 38, 75, -60)).Object;
        Alert.Active = false;
    }

    public SingleTouchButton Button { get; }
    public RectTransform Root => Button.Rect;
    public Image Picture { get; }

    /// <summary>Plays <see cref="Idle"/>, and any clips that an icon adds.</summary>
    public Animator Motion { get; }

    /// <summary>The layer for everything that lies over the picture but doesn't move with it.</summary>
    public RectTransform Front { get; }

    public Label Text { get; }
    public SceneObject Alert { get; }

    /// <summary>Turns this into an event's icon, and returns that icon.</summary>
    /// <param name="hasTeaser">Whether the icon appears, locked, some levels before its event unlocks.</param>
    public T Finish<T>(T icon, bool hasTeaser = false) where T : InfoBase
    {
        (icon.alertIcon, icon.animIcon) = (Alert, Motion);
        (icon.remainTimeTxt, icon.remainTimeTxtChange) = (Text, Text.Get<LocalizedText>());
        icon.spawnPosition = Root.Add(Place.Middle(), "Spawn");
        if (hasTeaser)
        {
            icon.lockHandler = EventLockHandler.Build(Root);
            icon.eventState = Root.Object.Add(new SwitchGOStateChange
            {
                states = [new("Lock", icon.lockHandler.Object), new("Unlock", Front.Object)],
            });
        }
        Root.Object.Name = typeof(T).Name;
        return Root.Object.Add(icon);
    }

    static Clip Wiggle(Transform picture) => new Clip(Idle, 0.8f)
        .Scale(picture, Motions.Sine, (0, 1), (0.2f, 1.1f), (0.55f, 1.1f), (0.8f, 1))
        .Turn(picture, Motions.Sine, (0, 0), (0.15f, 8), (0.3f, -7), (0.45f, 5), (0.6f, -3), (0.8f, 0));
}
