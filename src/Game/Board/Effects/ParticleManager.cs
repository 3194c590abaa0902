namespace Velkora.Game.Board;

/// <summary>Plays the small effects of the board, and keeps them for reuse.</summary>
public sealed class ParticleManager : Singleton<ParticleManager>
{
    /// <summary>The scale of the stars when a screw lands in a hole. On the model, where screws are smaller, it is 1.</summary>
    const float HoleScale = 1.7f;

    static readonly Color[] tints = [Color.White, Color.Hex("#FFF2A8")];

    /// <summary>The star effects. Inactive ones have ended and can be reused.</summary>
    readonly List<ParticleEmitter> removeScrewParticles = [];

    readonly ObjectPool trails = new(ScrewTrail.Build);

    /// <summary>Plays the effect of a screw that comes loose.</summary>
    public void PlayRemoveScrew(Vector3 position, Quaternion rotation) => Spray(position, rotation, 1, order: 0);

    /// <summary>Plays the effect of a screw that has landed in its hole.</summary>
    public void PlaySeatScrew(Vector3 position, Quaternion rotation) => Spray(position, rotation, HoleScale, BoardOrder.FlyingScrews);

    /// <summary>Starts a trail that follows the screw until <see cref="ScrewTrail.End"/> is called.</summary>
    public ScrewTrail Follow(Transform screw)
    {
        var trail = trails.Spawn().Get<ScrewTrail>()!;
        trail.Begin(screw);
        return trail;
    }

    void Spray(Vector3 position, Quaternion rotation, float scale, int order)
    {
        var stars = removeScrewParticles.Find(each => !each.Object.Active) ?? AddStars();
        var place = stars.Transform;
        (place.Position, place.Rotation, place.LocalScale) = (position, rotation, new(scale));
        stars.Order = order;
        stars.Object.Active = true;
    }

    /// <summary>Adds an effect of small stars that spray up around the axis of a screw and vanish.</summary>
    ParticleEmitter AddStars()
    {
        var stars = new SceneObject("Stars", Transform) { Active = false }.Add(new ParticleEmitter
        {
            Tints = tints,
            Burst = 8,
            Duration = 0,
            Life = (0.35f, 0.5f),
            Speed = (1.2f, 2.2f),
            Drag = 6,
            Size = (0.06f, 0.1f),
            Angle = 90,
            Radius = 0.1f,
            WhenDone = ParticleEnd.SwitchedOff,
        });
        removeScrewParticles.Add(stars);
        return stars;
    }
}
