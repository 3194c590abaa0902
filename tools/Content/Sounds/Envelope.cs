namespace Velkora.Content.Sounds;

/// <summary>Shapes how the loudness of a sound changes from start to end.</summary>
static class Envelope
{
    /// <summary>Fades the sound in and out, over this many seconds each.</summary>
    public static void Fade(Span<float> sound, double fadeIn, double fadeOut)
    {
        int first = Math.Min(Tape.Samples(fadeIn), sound.Length), last = Math.Min(Tape.Samples(fadeOut), sound.Length);
        for (int i = 0; i < first; i++) sound[i] *= Ease((double)i / first);
        for (int i = 0; i < last; i++) sound[sound.Length - 1 - i] *= Ease((double)i / last);
    }

    static float Ease(double part) => (float)(0.5 - 0.5 * Math.Cos(Math.PI * part));
}
