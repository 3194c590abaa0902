using SkiaSharp;

namespace Velkora.Engine.Ui.Controls;

/// <summary>
/// A text input for any script, with one line or several. Text that is too long scrolls with the caret. It only paints the
/// text, not the frame around it.
/// </summary>
public sealed class TextField : TouchArea, ITyping, ISelect, IDrag, IUpdate, IResized
{
    /// <summary>In seconds: how long the caret shows or hides, and within which time a second press selects the word.</summary>
    const float Blink = 0.5f, DoublePress = 0.4f;

    readonly TextEdit edit = new();
    readonly TextBlock block = new(), hint = new() { Fit = TextFit.Shrink };
    Vector2 scrolled;
    double lastAct, lastPress = double.NegativeInfinity;
    bool showsCaret;
    Pointer? activePointer;

    public required TextStyle Style { get => block.Style; set { block.Style = value; Show(); } }

    /// <summary>Leaves room for a caret right at the border.</summary>
    public override Edges Overflow => new(CaretWidth, 0);

    /// <summary>The placeholder that shows while the field is empty.</summary>
    public string Hint { get => hint.Text; set { hint.Text = value; Repaint(); } }
    public TextStyle HintStyle { get => hint.Style; set { hint.Style = value; Repaint(); } }

    public bool IsHintLegible
    {
        get
        {
            (hint.Width, hint.Height) = (Rect.Size.X, Rect.Size.Y);
            return hint.IsLegible;
        }
    }

    public Color CaretColor { get; set; } = Color.Black;
    public float CaretWidth { get; set; } = 5;
    public Color SelectionColor { get; set; } = new(0.2f, 0.6f, 1, 0.35f);

    /// <summary>The maximum number of letters, or 0 for no limit.</summary>
    public int MaxLength { get => edit.MaxLength; set => edit.MaxLength = value; }

    public bool IsMultiline
    {
        get => edit.IsMultiline;
        set => (edit.IsMultiline, block.Fit) = (value, value ? TextFit.Wrap : TextFit.Line);
    }

    /// <summary>Whether a single line is centred horizontally, as long as it fits.</summary>
    public bool IsCentered { get; set { field = value; Repaint(); } }

    /// <summary>Filters typed and pasted characters. If null, all are accepted.</summary>
    public Func<char, bool>? Accepts { get; set; }

    public string Text
    {
        get => edit.Text;
        set
        {
            if (edit.Text == value) return;
            edit.Reset(value);
            Show();
            Changed.Invoke(edit.Text);
        }
    }

    public bool HasFocus { get; private set; }

    /// <summary>
    /// The field that Tab moves to. Enter does the same if <see cref="Submitted"/> has no listeners. With Shift, both move back,
    /// so the fields of a form must link to each other in a ring.
    /// </summary>
    public TextField? Next { get; set; }

    /// <summary>Raised when the player or code has changed the text.</summary>
    public Event<string> Changed { get; } = new();

    /// <summary>
    /// Raised when Enter is pressed, or Ctrl+Enter if the field has several lines. Without listeners, the key moves to
    /// <see cref="Next"/> or, if that is null, presses the button that has it as its shortcut.
    /// </summary>
    public Event<string> Submitted { get; } = new();

    /// <summary>Raised with true when the field gets the focus, and with false when it loses it.</summary>
    public Event<bool> FocusChanged { get; } = new();

    public void Focus()
    {
        Runtime.Pointers.Select(Object);
        Show();
    }

    public void SelectAll() => Act(() => edit.Select(0, edit.Text.Length));

    public void OnSelect() => SetFocus(true);
    public void OnDeselect() => SetFocus(false);

    public void OnText(string text)
    {
        if (Accepts != null) text = string.Concat(text.Where(Accepts));
        if (text.Length > 0) Act(() => edit.Insert(text));
    }

    public bool OnKey(KeyEvent key)
    {
        if (key.WithControl && OnCommand(key.Key)) return true;
        switch (key.Key)
        {
            case Key.Left or Key.Right:
                Act(() => edit.MoveTo(HorizontalTarget(key), key.WithShift));
                return true;
            case Key.Up or Key.Down or Key.Home or Key.End:
                Act(() => edit.MoveTo(LineTarget(key), key.WithShift));
                return true;
            case Key.Backspace:
                Act(() => edit.Delete(edit.Step(-1, key.WithControl)));
                return true;
            case Key.Delete:
                Act(() => edit.Delete(edit.Step(1, key.WithControl)));
                return true;
            case Key.Enter when IsMultiline && !key.WithControl:
                OnText("\n");
                return true;
            case Key.Enter when Submitted.HasListeners:
                if (!key.IsRepeat) Submitted.Invoke(Text);
                return true;
            case Key.Tab or Key.Enter when Next is { } next:
                while (key.WithShift && next.Next != this) next = next.Next!;
                next.Focus();
                next.SelectAll();
                return true;
            case Key.Escape:
                Runtime.Pointers.Select(null);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Moves the caret to the press. A second press right after it selects the word.</summary>
    public bool OnPress(Pointer pointer)
    {
        if (activePointer != null) return false;
        activePointer = pointer;
        double now = Runtime.Clock.RealTime;
        int at = IndexAt(pointer);
        if (now - lastPress < DoublePress && at >= edit.Start && at <= edit.End) Act(() => edit.SelectWord(at));
        else Act(() => edit.MoveTo(at));
        lastPress = now;
        return false;
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer == activePointer) Act(() => edit.MoveTo(IndexAt(pointer), selecting: true));
    }

    public void OnRelease(Pointer pointer)
    {
        if (pointer == activePointer) activePointer = null;
    }

    public void OnResized() => Show();

    public void Update()
    {
        bool shows = HasFocus && (Runtime.Clock.RealTime - lastAct) % (2 * Blink) < Blink;
        if (shows == showsCaret) return;
        showsCaret = shows;
        Repaint();
    }

    protected override void OnEnable() => Show();

    protected override void OnDisable()
    {
        activePointer = null;
        SetFocus(false);
    }

    public override bool IsPainted => true;

    protected internal override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.ClipRect(new(-CaretWidth, 0, size.X + CaretWidth, size.Y));
        if (edit.Text.Length == 0) PaintHint(canvas, size);
        var corner = Corner(size);
        if (HasFocus && edit.Start != edit.End) PaintSelection(canvas, corner);
        bool isCutOff = !HasFocus && !IsMultiline && block.Size.X > size.X;
        if (isCutOff) canvas.SaveLayer();
        block.Paint(canvas, corner, Tint.A);
        if (isCutOff) FadeEnd(canvas, size);
        if (showsCaret) PaintCaret(canvas, corner + block.CaretAt(edit.Caret));
    }

    void PaintHint(SKCanvas canvas, Vector2 size)
    {
        (hint.Width, hint.Height, hint.Language) = (size.X, size.Y, Runtime.Canvases.Language);
        hint.Paint(canvas, new(0, IsMultiline ? 0 : (size.Y - hint.Size.Y) / 2), Tint.A);
    }

    void PaintSelection(SKCanvas canvas, Vector2 corner)
    {
        using var paint = new SKPaint { ColorF = SelectionColor.ToSkia() };
        foreach (var line in block.Lines)
        {
            if (edit.End < line.Start || edit.Start > line.End) continue;
            float from = edit.Start <= line.Start ? line.Left : block.CaretAt(edit.Start).X;
            float to = edit.End >= line.End ? line.Left + line.Width : block.CaretAt(edit.End).X;
            canvas.DrawRect(corner.X + from, corner.Y + line.Top, to - from, block.LineHeight, paint);
        }
    }

    void PaintCaret(SKCanvas canvas, Vector2 position)
    {
        using var paint = new SKPaint { ColorF = CaretColor.ToSkia(), IsAntialias = true };
        float round = CaretWidth / 2;
        canvas.DrawRoundRect(position.X - round, position.Y, CaretWidth, block.LineHeight, round, round, paint);
    }

    /// <summary>Fades out the right end of everything painted since the last layer was opened, and closes that layer.</summary>
    static void FadeEnd(SKCanvas canvas, Vector2 size)
    {
        const float Length = 80;
        SKColor[] colors = [SKColors.Black, SKColors.Transparent];
        using var shader = SKShader.CreateLinearGradient(new(size.X - Length, 0), new(size.X, 0), colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
        canvas.Restore();
    }

    bool OnCommand(Key key)
    {
        var system = Runtime.TextInput;
        switch (key)
        {
            case Key.A: SelectAll(); return true;
            case Key.Z: Act(edit.Undo); return true;
            case Key.V: OnText(system.Clipboard); return true;
            case Key.C or Key.X:
                if (edit.Selected.Length == 0) return true;
                system.Clipboard = edit.Selected;
                if (key == Key.X) Act(() => edit.Delete(edit.Caret));
                return true;
            default: return false;
        }
    }

    /// <summary>Runs an action on the text or caret, then shows the result.</summary>
    void Act(Action action)
    {
        string before = edit.Text;
        action();
        (lastAct, showsCaret) = (Runtime.Clock.RealTime, HasFocus);
        Show();
        if (edit.Text != before) Changed.Invoke(edit.Text);
    }

    void SetFocus(bool focus)
    {
        if (HasFocus == focus) return;
        HasFocus = focus;
        lastAct = Runtime.Clock.RealTime;
        if (!focus) Runtime.TextInput.Stop();
        Show(followsCaret: false); // a press must hit the letter that the player saw
        FocusChanged.Invoke(focus);
    }

    /// <summary>Returns where the left or right arrow key moves the caret. If there is a selection, that is its end on that side.</summary>
    int HorizontalTarget(KeyEvent key)
    {
        bool forwards = key.Key == Key.Right;
        if (edit.Caret == edit.Anchor || key.WithShift) return edit.Step(forwards ? 1 : -1, key.WithControl);
        return forwards ? edit.End : edit.Start;
    }

    int LineTarget(KeyEvent key)
    {
        if (!IsMultiline || key.WithControl) return key.Key is Key.Home or Key.Up ? 0 : edit.Text.Length;
        var caret = block.CaretAt(edit.Caret);
        var line = block.CaretRangeAt(caret.Y + block.LineHeight / 2);
        if (key.Key == Key.Home) return line.First;
        if (key.Key == Key.End) return line.Last;
        float y = caret.Y + (key.Key == Key.Up ? -0.5f : 1.5f) * block.LineHeight;
        return y < 0 ? 0 : y > block.Size.Y ? edit.Text.Length : block.IndexAt(new(caret.X, y));
    }

    int IndexAt(Pointer pointer) => block.IndexAt(FromWindow(pointer.Position) - Corner(Rect.Size));

    /// <summary>Returns the text's upper left corner, including scrolling. A single line is centred vertically.</summary>
    Vector2 Corner(Vector2 size)
    {
        var middle = (size - block.Size) / 2;
        return (IsMultiline ? Vector2.Zero : new(IsCentered ? Math.Max(0, middle.X) : 0, middle.Y)) - scrolled;
    }

    /// <summary>Lays out the text, scrolls the caret into view, and tells the system where it is.</summary>
    /// <remarks>Without focus, it shows the start of the text.</remarks>
    void Show(bool followsCaret = true)
    {
        if (Object == null) return;
        block.Text = edit.Text;
        block.Width = IsMultiline ? Rect.Size.X : float.PositiveInfinity;
        Vector2 caret = block.CaretAt(edit.Caret), low = caret + new Vector2(0, block.LineHeight) - Rect.Size;
        if (!HasFocus) scrolled = Vector2.Zero;
        else if (followsCaret) scrolled = Vector2.Min(Vector2.Max(scrolled, low), caret);
        scrolled = Vector2.Clamp(scrolled, Vector2.Zero, Vector2.Max(Vector2.Zero, block.Size - Rect.Size));
        Repaint();
        if (!HasFocus) return;
        var at = Corner(Rect.Size) + caret;
        Runtime.TextInput.Start(ToWindow(new(at.X, at.Y, at.X + CaretWidth, at.Y + block.LineHeight)));
    }
}
