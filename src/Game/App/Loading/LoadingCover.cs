namespace Velkora.Game.App;

/// <summary>
/// Hides the scenes while they change, and blocks input. The first load of a run also shows the game's name and a progress bar.
/// Later loads show the sky of the levels, so that nothing flashes up between two levels.
/// </summary>
public sealed class LoadingCover : Component, IUpdate
{
    public const int TopOrder = ScreenOrder.Loading;

    float target, shown;

    public required LocalizedText Text { get; init; }
    public required LoadingBar Bar { get; init; }

    /// <summary>The landscape, for the first load of a run and behind notices. Other loads show <see cref="LaterBackground"/>.</summary>
    public required SceneObject FirstBackground { get; init; }
    public required SceneObject LaterBackground { get; init; }

    /// <summary>The game's name with its car. <see cref="Progress"/> holds the loading bar and its text.</summary>
    public required SceneObject Title { get; init; }
    public required SceneObject Progress { get; init; }

    /// <summary>The cover's z-order. Lower than <see cref="TopOrder"/> while a popup has to be visible on top of it.</summary>
    public int Order { set => Get<Canvas>()!.Order = value; }

    public bool ShowsProgress
    {
        get;
        set
        {
            field = value;
            (FirstBackground.Active, LaterBackground.Active, Title.Active, Progress.Active) = (value, !value, true, true);
        }
    }

    public static LoadingCover Build()
    {
        var root = new RectTransform();
        var cover = new SceneObject("LoadingCover", transform: root) { Active = false };
        cover.Add(new Canvas { Order = TopOrder, FillsWindow = true });
        cover.Add<CanvasGroup>();
        root.Add(Place.Fill(), new TouchArea());

        var first = (RectTransform)Landscape.Build(root, isAnimated: false).Transform;
        var title = first.Add(Place.View, "Title");
        title.AddShape(new Logo(), Place.On(Spot.Top, Logo.Width, Logo.Height, y: 216));
        title.AddShape(Oval.OnGrass, Place.On(Spot.Bottom, 700, 56, y: 412));
        title.AddPicture("pages/car", 780, Place.On(Spot.Bottom, 780, 505, y: 424));

        var later = root.AddShape(new PageBackground(BackgroundGradients.Play), Place.Fill()).Rect;
        later.AddTurningScrews(place: Place.Middle());

        var view = root.Add(Place.View, "View");
        var progress = view.Add(Place.Bottom(300), "Progress");
        progress.Object.Add(new Canvas());
        var bar = progress.AddLoadingBar(Place.On(Spot.Top, 800, 72, y: 30));

        var text = progress.AddText("", Lettering.Heading with { Size = 54 }, Place.On(Spot.Top, 900, 70, y: 142));
        return cover.Add(new LoadingCover
        {
            Text = text.Get<LocalizedText>()!,
            Bar = bar,
            FirstBackground = first.Object,
            LaterBackground = later.Object,
            Title = title.Object,
            Progress = progress.Object,
        });
    }

    /// <summary>Shows only the landscape, below the top popup and above all others.</summary>
    public void ShowBackground()
    {
        ShowsProgress = true;
        (Title.Active, Progress.Active, Order) = (false, false, ScreenOrder.TopPopup - 2);
    }

    public void FadeIn()
    {
        var group = Get<CanvasGroup>()!;
        group.Alpha = 0;
        group.FadeTo(1, 0.1f).InRealTime();
    }

    /// <summary>Moves the loading bar and its text above a banner ad that covers this share of the window's height.</summary>
    public void LiftBy(float share) => ((RectTransform)Bar.Transform.Parent!).Shift = new(0, share * Runtime.Screen.UnitsHigh);

    /// <summary>Advances the progress bar. Nobody knows how long loading will take, so it just keeps moving and stops at 99%.</summary>
    public void Update()
    {
        if (!ShowsProgress) return;
        target = Math.Min(target + 0.02f, 0.99f);
        Show(Math.Min(target, shown + 2 * Runtime.Clock.RealDelta));
    }

    protected override void OnEnable()
    {
        target = 0;
        Bar.Object.Active = ShowsProgress;
        if (ShowsProgress) Show(0);
        else SetText("loading_text_wait");
    }

    void Show(float share)
    {
        shown = Bar.Value = share;
        SetText("loading_text_progress", $"{share * 100:0}");
    }

    void SetText(string key, string? value = null)
    {
        if ((Text.key, Text.replaceValueFirst) == (key, value)) return;
        (Text.key, Text.replaceValueFirst) = (key, value);
        Text.OnLanguageChange();
    }
}
