using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

/// <summary>
/// Decides what collides with what. Layers can ignore each other. A piece that is freed while it's stuck in another passes
/// through it until they have come apart: some models have overlapping plates, which must not burst out of each other.
/// </summary>
sealed class ContactRules : IBroadPhaseFilter, INarrowPhaseFilter
{
    /// <summary>
    /// The depth, in the units of the simulation, up to which overlapping shapes are simply pushed apart, which is gentle enough.
    /// </summary>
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
