namespace Velkora.Engine.Ui;

/// <summary>Plays the clips of an object, one at a time. What a clip has moved stays as its end left it.</summary>
public sealed class Animator : Component, IUpdate
{
    /// <summary>The most that the first step shows: what is new on the screen takes long to paint, and mustn't appear half way.</summary>
    const float FirstStep = 1 / 60f;

    readonly List<Clip> clips;
    float time;
    bool isFirst;

    public Animator(params ReadOnlySpan<Clip> clips) => this.clips = [.. clips];

    /// <summary>The clip that was played last.</summary>
    public Clip? Current { get; private set; }

    public bool IsPlaying { get; private set; }
    public float Speed { get; set; } = 1;

    /// <summary>Goes on while the game's time is stopped.</summary>
    public bool InRealTime { get; set; } = true;

    public void Add(Clip clip) => clips.Add(clip);

    public Clip? Find(string name) => clips.Find(clip => clip.Name == name);

    /// <summary>Starts a clip, at a share of its length, and shows it there at once. False when there is none of this name.</summary>
    public bool Play(string name, float from = 0)
    {
        if (Find(name) is not { } clip) return false;
        (Current, time, IsPlaying, isFirst) = (clip, from * clip.Length, true, true);
        clip.ShowAt(time);
        return true;
    }

    /// <summary>Forgets what was played and puts everything back to where it was when the clips were made.</summary>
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
