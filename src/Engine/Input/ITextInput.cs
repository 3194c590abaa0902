using SkiaSharp;

namespace Velkora.Engine.Input;

/// <summary>What a text field needs from the system, besides the keys.</summary>
public interface ITextInput
{
    string Clipboard { get; set; }

    /// <summary>Whether an on-screen keyboard covers part of the screen.</summary>
    bool IsKeyboardShown { get; }

    /// <summary>
    /// Starts sending typed text to <see cref="InputState"/>. The system shows its suggestions beside the caret, so call
    /// this again whenever the caret moves.
    /// </summary>
    /// <param name="caret">The caret's area, in the window's points.</param>
    void Start(SKRect caret);

    void Stop();
}

/// <summary>Text input for a game that runs without a window.</summary>
public sealed class PlainTextInput : ITextInput
{
    public string Clipboard { get; set; } = "";
    public bool IsKeyboardShown { get; set; }

    /// <summary>The caret's area, or null while no text is expected.</summary>
    public SKRect? Caret { get; private set; }

    public void Start(SKRect caret) => Caret = caret;
    public void Stop() => Caret = null;
}
