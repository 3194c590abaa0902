namespace Velkora.Engine.Motion;

/// <summary>
/// Short motions that end where they began. A punch swings out at full strength and comes to rest; a shake trembles in
/// all directions and fades out. <c>vibrato</c> is how often they change direction in a second. With an elasticity of 0,
/// a punch never swings past its resting position; with 1, it does so at full strength.
/// </summary>
public static class Jolts
{
    public static Tween PunchPosition(this Transform transform, Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        transform.JoltPosition(seconds, Punch(by, seconds, vibrato, elasticity));

    public static Tween PunchScale(this Transform transform, Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        transform.Start(seconds, () =>
        {
            var rest = transform.LocalScale;
            var swing = Punch(by, seconds, vibrato, elasticity);
            return share => transform.LocalScale = rest + swing(share);
        });

    /// <summary>The strength is in degrees about each axis.</summary>
    public static Tween PunchRotation(this Transform transform, Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        transform.JoltRotation(seconds, Punch(by, seconds, vibrato, elasticity));

    public static Tween ShakePosition(this Transform transform, Vector3 by, float seconds, int vibrato = 50) =>
        transform.JoltPosition(seconds, Shake(by, seconds, vibrato));

    /// <summary>The strength is in degrees about each axis.</summary>
    public static Tween ShakeRotation(this Transform transform, Vector3 by, float seconds, int vibrato = 50) =>
        transform.JoltRotation(seconds, Shake(by, seconds, vibrato));

    static Func<float, Vector3> Punch(Vector3 by, float seconds, int vibrato, float elasticity)
    {
        int swings = Math.Max(1, (int)(vibrato * seconds) - 1);
        return share =>
        {
            if (share >= 1) return Vector3.Zero;
            int swing = (int)(share * swings);
            float strength = (1 - (float)swing / swings) * (swing % 2 == 0 ? 1 : -elasticity);
            return by * (strength * MathF.Sin((share * swings - swing) * MathF.PI));
        };
    }

    /// <summary>Uses its own random numbers, so as not to change the sequence that decides the game.</summary>
    static Func<float, Vector3> Shake(Vector3 by, float seconds, int vibrato)
    {
        var random = new RandomSource(1);
        var stops = new Vector3[Math.Max(2, (int)(vibrato * seconds)) + 1];
        for (int i = 1; i < stops.Length - 1; i++)
        {
            var direction = new Vector3(random.Range(-1f, 1f), random.Range(-1f, 1f), random.Range(-1f, 1f));
            stops[i] = by * direction * (1 - (float)i / stops.Length);
        }
        return share =>
        {
            float at = Math.Clamp(share, 0, 1) * (stops.Length - 1);
            int stop = Math.Min((int)at, stops.Length - 2);
            return Vector3.Lerp(stops[stop], stops[stop + 1], at - stop);
        };
    }

    static Tween JoltPosition(this Transform transform, float seconds, Func<float, Vector3> jolt) => transform.Start(seconds, () =>
    {
        var rest = transform.LocalPosition;
        return share => transform.LocalPosition = rest + jolt(share);
    });

    static Tween JoltRotation(this Transform transform, float seconds, Func<float, Vector3> jolt) => transform.Start(seconds, () =>
    {
        var rest = transform.LocalRotation;
        return share =>
        {
            var angles = jolt(share) * (MathF.PI / 180);
            transform.LocalRotation = rest * Quaternion.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z);
        };
    });
}
