namespace Velkora.Game.LevelFlow;

/// <summary>A progress bar with stops that light up when the fill reaches them.</summary>
public sealed class StreakBar : Component
{
    public const float Height = 26;

    static readonly Plate lostStop = ButtonLook.Red.Plate(ButtonSize.Round(104)) with { Shadow = default };

    readonly List<(float At, Shape Disc)> stops = [];

    public required Shape Filling { get; init; }
    public required Plate ReachedLook { get; init; }

    /// <summary>Holds the stops, on top of the fill.</summary>
    public required RectTransform Front { get; init; }

    /// <summary>How full the bar is, from 0 to 1.</summary>
    public float Filled
    {
        get;
        set
        {
            field = value;
            Filling.Enabled = value > 0;
            Filling.Rect.AnchorMax = new(value, 1);
            foreach (var (at, disc) in stops) disc.Look = value >= at - 0.001f ? ReachedLook : Plates.Step;
        }
    }

    public static StreakBar Build(RectTransform parent, Place place, bool isLoss)
    {
        var track = parent.AddShape(Plates.TrackLine with { Radius = Height / 2 }, place).Rect;
        var filling = track.AddShape(Plates.Progress, Place.Fill());
        LoopingAnimation.EnsureCanvas(filling.Object);
        if (isLoss) filling.Object.Add(new ProgressWarningBlinkEffect { loseSprite = new Plate(Color.White, Height / 2) });
        var front = track.Add(Place.Fill(), new Canvas { TakesTouches = false }).Rect;
        return track.Object.Add(new StreakBar { Filling = filling, Front = front, ReachedLook = isLoss ? lostStop : Plates.StepReached });
    }

    /// <param name="at">The position of the stop, as a fraction of the bar's length.</param>
    public RectTransform AddStop(float at, float size)
    {
        var disc = Front.AddShape(Plates.Step, Place.Middle(size, size) with { AnchorMin = new(at, 0.5f), AnchorMax = new(at, 0.5f) });
        stops.Add((at, disc));
        return disc.Rect;
    }
}
