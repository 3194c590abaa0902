namespace Velkora.Game.Board.Effects;

/// <summary>Plays the small effects of the board. Each is kept for its next use.</summary>
public sealed class ParticleManager : Singleton<ParticleManager>
{
    /// <summary>On a screw that sits in a hole; on the model everything is smaller.</summary>
    const float HoleScale = 1.7f;

    readonly ObjectPool sparks = new(Sparks.Build), trails = new(ScrewTrail.Build);

    /// <summary>A screw comes loose.</summary>
    public void PlayRemoveScrew(Vector3 position, Quaternion rotation) => Spray(position, rotation, 1, order: 0);

    /// <summary>A screw has found its hole.</summary>
    public void PlaySeatScrew(Vector3 position, Quaternion rotation) => Spray(position, rotation, HoleScale, BoardOrder.FlyingScrews);

    /// <summary>Lets a trail follow the screw until it is told to end.</summary>
    public ScrewTrail Follow(Transform screw)
    {
        var trail = trails.Spawn().Get<ScrewTrail>()!;
        trail.Begin(screw);
        return trail;
    }

    void Spray(Vector3 position, Quaternion rotation, float scale, int order)
    {
        var place = sparks.Spawn().Transform;
        (place.Position, place.Rotation, place.LocalScale) = (position, rotation, new(scale));
        place.Object.Get<Sparks>()!.Begin(order);
    }
}
