namespace Velkora.Game.Ui;

/// <summary>
/// Builds the pages of the debug panel. Except for the on/off switches, they use plain buttons: the game's own would trigger
/// haptics, sounds and analytics, and so interfere with what is being tested.
/// </summary>
static class DebugPages
{
    const float RowHeight = 92, EditorWidth = 470;

    /// <summary>Adds a tile for each category. It is faded while none of the category's entries is available.</summary>
    public static RectTransform AddCategories(this RectTransform parent, List<DebugCategory> categories, Action<DebugCategory> choose)
    {
        var grid = (RectTransform)parent.Add(new Grid { Cell = new(215, 140), Spacing = new(18, 24), Columns = 4 }).Transform;
        foreach (var category in categories)
        {
            var tile = grid.Add(new Button());
            tile.Object.Add<ButtonScaler>();
            tile.Clicked.Add(() => choose(category));
            tile.Rect.AddShape(Plates.Cell, Place.Fill());
            var icon = tile.Rect.AddPicture(category.Icon, 84, Place.On(Spot.Top, 84, 84, y: 10));
            tile.Rect.AddLabel(category.Name, Lettering.Plain(30), Place.Bottom(44, 10, 4, 10));
            tile.UpdateEveryFrame(() => icon.Tint = Color.White.WithAlpha(category.Entries.Exists(entry => entry.IsAvailable) ? 1 : 0.35f));
        }
        return grid;
    }

    /// <summary>Adds a row for each field and for each pair of buttons.</summary>
    public static RectTransform AddEntries(this RectTransform parent, List<DebugEntry> entries, DebugPanel panel)
    {
        var page = (RectTransform)parent.Add(new Column { Stretches = true, Spacing = 28 }).Transform;
        for (int i = 0; i < entries.Count; i++)
        {
            if (entries[i] is DebugField field) page.AddField(field, panel);
            if (entries[i] is not DebugButton left) continue;
            var row = page.AddRow(26, spreads: true);
            row.AddButton(left, panel);
            if (entries.ElementAtOrDefault(i + 1) is not DebugButton right) continue;
            row.AddButton(right, panel);
            i++;
        }
        return page;
    }

    /// <summary>Adds a button. It can be pressed even when it is grey, to find out what it needs.</summary>
    static void AddButton(this RectTransform row, DebugButton entry, DebugPanel panel)
    {
        var button = row.AddCustomButton(new Button(), ButtonLook.Blue, ButtonSize.Small);
        button.AddLabel(entry.Label);
        button.Clicked.Add(() => panel.Run(entry, entry.Press));
        var face = button.Face();
        button.UpdateEveryFrame(() =>
        {
            var look = !entry.IsAvailable ? ButtonLook.Disabled : entry.IsActive?.Invoke() == true ? ButtonLook.Gold : ButtonLook.Blue;
            if (face.Look != look) face.Look = look;
        });
    }

    /// <summary>Adds a field. A text is edited below its label at full width, everything else beside it.</summary>
    static void AddField(this RectTransform page, DebugField field, DebugPanel panel)
    {
        bool isText = field.Type == typeof(string);
        var line = (RectTransform)page.Add<Line>(isText ? new Column { Stretches = true } : new Row { Spacing = 20 }).Transform;
        var name = line.AddLabel(field.Label, Lettering.FactName with { Size = 36 });
        name.Alignment = Spot.Left;
        name.Object.Add(new Sizing { Width = 0, GrowX = 1, Height = isText ? 64 : RowHeight });
        var group = line.Object.Add<CanvasGroup>();
        group.UpdateEveryFrame(() => (group.Alpha, group.TakesTouches) = field.IsAvailable ? (1, true) : (0.45f, false));

        if (isText) line.AddTextInput(field, panel);
        else if (field.Type == typeof(bool)) line.AddFlag(field, panel);
        else line.AddSteps(field, panel);
    }

    static void AddFlag(this RectTransform row, DebugField field, DebugPanel panel)
    {
        var flag = row.AddSwitch();
        flag.Changed.Add(isOn => panel.Run(field, () => field.Set(isOn)));
        flag.UpdateEveryFrame(() => flag.IsChecked = field.IsAvailable && (bool)field.Get());
    }

    static void AddSteps(this RectTransform row, DebugField field, DebugPanel panel)
    {
        var editor = row.AddRow(16);
        editor.Object.Add(new Sizing { Width = EditorWidth, MinWidth = EditorWidth, GrowX = 0 });
        AddStep(field.Type.IsEnum ? "previous" : "minus", -1);
        if (field.Type.IsEnum) editor.AddChoice(field);
        else editor.AddTextInput(field, panel).IsCentered = true;
        AddStep(field.Type.IsEnum ? "next" : "plus", 1);

        void AddStep(string icon, int direction)
        {
            var button = editor.AddCustomButton(new Button(), ButtonLook.Violet, ButtonSize.Round(80));
            button.AddPicture(icon);
            button.Clicked.Add(() => panel.Run(field, () => field.Step(direction)));
        }
    }

    static void AddChoice(this RectTransform editor, DebugField field)
    {
        var plate = editor.AddShape(Plates.Fact);
        plate.Object.Add(new Sizing { GrowX = 1, Height = 84 });
        var label = plate.Rect.AddLabel("", Lettering.Plain(36), Place.Fill(14, 0, 14, 0));
        label.UpdateEveryFrame(() => label.Text = field.Text);
    }

    /// <summary>Adds a text field whose value is applied on Enter or when it loses focus.</summary>
    static TextField AddTextInput(this RectTransform editor, DebugField field, DebugPanel panel)
    {
        var input = editor.AddField(height: 80, size: 36);
        input.Transform.Parent!.Object.Get<Sizing>()!.GrowX = 1;
        string shown = "";
        input.Submitted.Add(_ => input.Runtime.Pointers.Select(null));
        input.FocusChanged.Add(hasFocus =>
        {
            if (!hasFocus && input.Text != shown) panel.Run(field, Write);
        });
        input.UpdateEveryFrame(() =>
        {
            if (!input.HasFocus) input.Text = shown = field.Text;
        });
        return input;

        void Write()
        {
            if (!field.TrySetText(input.Text)) panel.ShowResult($"{field.Label} must be a number.");
        }
    }

    /// <summary>Runs an update in every frame, because the game changes these values without raising events.</summary>
    static void UpdateEveryFrame(this Component shown, Action update) => shown.Object.Add(new FrameUpdater(update));

    sealed class FrameUpdater(Action update) : Component, ILateUpdate
    {
        public void LateUpdate() => update();
    }
}
