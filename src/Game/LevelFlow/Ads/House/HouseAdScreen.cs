using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

/// <summary>The screen of a <see cref="HouseAd"/>. It shows one of the game's toys, a rocket, and a button that launches it.</summary>
public sealed class HouseAdScreen : Component, IUpdate
{
    /// <summary>The distance above or below its place at which the rocket is out of sight, in canvas units.</summary>
    const float OutOfSight = 2200;

    HouseAd? ad;
    bool isLeaving;
    float speed;

    public required Shape Ring { get; init; }
    public required Label Seconds { get; init; }
    public required Button Skip { get; init; }
    public required Button Close { get; init; }
    public required RectTransform Rocket { get; init; }

    public static HouseAdScreen Build(SceneObject app)
    {
        var view = Covers.Add(app, "HouseAd", ScreenOrder.Ad, out var cover, new PageBackground(BackgroundGradients.Dusk));
        view.AddRays(1100, 0.2f, Place.Middle(2200, 2200, y: -80));
        AddSky(view);
        var rocket = AddRocket(view);

        var front = ((RectTransform)cover.Transform).Add(Place.Fill(), new Canvas()).Rect;
        front.AddShape(new Smoke(), Place.Bottom(440));
        var words = front.Add(Place.View, "Words");
        words.AddText("housead_text_over", Lettering.Title, Place.Top(84, 200, 150, 200));
        words.AddText("housead_text_toy", Lettering.Display with { Size = 150 }, Place.Top(170, 120, 226, 120));
        var go = words.AddButton(ButtonLook.Green, "housead_button_go", size: ButtonSize.Large, place: Place.Bottom(180, 200, 100, 200));
        var ring = words.AddShape(new TimeRing(1), Place.On(Spot.TopRight, 120, 120, 36, 36));
        ring.Object.Add<Canvas>();

        var screen = cover.Add(new HouseAdScreen
        {
            Ring = ring,
            Seconds = ring.Rect.AddLabel("", Lettering.White(48), Place.Fill(20)),
            Skip = words.AddButton(ButtonLook.Plain, "housead_button_skip", size: ButtonSize.Small, place: Place.At(36, 40, 440, 92)),
            Close = words.AddCloseButton(Place.On(Spot.TopRight, 104, 104, 44, 44)).TrackedAs(ButtonID.None),
            Rocket = rocket,
        });
        go.Clicked.Add(screen.LiftOff);
        screen.Skip.Clicked.Add(screen.Leave);
        screen.Close.Clicked.Add(screen.Leave);
        return screen;
    }

    public void Show(HouseAd ad)
    {
        this.ad = ad;
        Object.Active = true;
        Rocket.Shift = new(0, OutOfSight);
        Update();
    }

    public void Update()
    {
        if (ad == null) return;
        float left = ad.RequiredSecondsLeft;
        Ring.Look = new TimeRing(left / ad.RequiredSeconds);
        Seconds.Text = $"{MathF.Ceiling(left)}";
        Ring.Object.Active = left > 0;
        Close.Object.Active = left == 0;
        Skip.Object.Active = left > 0 && ad.CanClose;
        Fly(Runtime.Clock.RealDelta);
        if (ad is { IsRewarded: false, SecondsLeft: 0 }) Leave();
    }

    static void AddSky(RectTransform view)
    {
        var sky = view.Add(Place.Middle(1080, 1920), new Canvas()).Rect;
        sky.AddShape(new ScrewHead(ScrewColors.Of(MyColor.JADE)), Place.At(54, 486, 148, 148));
        sky.AddShape(new ScrewHead(ScrewColors.Of(MyColor.PINK)), Place.At(910, 708, 104, 104));
        sky.AddShape(new ScrewHead(ScrewColors.Of(MyColor.YELLOW)), Place.At(866, 436, 68, 68));
        sky.AddShape(new ScrewHead(ScrewColors.Of(MyColor.ORANGE)), Place.At(130, 1040, 80, 80));
        sky.Add(Place.Fill(30, 60, 30, 700), "Stars").AddSparkles();
    }

    static RectTransform AddRocket(RectTransform view)
    {
        var flight = view.Add(Place.Middle(600, 1030, y: -30), "Rocket");
        var hover = flight.Add(Place.Fill(), "Hover");
        hover.Object.Add(new LoopingAnimation(1.3f, share => hover.Shift = new(0, 24 * share)) { Ease = Motions.Sine, IsYoYo = true });
        var flame = hover.AddShape(new Flame(), Place.On(Spot.Bottom, 190, 280, y: -180)).Rect;
        flame.Object.Add(
            new LoopingAnimation(0.12f, share => flame.LocalScale = new(1 - 0.08f * share, 1 + 0.1f * share, 1)) { IsYoYo = true });
        hover.AddPicture("pages/rocket", 600, Place.Fill()).Object.Add<Canvas>();
        return flight;
    }

    void LiftOff()
    {
        ad?.Click();
        isLeaving = true;
    }

    /// <summary>Moves the rocket. After take-off it leaves at the top, then returns from below.</summary>
    void Fly(float seconds)
    {
        float height = Rocket.Shift.Y;
        if (height >= OutOfSight) (isLeaving, height) = (false, -OutOfSight);
        speed = isLeaving ? speed + 2 * OutOfSight * seconds : -5 * height;
        Rocket.Shift = new(0, height + speed * seconds);
    }

    void Leave()
    {
        var shown = ad;
        ad = null;
        Object.Active = false;
        shown?.Close();
    }
}
