using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

/// <summary>
/// Says what bumps into what. Layers can ignore each other, and what a piece is stuck in when it is let go gives way until
/// the two have come apart: models have plates that reach into each other, and nothing shall burst out of them.
/// </summary>
sealed class ContactRules : IBroadPhaseFilter, INarrowPhaseFilter
{
    /// <summary>What lies less deep in another one is pushed out, which is gentle enough; in the units of the simulation.</summary>
    const float Deep = 0.1f;

    readonly uint[] ignored = new uint[32];

    public int Step { get; set; }

    public void Ignore(int layer, int other, bool ignore)
    {
        Set(layer, other);
        Set(other, layer);

        void Set(int of, int bit) => ignored[of] = ignore ? ignored[of] | 1u << bit : ignored[of] & ~(1u << bit);
    }

    public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other) =>
        one is not ColliderShape shape || other is not ColliderShape next || (ignored[shape.Layer] >> next.Layer & 1) == 0;

    public bool Filter(
        RigidBodyShape one, RigidBodyShape other, ref JVector pointOne, ref JVector pointOther, ref JVector normal, ref float depth) =>
        one is not ColliderShape shape || other is not ColliderShape next || !shape.IsStuckIn(next, depth > Deep, Step);
}
