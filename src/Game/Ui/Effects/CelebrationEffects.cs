namespace Velkora.Game.Ui;

/// <summary>Particle effects for celebration popups. Their lengths are in layout units, and they run in real time.</summary>
public static class CelebrationEffects
{
    static readonly Color[] confettiColors =
    [
        .. new[] { MyColor.YELLOW, MyColor.GREEN, MyColor.RED, MyColor.BLUE, MyColor.ORANGE, MyColor.PINK }.Select(ScrewColors.Of),
        Color.White,
    ];

    /// <summary>Stars that keep coming off something precious.</summary>
    public static ParticleEmitter Glitter(float radius) => Flat(new()
    {
        Rate = 12,
        Loops = true,
        Tints = [Color.White, Palette.Gold],
        Life = (0.6f, 1.1f),
        Speed = (40, 170),
        Size = (30, 72),
        Spin = (0, 90),
        Radius = radius,
    }, startsByItself: true);

    /// <summary>Confetti that shoots up out of a party popper and floats down.</summary>
    public static ParticleEmitter Popper() => Flat(new()
    {
        Shape = ParticleShapes.Square,
        Burst = 60,
        Duration = 0,
        Tints = confettiColors,
        Life = (1.8f, 2.8f),
        Speed = (1500, 4600),
        Size = (18, 34),
        EndSize = 0.3f,
        Spin = (120, 560),
        Angle = 17,
        Drag = 2.4f,
        Gravity = 900,
    });

    /// <summary>Adds confetti that rains down over the whole width for as long as the returned emitter plays.</summary>
    public static ParticleEmitter AddConfettiRain(RectTransform parent)
    {
        const float Radius = 200;
        var middle = parent.Add(Place.On(Spot.Top, 0, 0, y: -Radius), "ConfettiRain");
        foreach (int side in (int[])[-1, 1]) middle.Add(Place.Middle(x: side * 2 * Radius), Cloud());
        return middle.Object.Add(Cloud());

        static ParticleEmitter Cloud() => Flat(new()
        {
            Shape = ParticleShapes.Square,
            Rate = 6,
            Loops = true,
            Tints = confettiColors,
            Life = (3.5f, 5),
            Speed = (0, 200),
            Size = (18, 32),
            Spin = (90, 360),
            Radius = Radius,
            Drag = 1,
            Gravity = 380,
        });
    }

    /// <summary>Adds a firework: a flash, a ring of streaks and falling stars. Playing the returned emitter plays all three.</summary>
    public static ParticleEmitter AddRocket(RectTransform parent, Color color, Place place)
    {
        var rocket = parent.Add(place, "Rocket");
        rocket.Add(Place.Middle(), Flat(new()
        {
            Shape = ParticleShapes.SoftDot,
            Burst = 1,
            Tints = [color.Mix(Color.White, 0.7f)],
            Life = 0.25f,
            Speed = 0,
            Size = 380,
        }));
        rocket.Add(Place.Middle(), Flat(new()
        {
            Burst = 18,
            Tints = [Color.White, color.Mix(Color.White, 0.4f)],
            Life = (0.7f, 1.2f),
            Speed = (150, 640),
            Size = (30, 58),
            Spin = (0, 200),
            Drag = 3.5f,
            Gravity = 320,
        }));
        return rocket.Object.Add(Flat(new()
        {
            Shape = ParticleShapes.Spark,
            Burst = 34,
            Tints = [color, color.Mix(Color.White, 0.5f)],
            Life = (0.55f, 0.8f),
            Speed = (820, 1000),
            Size = (70, 104),
            PointsAhead = true,
            Drag = 4,
            Gravity = 160,
        }));
    }

    static ParticleEmitter Flat(ParticleEmitter particles, bool startsByItself = false)
    {
        (particles.IsFlat, particles.InRealTime, particles.StartsByItself) = (true, true, startsByItself);
        return particles;
    }
}
