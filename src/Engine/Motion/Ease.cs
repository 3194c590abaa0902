namespace Velkora.Engine.Motion;

/// <summary>
/// An easing curve. It maps the share of the time that has passed (0 to 1) to the share of the motion. "In" starts
/// gently, "Out" ends gently.
/// </summary>
public sealed class Ease(Func<float, float> curve)
{
    const float Overshoot = 1.70158f, ElasticPeriod = 0.3f;

    public static readonly Ease
        Linear = new(t => t),
        InSine = new(Sine), OutSine = Out(Sine), InOutSine = InOut(Sine),
        InQuad = new(Quad), OutQuad = Out(Quad), InOutQuad = InOut(Quad),
        InCubic = new(Cubic), OutCubic = Out(Cubic), InOutCubic = InOut(Cubic),
        InQuart = new(Quart), OutQuart = Out(Quart), InOutQuart = InOut(Quart),
        InQuint = new(Quint), OutQuint = Out(Quint), InOutQuint = InOut(Quint),
        InExpo = new(Expo), OutExpo = Out(Expo), InOutExpo = InOut(Expo),
        InCirc = new(Circ), OutCirc = Out(Circ), InOutCirc = InOut(Circ),
        InBack = new(Back(Overshoot)), OutBack = Out(Back(Overshoot)), InOutBack = InOut(Back(Overshoot * 1.525f)),
        InElastic = new(Elastic(ElasticPeriod)),
        OutElastic = Out(Elastic(ElasticPeriod)),
        InOutElastic = InOut(Elastic(ElasticPeriod * 1.5f)),
        InBounce = new(Bounce), OutBounce = Out(Bounce), InOutBounce = InOut(Bounce);

    public float At(float time) => curve(time);

    /// <summary>Creates an easing curve from two control points, like cubic-bezier() in CSS.</summary>
    public static Ease Bezier(float x1, float y1, float x2, float y2) => new(time =>
    {
        if (time is <= 0 or >= 1) return Math.Clamp(time, 0, 1);
        float low = 0, high = 1;
        for (int i = 0; i < 18; i++)
        {
            float middle = (low + high) / 2;
            if (Bend(x1, x2, middle) < time) low = middle;
            else high = middle;
        }
        return Bend(y1, y2, high);
    });

    static float Bend(float first, float second, float t) => ((1 - t) * (1 - t) * first * 3 + ((1 - t) * second * 3 + t) * t) * t;

    static Ease Out(Func<float, float> start) => new(t => 1 - start(1 - t));
    static Ease InOut(Func<float, float> start) => new(t => t < 0.5f ? start(2 * t) / 2 : 1 - start(2 - 2 * t) / 2);

    static float Sine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);
    static float Quad(float t) => t * t;
    static float Cubic(float t) => t * t * t;
    static float Quart(float t) => t * t * t * t;
    static float Quint(float t) => t * t * t * t * t;
    static float Expo(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));
    static float Circ(float t) => 1 - MathF.Sqrt(1 - t * t);
    static Func<float, float> Back(float overshoot) => t => t * t * ((overshoot + 1) * t - overshoot);
    static Func<float, float> Elastic(float period) =>
        t => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)) * MathF.Cos((t - 1) * 2 * MathF.PI / period);

    static float Bounce(float t)
    {
        const float Width = 1 / 2.75f;
        t = (1 - t) / Width;
        float height = t switch
        {
            < 1 => t * t,
            < 2 => (t - 1.5f) * (t - 1.5f) + 0.75f,
            < 2.5f => (t - 2.25f) * (t - 2.25f) + 0.9375f,
            _ => (t - 2.625f) * (t - 2.625f) + 0.984375f,
        };
        return 1 - height;
    }
}
