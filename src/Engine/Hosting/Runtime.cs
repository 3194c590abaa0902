using System.Diagnostics.CodeAnalysis;

namespace Velkora.Engine.Hosting;

/// <summary>
/// Owns the whole state of a running game. Several can run side by side, each on its own thread; the game's static
/// members use the one of the calling thread.
/// </summary>
public sealed class Runtime : IDisposable
{
    [ThreadStatic] static Runtime? current;

    readonly Dictionary<Type, object> services = [];
    double untilStep;

    public Runtime(RuntimeOptions options)
    {
        Current = this;
        Log = options.Log;
        Application = new Application(Log);
        Audio = options.Audio ?? new RecordingMixer(options.Device);
        Content = options.Content;
        DataFolder = options.DataFolder;
        Assets = new AssetCatalogue(this);
        Device = options.Device;
        Http = options.Http ?? new ScriptedHttp();
        Language = options.Language;
        (Random, CosmeticRandom) = (new(options.Seed), new(~options.Seed));
        Storage = new DataFile(options.DataFolder, Log);
        Records = new RecordStore(Storage, Log);
        Preferences = new Preferences(Storage);
        Secrets = new Secrets(options.DataFolder);
        Routines = new RoutineRunner(Clock, Log);
        MainThread = new MainThread(this, options.IsSingleThreaded);
        Canvases = new Canvases(this);
        Pointers = new Pointers(this);
        Scenes = new Scenes(this);
        Tweens = new Tweens(this);
        Application.PauseChanged.Add(paused => Audio.IsPaused = paused);
    }

    /// <summary>The runtime of the calling thread. A thread that is done with it sets this to null.</summary>
    [AllowNull]
    public static Runtime Current
    {
        get => current ?? throw new InvalidOperationException("There is no runtime on this thread");
        set => current = value;
    }

    public Application Application { get; }
    public AssetCatalogue Assets { get; }
    public AudioMixer Audio { get; }
    public Canvases Canvases { get; }
    public Clock Clock { get; } = new();
    public ContentFiles Content { get; }

    /// <summary>The folder with the player's data. If null, the data is lost when the game ends.</summary>
    public string? DataFolder { get; }

    public IDeviceClock Device { get; }
    public Http Http { get; }
    public InputState Input { get; } = new();

    /// <summary>The device's language, such as "de-CH".</summary>
    public string Language { get; }

    public Log Log { get; }
    public MainThread MainThread { get; }
    public PhysicsWorld Physics { get; } = new();
    public Pointers Pointers { get; }
    public Preferences Preferences { get; }
    public RandomSource Random { get; }

    /// <summary>Random numbers for animations and particles, which must not change the sequence that decides the game.</summary>
    public RandomSource CosmeticRandom { get; }

    public RecordStore Records { get; }

    /// <summary>Draws the frames, or null if nobody needs to see them.</summary>
    public IRenderer? Renderer { get; set; }

    public RoutineRunner Routines { get; }
    public Scenes Scenes { get; }
    public Screen Screen { get; } = new();
    public Secrets Secrets { get; }
    public Stage Stage { get; } = new();
    public DataFile Storage { get; }
    public ITextInput TextInput { get; set; } = new PlainTextInput();
    public Tweens Tweens { get; }

    /// <summary>Returns the only T of this runtime, which is created when it is first needed.</summary>
    public T Get<T>() where T : class, new()
    {
        if (services.TryGetValue(typeof(T), out var found)) return (T)found;
        var made = new T();
        services[typeof(T)] = made;
        return made;
    }

    /// <summary>Runs one frame, which starts this many seconds after the previous one.</summary>
    public void RunFrame(double seconds)
    {
        Current = this;
        MainThread.RunPosted();
        Clock.Advance(seconds);
        Input.BeginFrame();
        Canvases.PlaceRootCanvases();
        Pointers.Run();
        RunPhysics();
        Scenes.RunUpdates();
        Tweens.Run();
        Routines.RunFrame();
        Scenes.RunLateUpdates();
        Canvases.Run();
        Renderer?.Draw(this);
        Routines.RunEndOfFrame();
        Scenes.EndFrame();
    }

    /// <summary>Ends the game, as closing its window does, and then releases everything it held.</summary>
    public void Dispose()
    {
        Current = this;
        Application.End();
        Scenes.CloseAll();
        foreach (var service in services.Values) (service as IDisposable)?.Dispose();
        services.Clear();
        Audio.Dispose();
        Physics.Dispose();
        Http.Dispose();
        Storage.Dispose();
        if (current == this) current = null;
    }

    void RunPhysics()
    {
        Physics.EndInterpolation();
        for (untilStep += Clock.Delta; untilStep >= Clock.Step; untilStep -= Clock.Step)
        {
            Scenes.RunPhysicsUpdates();
            Routines.RunPhysicsStep();
            Physics.Step(Clock.Step);
        }
        Physics.Interpolate((float)(untilStep / Clock.Step));
    }
}
