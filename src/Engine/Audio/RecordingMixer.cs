namespace Velkora.Engine.Audio;

/// <summary>A silent mixer that records everything it is asked to play. By its clock, its sounds last as long as real ones.</summary>
public sealed class RecordingMixer(IDeviceClock clock) : AudioMixer
{
    readonly List<Recorded> played = [];

    /// <summary>Everything that was ever played, in order.</summary>
    public IReadOnlyList<Voice> Played => played;

    public override bool IsPaused
    {
        get;
        set
        {
            foreach (var voice in played) voice.Settle();
            field = value;
        }
    }

    public override Voice Play(Sound sound, float volume = 1, float pitch = 1, bool loop = false, double start = 0)
    {
        var voice = new Recorded(this, clock, sound, volume, pitch, loop, start);
        played.Add(voice);
        return voice;
    }

    sealed class Recorded(RecordingMixer mixer, IDeviceClock clock, Sound sound, float volume, float pitch, bool loop, double start)
        : Voice(sound, volume, pitch, loop)
    {
        TimeSpan settled = clock.Uptime;
        double position = start, speed = pitch;
        bool stopped;

        public override bool IsPlaying => !stopped && (IsLoop || Reached < Sound.Length);

        public override double Position => IsLoop ? Reached % Sound.Length : Math.Min(Reached, Sound.Length);

        double Reached => position + (mixer.IsPaused ? 0 : (clock.Uptime - settled).TotalSeconds * speed);

        public override void Stop()
        {
            Settle();
            stopped = true;
        }

        public void Settle()
        {
            position = Reached;
            settled = clock.Uptime;
        }

        protected override void Change()
        {
            Settle();
            speed = stopped || IsPaused ? 0 : Pitch;
        }
    }
}
