namespace Velkora.Content.Sounds;

/// <summary>
/// Noise that is loudest around one pitch: rushing air, a broom, the grains in a shaker. The pitch may slide while it sounds.
/// </summary>
sealed record Noise(double From, double To)
{
    /// <summary>The width of the noise band, from 0.1 (a clear whistle) to 2 (plain noise).</summary>
    public double Width { get; init; } = 0.7;

    /// <summary>The seconds until it is at its loudest. After that, it fades.</summary>
    public double Attack { get; init; } = 0.005;

    public float[] Play(double strength, double length, ulong seed = 1)
    {
        var sound = new float[Tape.Samples(length)];
        var grains = new RandomSource(seed);
        double low = 0, band = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double hertz = From * Math.Pow(To / From, (double)i / sound.Length);
            double g = Math.Tan(Math.PI * hertz / Tape.Rate), noise = 2 * grains.Value - 1;
            double high = (noise - low - (Width + g) * band) / (1 + g * (g + Width));
            double middle = band + g * high;
            band = middle + g * high;
            low += 2 * g * middle;
            sound[i] = (float)(strength * Width * middle);
        }
        Envelope.Fade(sound, Attack, length - Attack);
        return sound;
    }
}
