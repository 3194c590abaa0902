namespace Velkora.Engine.Drawing;

/// <summary>Numbers of which every particle gets one by chance.</summary>
public readonly record struct FloatRange(float Lowest, float Highest)
{
    public static implicit operator FloatRange(float always) => new(always, always);
    public static implicit operator FloatRange((float Lowest, float Highest) range) => new(range.Lowest, range.Highest);
}

/// <summary>What becomes of an emitter's object when the last particle has gone out.</summary>
public enum ParticleEnd { Stays, SwitchedOff, Destroyed }

/// <summary>
/// Sprays little flat things that fly off along its object's +y and always face the camera. Lengths and speeds are in
/// units of its object, whose scale therefore scales the whole effect.
/// </summary>
public sealed class ParticleEmitter : Component, IUpdate
{
    readonly List<Particle> particles = [];
    float due;

    RandomSource Random => Runtime.CosmeticRandom;

    public Mesh Shape { get; set; } = ParticleShapes.Star;

    /// <summary>Shown in place of a shape.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Each particle gets one of these.</summary>
    public Color[] Tints { get; set; } = [Color.White];

    /// <summary>How many come at once when a round begins.</summary>
    public int Burst { get; set; }

    /// <summary>How many come in a second.</summary>
    public float Rate { get; set; }

    /// <summary>The seconds of a round.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Starts a new round after each.</summary>
    public bool Loops { get; set; }

    public FloatRange Life { get; set; } = 1;
    public FloatRange Speed { get; set; } = 1;
    public FloatRange Size { get; set; } = 0.1f;

    /// <summary>Degrees a second, either way round.</summary>
    public FloatRange Spin { get; set; }

    /// <summary>How many degrees they may fly off +y; 180 is to all sides.</summary>
    public float Angle { get; set; } = 180;

    /// <summary>They fly in the plane of their object alone, as befits the interface.</summary>
    public bool IsFlat { get; set; }

    /// <summary>How far from the middle they may start.</summary>
    public float Radius { get; set; }

    /// <summary>By how much they fall faster in a second.</summary>
    public float Gravity { get; set; }

    /// <summary>How fast they lose their speed: at 1 a third of it is left after a second, at 2 a seventh, at 3 a twentieth.</summary>
    public float Drag { get; set; }

    /// <summary>Turns them so that their +y leads the way.</summary>
    public bool PointsAhead { get; set; }

    /// <summary>They move along with the object. Else they stay in the world, as a trail does.</summary>
    public bool MovesAlong { get; set; }

    /// <summary>The share of their size that they end with.</summary>
    public float EndSize { get; set; }

    /// <summary>The colour that they end with, if not their own.</summary>
    public Color? EndTint { get; set; }

    /// <summary>How they change to their end.</summary>
    public Ease AgingEase { get; set; } = Ease.InQuad;

    public bool InRealTime { get; set; }

    /// <summary>Plays whenever its object is switched on.</summary>
    public bool StartsByItself { get; set; } = true;

    public ParticleEnd WhenDone { get; set; }
    public int Order { get; set; }

    /// <summary>True while it sprays. What it sprayed may live longer.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds since the running round began.</summary>
    public float Time { get; private set; }

    public int Count => particles.Count;

    internal ReadOnlySpan<Particle> Particles => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(particles);

    /// <summary>Begins a round, on its own object and on all below it.</summary>
    public void Play()
    {
        foreach (var each in Object.AllBelow<ParticleEmitter>()) each.Begin();
    }

    /// <summary>Sprays no more, here and below. Particles that are there live on, or go at once.</summary>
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
        if (IsPlaying) Spray(delta);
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

    void Spray(float delta)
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
        var way = PickDirection();
        var (place, speed, size) = (way * (Radius * Random.Value), way * Pick(Speed), Pick(Size));
        if (!MovesAlong)
        {
            place = Vector3.Transform(place, Transform.World);
            speed = Vector3.TransformNormal(speed, Transform.World);
            size *= Transform.Scale.X;
        }
        particles.Add(new(place, speed, size, Pick(Life), Random.Pick(Tints))
        {
            Turn = Spin == default ? 0 : Random.Range(0, MathF.Tau),
            Spin = Pick(Spin) * (Random.Value < 0.5f ? -1 : 1) * MathF.PI / 180,
        });
    }

    /// <summary>A direction around +y, all equally likely.</summary>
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
            var speed = particle.Speed * kept - new Vector3(0, fall, 0);
            particles[left++] = particle with
            {
                Age = particle.Age + delta,
                Speed = speed,
                Place = particle.Place + speed * delta,
                Turn = particle.Turn + particle.Spin * delta,
            };
        }
        particles.RemoveRange(left, particles.Count - left);
    }

    /// <summary>The size and the colour that a particle has by now.</summary>
    internal (float Size, Color Tint) LookOf(in Particle particle)
    {
        float age = AgingEase.At(particle.Age / particle.Life);
        return (particle.Size * (1 + (EndSize - 1) * age), EndTint is { } end ? particle.Tint.Mix(end, age) : particle.Tint);
    }

    float Pick(FloatRange range) => Random.Range(range.Lowest, range.Highest);
}

/// <summary>One of them, in the world or, when it moves along, within its emitter.</summary>
readonly record struct Particle(Vector3 Place, Vector3 Speed, float Size, float Life, Color Tint)
{
    public float Age { get; init; }
    public float Turn { get; init; }
    public float Spin { get; init; }
}
