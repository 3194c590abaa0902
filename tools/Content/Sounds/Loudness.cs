namespace Velkora.Content.Sounds;

/// <summary>
/// Measures how loud a sound seems to the ear, in decibels relative to full scale: bass counts less, treble counts more (ITU-R
/// BS.1770).
/// </summary>
static class Loudness
{
    /// <summary>Returns the loudness of the loudest part of this length.</summary>
    public static double Measure(Tape tape, double seconds)
    {
        var left = Weigh(tape.Left);
        var right = Weigh(tape.Right);
        int window = Math.Min(Tape.Samples(seconds), left.Length);
        double energy = 0, loudest = 0;
        for (int i = 0; i < left.Length; i++)
        {
            energy += left[i] * left[i] + right[i] * right[i];
            if (i >= window) energy -= left[i - window] * left[i - window] + right[i - window] * right[i - window];
            loudest = Math.Max(loudest, energy);
        }
        return -0.691 + 10 * Math.Log10(loudest / Tape.Samples(seconds));
    }

    public static double Peak(Tape tape) => 20 * Math.Log10(tape.Left.Concat(tape.Right).Max(Math.Abs));

    static double[] Weigh(float[] samples)
    {
        var weighed = Array.ConvertAll(samples, sample => (double)sample);
        Filter(weighed, [1.53512485958697, -2.69169618940638, 1.19839281085285], [-1.69065929318241, 0.73248077421585]);
        Filter(weighed, [1, -2, 1], [-1.99004745483398, 0.99007225036621]);
        return weighed;
    }

    static void Filter(double[] samples, double[] b, double[] a)
    {
        double first = 0, second = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            double sample = samples[i], result = b[0] * sample + first;
            first = b[1] * sample - a[0] * result + second;
            second = b[2] * sample - a[1] * result;
            samples[i] = result;
        }
    }
}
