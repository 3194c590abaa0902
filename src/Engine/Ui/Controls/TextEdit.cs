namespace Velkora.Engine.Ui.Controls;

/// <summary>The state of a text being edited, with a caret, a selection and undo.</summary>
public sealed class TextEdit
{
    const int MaxUndoSteps = 100;

    readonly List<(string Text, int Caret, int Anchor)> history = [];
    bool wasTyped;

    public string Text { get; private set; } = "";

    /// <summary>The index in the text at which typed letters are inserted.</summary>
    public int Caret { get; private set; }

    /// <summary>Where the selection was started. It extends from here to the caret.</summary>
    public int Anchor { get; private set; }

    /// <summary>The maximum number of letters, or 0 for no limit.</summary>
    public int MaxLength { get; set; }

    public bool IsMultiline { get; set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selected => Text[Start..End];

    /// <summary>Starts over with this text, with the caret at its end and nothing to undo.</summary>
    public void Reset(string text)
    {
        Text = "";
        Caret = Anchor = 0;
        Replace(text, isTyped: false);
        history.Clear();
        wasTyped = false;
    }

    public void MoveTo(int index, bool selecting = false)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!selecting) Anchor = Caret;
        wasTyped = false;
    }

    public void Select(int start, int end) => (Anchor, Caret, wasTyped) = (start, end, false);

    /// <summary>Replaces the selection with this text, or as much of it as fits <see cref="MaxLength"/>.</summary>
    public void Insert(string text) => Replace(text, isTyped: text.Length == 1);

    /// <summary>Deletes the selection. Without one, deletes everything between the caret and this index.</summary>
    public void Delete(int to)
    {
        var before = (Text, Caret, Anchor);
        if (Caret == Anchor) Anchor = Math.Clamp(to, 0, Text.Length);
        if (Caret == Anchor) return;
        Replace("", isTyped: false);
        history[^1] = before; // without the selection made above
    }

    public void Undo()
    {
        if (history.Count == 0) return;
        (Text, Caret, Anchor) = history[^1];
        history.RemoveAt(history.Count - 1);
        wasTyped = false;
    }

    /// <summary>Returns the next caret position to the right (1) or left (-1): past one letter, or at the start of a word.</summary>
    public int Step(int direction, bool byWord)
    {
        int at = Caret;
        if (!byWord) return direction > 0 ? Letters.Next(Text, at) : Letters.Previous(Text, at);
        if (direction > 0)
        {
            while (at < Text.Length && !char.IsWhiteSpace(Text[at])) at++;
            while (at < Text.Length && char.IsWhiteSpace(Text[at])) at++;
        }
        else
        {
            while (at > 0 && char.IsWhiteSpace(Text[at - 1])) at--;
            while (at > 0 && !char.IsWhiteSpace(Text[at - 1])) at--;
        }
        return at;
    }

    /// <summary>Selects the word at this index.</summary>
    public void SelectWord(int at)
    {
        int start = at, end = at;
        while (start > 0 && !char.IsWhiteSpace(Text[start - 1])) start--;
        while (end < Text.Length && !char.IsWhiteSpace(Text[end])) end++;
        Select(start, end);
    }

    void Replace(string text, bool isTyped)
    {
        string taken = Fitting(Clean(text), Letters.Count(Text) - Letters.Count(Selected));
        if (taken.Length == 0 && Caret == Anchor) return;
        // Consecutive typing is undone word by word, each together with the space before it.
        bool continuesTyping = isTyped && wasTyped && Caret == Anchor && !char.IsWhiteSpace(taken[0]);
        if (!continuesTyping) history.Add((Text, Caret, Anchor));
        if (history.Count > MaxUndoSteps) history.RemoveAt(0);
        int start = Start;
        Text = string.Concat(Text.AsSpan(0, start), taken, Text.AsSpan(End));
        Caret = Anchor = start + taken.Length;
        wasTyped = isTyped;
    }

    string Clean(string text)
    {
        text = text.ReplaceLineEndings(IsMultiline ? "\n" : " ");
        return text.Any(IsUnwanted) ? string.Concat(text.Where(letter => !IsUnwanted(letter))) : text;
    }

    static bool IsUnwanted(char letter) => char.IsControl(letter) && letter != '\n';

    string Fitting(string text, int others)
    {
        if (MaxLength == 0) return text;
        int end = 0;
        for (int room = MaxLength - others; room > 0 && end < text.Length; room--) end = Letters.Next(text, end);
        return text[..end];
    }
}
