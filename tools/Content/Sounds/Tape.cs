namespace Velkora.Content.Sounds;

/// <summary>Records sounds, each at its own time and place, along with the reverb of a room.</summary>
/// <param name="loops">Whether sounds that last beyond the end continue at the beginning.</param>
sealed class Tape(double seconds, bool loops = false)
{
    public const int Rate = 48000;

    readonly float[] reverbInput = new float[Samples(seconds)];

    public float[] Left { get; private set; } = new float[Samples(seconds)];
    public float[] Right { get; private set; } = new float[Samples(seconds)];
    public double Seconds => (double)Left.Length / Rate;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <param name="pan">The place in the stereo field, from -1 (left) to 1 (right).</param>
    /// <param name="reverb">How much of the sound goes into the reverb.</param>
    public void Add(float[] sound, double at, double volume = 1, double pan = 0, double reverb = 0.25)
    {
        double angle = (pan + 1) * Math.PI / 4;
        float left = (float)(volume * Math.Cos(angle)), right = (float)(volume * Math.Sin(angle)), sent = (float)(volume * reverb);
        int to = Samples(at);
        for (int i = 0; i < sound.Length; i++, to++)
        {
            if (to >= Left.Length)
            {
                if (!loops) return;
                to %= Left.Length;
            }
            Left[to] += left * sound[i];
            Right[to] += right * sound[i];
            reverbInput[to] += sent * sound[i];
        }
    }

    /// <summary>Plays a tune as <see cref="Notes"/> reads it, with this many seconds for each step.</summary>
    public void Play(
        Instrument instrument, string tune,
        double step = 0.1, double at = 0, double strength = 0.7, double volume = 1, double pan = 0, double reverb = 0.25)
    {
        foreach (var note in Notes.Read(tune))
            Add(instrument.Play(Notes.Hertz(note.Name), strength, note.Steps * step), at + note.Step * step, volume, pan, reverb);
    }

    /// <summary>Mixes in the reverb. On a loop, the end still reverberates when the beginning comes round.</summary>
    public void AddReverb(double seconds)
    {
        var reverb = new Reverb(seconds);
        if (loops)
            foreach (float sound in reverbInput) reverb.Next(sound);
        for (int i = 0; i < reverbInput.Length; i++)
        {
            var (left, right) = reverb.Next(reverbInput[i]);
            Left[i] += left;
            Right[i] += right;
        }
    }

    /// <summary>Adds another tape of the same length.</summary>
    public void Add(Tape other)
    {
        for (int i = 0; i < Left.Length; i++) (Left[i], Right[i]) = (Left[i] + other.Left[i], Right[i] + other.Right[i]);
    }

    /// <summary>Cuts off the silence at the end.</summary>
    public void Trim()
    {
        const float Silence = 0.001f;
        int end = Math.Max(Array.FindLastIndex(Left, IsHeard), Array.FindLastIndex(Right, IsHeard)) + 1;
        (Left, Right) = (Left[..end], Right[..end]);
        Fade(0, 0.05);

        static bool IsHeard(float sample) => Math.Abs(sample) > Silence;
    }

    public void Fade(double fadeIn, double fadeOut)
    {
        Envelope.Fade(Left, fadeIn, fadeOut);
        Envelope.Fade(Right, fadeIn, fadeOut);
    }

    public void Amplify(double decibels)
    {
        double by = Math.Pow(10, decibels / 20);
        for (int i = 0; i < Left.Length; i++) (Left[i], Right[i]) = ((float)(by * Left[i]), (float)(by * Right[i]));
    }

    /// <summary>Returns the samples, alternating between left and right.</summary>
    public short[] ToSamples()
    {
        var samples = new short[2 * Left.Length];
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (short)Math.Round(32767 * Math.Clamp(i % 2 == 0 ? Left[i / 2] : Right[i / 2], -1, 1));
        return samples;
    }
}
