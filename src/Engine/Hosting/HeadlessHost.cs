using System.Runtime.ExceptionServices;
using SkiaSharp;
using Velkora.Engine.Drawing.OpenGl;

namespace Velkora.Engine.Hosting;

/// <summary>
/// Runs a game without a window. Time passes only when told to. A game logs exceptions and carries on, so to make sure
/// that none goes unnoticed, the host rethrows the first one when it is disposed, unless the log has been read since.
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    /// <summary>The length of a frame at the default pace, in seconds.</summary>
    public const float Frame = 1 / 60f;

    readonly OffscreenRenderer renderer = new();
    readonly List<LogLine> lines = [];
    Exception? unread;

    /// <summary>With a data folder, everything is saved, and a later host with the same folder finds it again.</summary>
    /// <param name="content">A folder to use in place of the content that ships with the game.</param>
    /// <param name="language">The device's language.</param>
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

    /// <summary>Records every sound that is played.</summary>
    public RecordingMixer Audio => (RecordingMixer)Runtime.Audio;

    public ManualClock Device { get; } = new();

    /// <summary>The pace at which frames run: by default, sixty a second.</summary>
    public Pace Pace { get; set; } = Pace.Even(60);

    /// <summary>Simulates all servers.</summary>
    public ScriptedHttp Http => (ScriptedHttp)Runtime.Http;

    public Runtime Runtime { get; }

    /// <summary>
    /// Everything logged so far. Reading it takes responsibility for the exceptions in it, so they aren't
    /// rethrown. Later ones still are.
    /// </summary>
    public List<LogLine> Lines
    {
        get
        {
            unread = null;
            return lines;
        }
    }

    public void Step() => Step(Pace.NextFrame());

    /// <summary>Runs one frame of this length, whatever the pace is.</summary>
    public void Step(float seconds)
    {
        Device.Advance(TimeSpan.FromSeconds(seconds));
        Runtime.RunFrame(seconds);
    }

    /// <summary>Runs frames until this many seconds have passed.</summary>
    public void Run(float seconds)
    {
        for (double end = Runtime.Clock.RealTime + seconds; end - Runtime.Clock.RealTime > Frame / 2;) Step();
    }

    /// <summary>Takes the focus away and pauses the game, as when a player minimises the window.</summary>
    public void Minimize()
    {
        Runtime.Application.SetFocus(false);
        Runtime.Application.SetPaused(true);
    }

    public void Restore()
    {
        Runtime.Application.SetPaused(false);
        Runtime.Application.SetFocus(true);
    }

    /// <summary>Closes the window as a player does. If the game then wants to quit, it's up to the caller to end it.</summary>
    public void CloseWindow() => Runtime.Application.Close();

    /// <summary>Presses and releases a point of the window, all in one frame.</summary>
    public void Tap(Vector2 point, int pointer = InputState.Mouse)
    {
        Runtime.Input.Feed(new PointerEvent(pointer, PointerPhase.Down, point));
        Runtime.Input.Feed(new PointerEvent(pointer, PointerPhase.Up, point));
        Step();
    }

    /// <summary>Taps the middle of an element, or whatever covers it there.</summary>
    public void Tap(Element element) => Tap(element.WindowCenter);

    /// <summary>Resizes the view. The size is in points.</summary>
    public void Resize(int width, int height, float density = 1) => Runtime.Screen.Resize(width, height, density);

    /// <summary>
    /// Returns what the player sees in a window of this size, with one pixel per point. Needs OpenGL and, except on
    /// Linux, a display; throws a <see cref="NoWindowException"/> if one is missing.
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
