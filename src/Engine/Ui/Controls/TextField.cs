using SkiaSharp;

namespace Velkora.Engine.Ui.Controls;

/// <summary>
/// Takes typed text of any script, in one line or many. What is too long scrolls with the caret. It paints only the text:
/// the frame around it is up to the builder.
/// </summary>
public sealed class TextField : TouchArea, ITyping, ISelect, IDrag, IUpdate, IResized
{
    const float Blink = 0.5f, DoublePress = 0.4f;

    readonly TextEdit edit = new();
    readonly TextBlock block = new(), hint = new() { Fit = TextFit.Shrink };
    Vector2 scrolled;
    double lastAct, lastPress = double.NegativeInfinity;
    bool showsCaret;
    Pointer? activePointer;

    public required TextStyle Style { get => block.Style; set { block.Style = value; Show(); } }

    /// <summary>The caret may stand right on the border.</summary>
    public override Edges Overflow => new(CaretWidth, 0);

    /// <summary>Stands there as long as nothing was typed.</summary>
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

    /// <summary>The most letters that it takes; 0: any number.</summary>
    public int MaxLength { get => edit.MaxLength; set => edit.MaxLength = value; }

    public bool HasManyLines
    {
        get => edit.HasManyLines;
        set => (edit.HasManyLines, block.Fit) = (value, value ? TextFit.Wrap : TextFit.Line);
    }

    /// <summary>One line that is short enough stands in the middle of the width.</summary>
    public bool IsCentered { get; set { field = value; Repaint(); } }

    /// <summary>Says which of the typed letters are taken; all, when nobody does.</summary>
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
    /// Where Tab leads, and Enter when nobody listens to that; Shift leads back. The fields of a form lead round in a ring.
    /// </summary>
    public TextField? Next { get; set; }

    /// <summary>The player or the code changed the text.</summary>
    public Event<string> Changed { get; } = new();

    /// <summary>Enter was pressed. When nobody listens, the key means what it does elsewhere.</summary>
    public Event<string> Submitted { get; } = new();

    /// <summary>The player began (true) or stopped writing.</summary>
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
            case Key.Enter when HasManyLines && !key.WithControl:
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

    /// <summary>The press moves the caret, a second one right after it selects the word.</summary>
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
        bool isCutOff = !HasFocus && !HasManyLines && block.Size.X > size.X;
        if (isCutOff) canvas.SaveLayer();
        block.Paint(canvas, corner, Tint.A);
        if (isCutOff) FadeEnd(canvas, size);
        if (showsCaret) PaintCaret(canvas, corner + block.CaretAt(edit.Caret));
    }

    void PaintHint(SKCanvas canvas, Vector2 size)
    {
        (hint.Width, hint.Height, hint.Language) = (size.X, size.Y, Runtime.Canvases.Language);
        hint.Paint(canvas, new(0, HasManyLines ? 0 : (size.Y - hint.Size.Y) / 2), Tint.A);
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

    void PaintCaret(SKCanvas canvas, Vector2 place)
    {
        using var paint = new SKPaint { ColorF = CaretColor.ToSkia(), IsAntialias = true };
        float round = CaretWidth / 2;
        canvas.DrawRoundRect(place.X - round, place.Y, CaretWidth, block.LineHeight, round, round, paint);
    }

    /// <summary>Lets what was painted since the layer began fade out at the end of the field.</summary>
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

    /// <summary>Does something to the text or its caret, then shows what came of it.</summary>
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
        Show(followsCaret: false); // a press is meant for the letter that it saw
        FocusChanged.Invoke(focus);
    }

    /// <summary>Who leaves a selection comes out on the side to which they go.</summary>
    int HorizontalTarget(KeyEvent key)
    {
        bool forwards = key.Key == Key.Right;
        if (edit.Caret == edit.Anchor || key.WithShift) return edit.Step(forwards ? 1 : -1, key.WithControl);
        return forwards ? edit.End : edit.Start;
    }

    int LineTarget(KeyEvent key)
    {
        if (!HasManyLines || key.WithControl) return key.Key is Key.Home or Key.Up ? 0 : edit.Text.Length;
        var caret = block.CaretAt(edit.Caret);
        var line = block.EndsAt(caret.Y + block.LineHeight / 2);
        if (key.Key == Key.Home) return line.First;
        if (key.Key == Key.End) return line.Last;
        float y = caret.Y + (key.Key == Key.Up ? -0.5f : 1.5f) * block.LineHeight;
        return y < 0 ? 0 : y > block.Size.Y ? edit.Text.Length : block.IndexAt(new(caret.X, y));
    }

    int IndexAt(Pointer pointer) => block.IndexAt(FromWindow(pointer.Position) - Corner(Rect.Size));

    /// <summary>Where the text begins: in the middle of the height when it has one line, and moved on as far as it is scrolled.</summary>
    Vector2 Corner(Vector2 size)
    {
        var middle = (size - block.Size) / 2;
        return (HasManyLines ? Vector2.Zero : new(IsCentered ? Math.Max(0, middle.X) : 0, middle.Y)) - scrolled;
    }

    /// <summary>Lays the text out, scrolls until the caret is in view, and tells the system where that is.</summary>
    /// <remarks>Without the focus it shows how the text begins.</remarks>
    void Show(bool followsCaret = true)
    {
        if (Object == null) return;
        block.Text = edit.Text;
        block.Width = HasManyLines ? Rect.Size.X : float.PositiveInfinity;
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
