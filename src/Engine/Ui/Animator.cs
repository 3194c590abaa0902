namespace Velkora.Engine.Ui;

/// <summary>Plays an object's animation clips, one at a time. When a clip ends, everything it has animated keeps its final state.</summary>
public sealed class Animator : Component, IUpdate
{
    /// <summary>
    /// The longest first step, in seconds. New content takes a long frame to paint, which would otherwise skip the start
    /// of its animation.
    /// </summary>
    const float FirstStep = 1 / 60f;

    readonly List<Clip> clips;
    float time;
    bool isFirst;

    public Animator(params ReadOnlySpan<Clip> clips) => this.clips = [.. clips];

    /// <summary>The clip that is playing, or the last one that played.</summary>
    public Clip? Current { get; private set; }

    public bool IsPlaying { get; private set; }
    public float Speed { get; set; } = 1;

    /// <summary>Whether clips keep playing while game time is stopped.</summary>
    public bool InRealTime { get; set; } = true;

    public void Add(Clip clip) => clips.Add(clip);

    public Clip? Find(string name) => clips.Find(clip => clip.Name == name);

    /// <summary>
    /// Starts a clip at a fraction of its length, and applies that moment immediately. Returns false if no clip has this name.
    /// </summary>
    public bool Play(string name, float from = 0)
    {
        if (Find(name) is not { } clip) return false;
        (Current, time, IsPlaying, isFirst) = (clip, from * clip.Length, true, true);
        clip.ShowAt(time);
        return true;
    }

    /// <summary>Stops playing and restores everything to its state from when the clips were created.</summary>
    public void Rebind()
    {
        (Current, IsPlaying) = (null, false);
        foreach (var clip in clips) clip.Reset();
    }

    public void Update()
    {
        if (!IsPlaying || Speed == 0) return;
        float delta = InRealTime ? Runtime.Clock.RealDelta : Runtime.Clock.Delta;
        time += (isFirst ? Math.Min(delta, FirstStep) : delta) * Speed;
        isFirst = false;
        if (Current!.Loops && time >= Current.Length) time %= Current.Length;
        if (time >= Current.Length) (time, IsPlaying) = (Current.Length, false);
        Current.ShowAt(time);
    }
}
