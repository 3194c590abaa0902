namespace Velkora.Content.Sounds;

/// <summary>A tone that slides from one pitch to another, in hertz: a cork that pops, a motor that starts.</summary>
sealed record Slide(double From, double To)
{
    /// <summary>The volumes of the tone and of its overtones at two, three … times its pitch.</summary>
    public double[] Overtones { get; init; } = [1, 0.2];

    /// <summary>The seconds until it is at its loudest. After that, it fades.</summary>
    public double Attack { get; init; } = 0.005;

    /// <summary>How many times a second the tone trembles.</summary>
    public double Tremolo { get; init; }

    public float[] Play(double strength, double length)
    {
        var sound = new float[Tape.Samples(length)];
        double turn = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double part = (double)i / sound.Length;
            double trembles = Tremolo == 0 ? 1 : 0.65 + 0.35 * Math.Cos(Math.Tau * Tremolo * i / Tape.Rate);
            turn += Math.Tau * From * Math.Pow(To / From, part) / Tape.Rate;
            for (int over = 0; over < Overtones.Length; over++)
                sound[i] += (float)(strength * trembles * Overtones[over] * Math.Sin((over + 1) * turn));
        }
        Envelope.Fade(sound, Attack, length - Attack);
        return sound;
    }
}
