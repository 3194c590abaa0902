namespace Velkora.Game.LevelFlow;

/// <summary>Rockets that burst around a title one after another, each in the colour of a screw.</summary>
public sealed class Fireworks : Component
{
    const float Pause = 0.2f;

    /// <summary>Where each rocket bursts, relative to the middle of the rectangle, and in which colour.</summary>
    static readonly (float X, float Y, MyColor Color)[] shots =
    [
        (-350, 60, MyColor.YELLOW), (360, -60, MyColor.PINK), (-330, -260, MyColor.GREEN),
        (320, 300, MyColor.ORANGE), (370, -280, MyColor.YELLOW), (-300, 280, MyColor.PINK),
    ];

    public required ParticleEmitter[] Rockets { get; init; }

    public static float Duration => shots.Length * Pause;

    public static Fireworks Build(RectTransform parent, Place place)
    {
        var sky = parent.Add(place, nameof(Fireworks));
        var rockets = shots.Select(shot =>
            CelebrationEffects.AddRocket(sky, ScrewColors.Of(shot.Color), Place.Middle(x: shot.X, y: -shot.Y)));
        return sky.Object.Add(new Fireworks { Rockets = [.. rockets] });
    }

    public void Play() => StartRoutine(Shoot());

    IEnumerator Shoot()
    {
        foreach (var rocket in Rockets)
        {
            rocket.Play();
            AudioAssistant.PlaySound("WinFirework");
            yield return Wait.RealSeconds(Pause);
        }
    }
}
