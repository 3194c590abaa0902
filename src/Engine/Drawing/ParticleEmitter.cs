namespace Velkora.Engine.Drawing;

/// <summary>A range from which each particle gets a random value.</summary>
public readonly record struct FloatRange(float Lowest, float Highest)
{
    public static implicit operator FloatRange(float always) => new(always, always);
    public static implicit operator FloatRange((float Lowest, float Highest) range) => new(range.Lowest, range.Highest);
}

/// <summary>What happens to an emitter's object once the last particle is gone.</summary>
public enum ParticleEnd { Stays, SwitchedOff, Destroyed }

/// <summary>
/// Emits small flat particles, which always face the camera, in directions around its object's +y axis. Lengths and speeds
/// are in the object's local units, so that scaling the object scales the whole effect.
/// </summary>
public sealed class ParticleEmitter : Component, IUpdate
{
    readonly List<Particle> particles = [];
    float due;

    RandomSource Random => Runtime.CosmeticRandom;

    public Mesh Shape { get; set; } = ParticleShapes.Star;

    /// <summary>Drawn instead of <see cref="Shape"/> if set.</summary>
    public Picture? Picture { get; set; }

    /// <summary>The colours from which each particle gets a random one.</summary>
    public Color[] Tints { get; set; } = [Color.White];

    /// <summary>The number of particles that are emitted at once when a cycle starts.</summary>
    public int Burst { get; set; }

    /// <summary>The number of particles emitted per second.</summary>
    public float Rate { get; set; }

    /// <summary>The length of a cycle, in seconds.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Whether a new cycle starts after each one.</summary>
    public bool Loops { get; set; }

    public FloatRange Life { get; set; } = 1;
    public FloatRange Speed { get; set; } = 1;
    public FloatRange Size { get; set; } = 0.1f;

    /// <summary>The speed of rotation in degrees per second. Its direction is random.</summary>
    public FloatRange Spin { get; set; }

    /// <summary>
    /// The largest angle between +y and the direction of a particle, in degrees. At 180, particles fly in all directions.
    /// </summary>
    public float Angle { get; set; } = 180;

    /// <summary>Whether particles fly only within the xy plane of their object, as suits the UI.</summary>
    public bool IsFlat { get; set; }

    /// <summary>The largest distance from the object's centre at which a particle starts.</summary>
    public float Radius { get; set; }

    /// <summary>The downward acceleration, in units per second squared.</summary>
    public float Gravity { get; set; }

    /// <summary>
    /// How quickly particles slow down. After a second, a drag of 1 leaves a third of their speed, 2 a seventh, and 3 a twentieth.
    /// </summary>
    public float Drag { get; set; }

    /// <summary>Whether particles are rotated so that their +y axis points in the direction of flight.</summary>
    public bool PointsAhead { get; set; }

    /// <summary>Whether particles move along with the object. Otherwise they stay behind in the world, like a trail.</summary>
    public bool MovesAlong { get; set; }

    /// <summary>The size of a particle at the end of its life, as a fraction of its original size.</summary>
    public float EndSize { get; set; }

    /// <summary>The colour of a particle at the end of its life, or null if it keeps its own.</summary>
    public Color? EndTint { get; set; }

    /// <summary>How particles change to their final size and colour.</summary>
    public Ease AgingEase { get; set; } = Ease.InQuad;

    public bool InRealTime { get; set; }

    /// <summary>Whether the emitter starts to play whenever it is enabled or its object is activated.</summary>
    public bool StartsByItself { get; set; } = true;

    public ParticleEnd WhenDone { get; set; }
    public int Order { get; set; }

    /// <summary>True while particles are being emitted. Existing ones may live on after that.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds since the current cycle started.</summary>
    public float Time { get; private set; }

    public int Count => particles.Count;

    internal ReadOnlySpan<Particle> Particles => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(particles);

    /// <summary>Starts a new cycle of all emitters on this object and below it.</summary>
    public void Play()
    {
        foreach (var each in Object.AllBelow<ParticleEmitter>()) each.Begin();
    }

    /// <summary>Stops all emitters on this object and below it. Existing particles live out their lives, or disappear at once.</summary>
    public void Stop(bool atOnce = false)
    {
        foreach (var each in Object.AllBelow<ParticleEmitter>())
        {
            each.IsPlaying = false;
            if (atOnce) each.particles.Clear();
        }
    }

    public void Update()
    {
        if (!IsPlaying && particles.Count == 0) return;
        float delta = InRealTime ? Runtime.Clock.RealDelta : Runtime.Clock.Delta;
        Move(delta);
        if (IsPlaying) Emit(delta);
        if (!IsPlaying && particles.Count == 0) Finish();
    }

    protected override void OnEnable()
    {
        Runtime.Stage.Emitters.Add(this);
        if (StartsByItself) Begin();
    }

    protected override void OnDisable()
    {
        Runtime.Stage.Emitters.Remove(this);
        IsPlaying = false;
        particles.Clear();
    }

    void Begin()
    {
        (IsPlaying, Time, due) = (true, 0, 0);
        for (int i = 0; i < Burst; i++) Add();
    }

    void Emit(float delta)
    {
        for (due += Rate * delta; due >= 1; due--) Add();
        Time += delta;
        if (Time < Duration) return;
        if (Loops) Begin();
        else IsPlaying = false;
    }

    void Finish()
    {
        if (WhenDone == ParticleEnd.SwitchedOff) Object.Active = false;
        else if (WhenDone == ParticleEnd.Destroyed) Object.Destroy();
    }

    void Add()
    {
        var direction = PickDirection();
        var (position, velocity, size) = (direction * (Radius * Random.Value), direction * Pick(Speed), Pick(Size));
        if (!MovesAlong)
        {
            position = Vector3.Transform(position, Transform.World);
            velocity = Vector3.TransformNormal(velocity, Transform.World);
            size *= Transform.Scale.X;
        }
        particles.Add(new(position, velocity, size, Pick(Life), Random.Pick(Tints))
        {
            Rotation = Spin == default ? 0 : Random.Range(0, MathF.Tau),
            Spin = Pick(Spin) * (Random.Value < 0.5f ? -1 : 1) * MathF.PI / 180,
        });
    }

    /// <summary>Returns a random direction within <see cref="Angle"/> of +y. All of them are equally likely.</summary>
    Vector3 PickDirection()
    {
        float widest = Angle * MathF.PI / 180;
        if (IsFlat)
        {
            var (x, y) = MathF.SinCos(Random.Range(-widest, widest));
            return new(x, y, 0);
        }
        float up = Random.Range(MathF.Cos(widest), 1), aside = MathF.Sqrt(1 - up * up);
        var (sin, cos) = MathF.SinCos(Random.Range(0, MathF.Tau));
        return new(aside * cos, up, aside * sin);
    }

    void Move(float delta)
    {
        float fall = Gravity * delta * (MovesAlong ? 1 : Transform.Scale.X), kept = MathF.Exp(-Drag * delta);
        int left = 0;
        foreach (var particle in Particles)
        {
            if (particle.Age + delta >= particle.Life) continue;
            var velocity = particle.Velocity * kept - new Vector3(0, fall, 0);
            particles[left++] = particle with
            {
                Age = particle.Age + delta,
                Velocity = velocity,
                Position = particle.Position + velocity * delta,
                Rotation = particle.Rotation + particle.Spin * delta,
            };
        }
        particles.RemoveRange(left, particles.Count - left);
    }

    /// <summary>Returns the size and colour of a particle at its current age.</summary>
    internal (float Size, Color Tint) LookOf(in Particle particle)
    {
        float age = AgingEase.At(particle.Age / particle.Life);
        return (particle.Size * (1 + (EndSize - 1) * age), EndTint is { } end ? particle.Tint.Mix(end, age) : particle.Tint);
    }

    float Pick(FloatRange range) => Random.Range(range.Lowest, range.Highest);
}

/// <summary>A particle in world space or, if it moves along with its emitter, in the emitter's local space.</summary>
readonly record struct Particle(Vector3 Position, Vector3 Velocity, float Size, float Life, Color Tint)
{
    public float Age { get; init; }
    public float Rotation { get; init; }
    public float Spin { get; init; }
}
