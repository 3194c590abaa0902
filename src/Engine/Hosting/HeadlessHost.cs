using System.Runtime.ExceptionServices;
using SkiaSharp;
using Velkora.Engine.Drawing.OpenGl;

namespace Velkora.Engine.Hosting;

/// <summary>
/// Runs a game without a window: its time goes on only when it is told to. A game logs an exception and goes on; so that none
/// is missed here, the host throws the first one again when it ends, unless somebody has read the log since.
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    /// <summary>The seconds that a frame takes at the usual pace.</summary>
    public const float Frame = 1 / 60f;

    readonly OffscreenRenderer renderer = new();
    readonly List<LogLine> lines = [];
    Exception? unread;

    /// <summary>With a data folder, a later host of the same folder finds what this one kept.</summary>
    /// <param name="content">Another folder than that of the files that the game ships.</param>
    /// <param name="language">What the device is set to.</param>
    public HeadlessHost(ulong seed = 1, string? data = null, string? content = null, string language = "en")
    {
        var log = new Log();
        log.Written += Note;
        Runtime = new Runtime(new RuntimeOptions
        {
            Device = Device,
            Seed = seed,
            Content = new(content ?? ContentFiles.DefaultFolder),
            DataFolder = data,
            Language = language,
            Log = log,
            IsSingleThreaded = true,
        });
    }

    /// <summary>Keeps account of all sounds that were played.</summary>
    public RecordingMixer Audio => (RecordingMixer)Runtime.Audio;

    public ManualClock Device { get; } = new();

    /// <summary>Sixty frames a second, unless a test sets another.</summary>
    public Pace Pace { get; set; } = Pace.Even(60);

    /// <summary>Plays the part of every server.</summary>
    public ScriptedHttp Http => (ScriptedHttp)Runtime.Http;

    public Runtime Runtime { get; }

    /// <summary>All that was logged so far. Whoever reads it answers for the exceptions in it, but not for later ones.</summary>
    public List<LogLine> Lines
    {
        get
        {
            unread = null;
            return lines;
        }
    }

    public void Step() => Step(Pace.NextFrame());

    /// <summary>Runs a frame of this length, whatever the pace is.</summary>
    public void Step(float seconds)
    {
        Device.Pass(TimeSpan.FromSeconds(seconds));
        Runtime.RunFrame(seconds);
    }

    /// <summary>Lets so many seconds pass, frame by frame.</summary>
    public void Run(float seconds)
    {
        for (double end = Runtime.Clock.RealTime + seconds; end - Runtime.Clock.RealTime > Frame / 2;) Step();
    }

    /// <summary>Puts the game away, as a player does who turns to something else.</summary>
    public void Minimise()
    {
        Runtime.Application.SetFocus(false);
        Runtime.Application.SetPaused(true);
    }

    public void Restore()
    {
        Runtime.Application.SetPaused(false);
        Runtime.Application.SetFocus(true);
    }

    /// <summary>Presses the cross in the corner of the window. It is for the caller to end a game that then wants to quit.</summary>
    public void CloseWindow() => Runtime.Application.Close();

    /// <summary>Presses a point of the window and lets go, all in one frame.</summary>
    public void Tap(Vector2 point, int pointer = InputState.Mouse)
    {
        Runtime.Input.Feed(new PointerEvent(pointer, PointerPhase.Down, point));
        Runtime.Input.Feed(new PointerEvent(pointer, PointerPhase.Up, point));
        Step();
    }

    /// <summary>Taps the middle of an element, or whatever covers it there.</summary>
    public void Tap(Element element) => Tap(element.WindowCenter);

    /// <summary>Gives the view another size, in points.</summary>
    public void Resize(int width, int height, float density = 1) => Runtime.Screen.Resize(width, height, density);

    /// <summary>
    /// What the player sees, in a window of so many points with a pixel each. It needs OpenGL and, except on Linux, a display;
    /// where one is missing, it throws a <see cref="NoWindowException"/>.
    /// </summary>
    public SKBitmap Picture(int width, int height)
    {
        if ((width, height) != (Runtime.Screen.Width, Runtime.Screen.Height))
        {
            Resize(width, height);
            Step(0);
        }
        return Picture();
    }

    public SKBitmap Picture() => renderer.Picture(Runtime);

    public void Dispose()
    {
        Runtime.Dispose();
        renderer.Dispose();
        if (Interlocked.Exchange(ref unread, null) is { } error) ExceptionDispatchInfo.Throw(error);
    }

    void Note(LogLine line)
    {
        lines.Add(line);
        unread ??= line.Error;
    }
}
