using SkiaSharp;

namespace Velkora.Engine.Input;

/// <summary>What a text field needs of the system besides the keys.</summary>
public interface ITextInput
{
    /// <summary>The text that other programs share with this one.</summary>
    string Clipboard { get; set; }

    /// <summary>A keyboard covers a part of the screen.</summary>
    bool IsKeyboardShown { get; }

    /// <summary>
    /// Typed text arrives in <see cref="InputState"/> from now on. The system shows its choice of characters beside
    /// the caret: call again when that moves.
    /// </summary>
    /// <param name="caret">In the window's points.</param>
    void Start(SKRect caret);

    void Stop();
}

/// <summary>Text input without a system behind it.</summary>
public sealed class PlainTextInput : ITextInput
{
    public string Clipboard { get; set; } = "";
    public bool IsKeyboardShown { get; set; }

    /// <summary>Where the caret is while text is awaited.</summary>
    public SKRect? Caret { get; private set; }

    public void Start(SKRect caret) => Caret = caret;
    public void Stop() => Caret = null;
}
