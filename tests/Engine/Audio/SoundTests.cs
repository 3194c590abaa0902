namespace Velkora.Engine.Tests.Audio;

public class SoundTests
{
    const int Rate = 48000;

    [Theory]
    [InlineData(1, 0.3)]      // decoded once
    [InlineData(2, 0.3)]
    [InlineData(2, 7.0)]      // decoded while it plays
    public void A_compressed_sound_plays_as_it_was_written(int channels, double seconds)
    {
        var written = Tone(channels, seconds);
        var file = new MemoryStream();
        OpusWriter.Write(file, written, channels);
        Assert.True(file.Length < written.Length * sizeof(short) / 4, "compressed sounds are small");

        var sound = Sound.Read("tone", file.ToArray());
        Assert.Equal((channels, seconds), (sound.Channels, sound.Length));
        Assert.True(Likeness(written, Heard(sound, 0)) > 0.99);

        int middle = (int)(seconds * Rate / 2);
        Assert.True(Likeness(written[(middle * channels)..], Heard(sound, middle)) > 0.99, "it can start anywhere");
    }

    [Fact]
    public void Other_chunks_of_a_wave_file_are_skipped()
    {
        byte[] file =
        [
            .. "RIFF"u8, 54, 0, 0, 0, .. "WAVE"u8,
            .. "fmt "u8, 16, 0, 0, 0, 1, 0, 1, 0, 0x22, 0x56, 0, 0, 0x44, 0xAC, 0, 0, 2, 0, 16, 0,
            .. "LIST"u8, 3, 0, 0, 0, 7, 7, 7, 0,
            .. "data"u8, 4, 0, 0, 0, 1, 0, 0xFF, 0xFF,
        ];
        var sound = Sound.Read("click", file);
        Assert.Equal((22050, 1), (sound.Rate, sound.Channels));
        Assert.Equal([1, -1], Heard(sound, 0));
    }

    [Fact]
    public void A_damaged_sound_is_reported_by_its_name()
    {
        var file = new MemoryStream();
        OpusWriter.Write(file, Tone(1, 0.1), 1);
        foreach (byte[] damaged in (byte[][])[[], [1, 2, 3], file.ToArray()[..^9], [.. file.ToArray(), 0], "RIFF...."u8.ToArray()])
            Assert.Contains("tone", Assert.Throws<InvalidDataException>(() => Sound.Read("tone", damaged)).Message);
    }

    /// <summary>Creates a rising tone, so that no two moments of it are alike.</summary>
    static short[] Tone(int channels, double seconds)
    {
        var samples = new short[(int)(seconds * Rate) * channels];
        for (int i = 0; i < samples.Length; i++)
        {
            double time = (double)(i / channels) / Rate;
            samples[i] = (short)(9000 * Math.Sin(Math.Tau * (300 + 200 * (i % channels) + 100 * time) * time));
        }
        return samples;
    }

    static short[] Heard(Sound sound, int from)
    {
        var samples = sound.Open(from);
        var heard = new List<short>();
        var some = new short[1000];
        for (int count; (count = samples.Read(some)) > 0;) heard.AddRange(some[..count]);
        return [.. heard];
    }

    /// <summary>Returns how alike two sounds are: 1 if they are the same.</summary>
    static double Likeness(short[] one, short[] other)
    {
        Assert.Equal(one.Length, other.Length);
        double both = one.Zip(other, (a, b) => (double)a * b).Sum();
        return both / Math.Sqrt(one.Sum(a => (double)a * a) * other.Sum(b => (double)b * b));
    }
}
