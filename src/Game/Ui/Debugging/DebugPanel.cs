namespace Velkora.Game.Ui;

/// <summary>
/// The testers' debug panel, toggled with F1. It shows all categories or the entries of one. It isn't a popup, so the game neither
/// covers nor closes it, and it works while the game's time is stopped. The game stays playable above it, to try out changes.
/// </summary>
public sealed class DebugPanel : Component, IUpdate
{
    const float Width = 1020, HeadHeight = 132, MaxListHeight = 1210, StatusHeight = 124;
    const int MaxResultLength = 150;

    readonly Dictionary<DebugCategory, RectTransform> pages = [];
    RectTransform overview = null!;

    /// <summary>The result of the last action on this page.</summary>
    string? result;

    public required SceneObject Sheet { get; init; }
    public required Label Title { get; init; }
    public required Button Back { get; init; }
    public required ScrollView List { get; init; }
    public required Label Status { get; init; }

    public List<DebugCategory> Categories { get; private set; } = [];

    /// <summary>The open category, or null while the overview is shown.</summary>
    public DebugCategory? Shown { get; private set; }

    public static DebugPanel Build()
    {
        var root = new RectTransform();
        new SceneObject("DebugPanel", transform: root).Add(new Canvas { Order = ScreenOrder.Debug, FillsWindow = true });
        var sheet = AddSheet(root);
        var head = sheet.Add(Place.Top(HeadHeight), "Head");
        head.Object.Add(new Sizing { IgnoresLayout = true });
        var back = AddRoundButton(head, ButtonLook.Blue, "previous", Spot.TopLeft, Key.Backspace);
        var close = AddRoundButton(head, ButtonLook.Red, "close", Spot.TopRight, Key.Escape);
        close.Clicked.Add(() => sheet.Object.Active = false);
        return root.Object.Add(new DebugPanel
        {
            Sheet = sheet.Object,
            Title = head.AddLabel("", Lettering.Title, Place.Fill(150, 0, 150, 4)),
            Back = back,
            List = AddList(sheet),
            Status = AddStatusLine(sheet),
        });
    }

    public void Show(DebugCategory? category)
    {
        (Shown, result) = (category, null);
        if (category != null && !pages.ContainsKey(category)) pages[category] = List.Content.AddEntries(category.Entries, this);
        var page = category == null ? overview : pages[category];
        foreach (var each in pages.Values.Append(overview)) each.Object.Active = each == page;
        Title.Text = category?.Name ?? "Debug";
        Back.Object.Active = category != null;
        List.Get<Sizing>()!.Height = Math.Min(MaxListHeight, List.Content.Object.Get<Column>()!.Measure(axis: 1).Preferred);
        List.Position = Vector2.UnitY;
    }

    /// <summary>Runs the action if the entry is available, and shows the result: the last line that was logged, if there is one.</summary>
    public void Run(DebugEntry entry, Action action)
    {
        if (!entry.IsAvailable)
        {
            ShowResult($"{entry.Label} needs {entry.Requirement!.Description}.");
            return;
        }
        result = null;
        Runtime.Log.Written += OnLogged;
        Runtime.Log.Guard(action);
        Runtime.Log.Written -= OnLogged;
        result ??= entry is DebugField field ? $"{field.Label}: {field.Text}" : $"{entry.Label}: done";

        void OnLogged(LogLine line) =>
            ShowResult(line.Level == LogLevel.Exception ? $"{entry.Label} failed: {line.Error!.Message}" : line.Text);
    }

    public void ShowResult(string text)
    {
        string line = text.ReplaceLineEndings(" ").Trim();
        result = line.Length > MaxResultLength ? line[..MaxResultLength] + "…" : line;
    }

    public void Update()
    {
        if (Runtime.Input.WentDown(Key.F1))
        {
            Sheet.Active = !Sheet.Active;
            Show(Shown);
        }
        if (Sheet.Active) Status.Text = result ?? Hint();
    }

    protected override void OnCreate()
    {
        Categories = DebugOptions.Instance.Collect();
        overview = List.Content.AddCategories(Categories, Show);
        Listen(Back.Clicked, () => Show(null));
    }

    string Hint()
    {
        if (Shown == null) return "F1 opens and closes this panel.";
        var unmet = Shown.Entries.Where(entry => !entry.IsAvailable).Select(entry => entry.Requirement!.Description).Distinct();
        string needs = string.Join(", or ", unmet);
        return needs == "" ? "Press Backspace to see all categories." : $"The greyed-out options need {needs}.";
    }

    /// <summary>Adds the panel itself, which sits at the bottom of the screen and grows upwards with its contents.</summary>
    static RectTransform AddSheet(RectTransform root)
    {
        var bottom = Spot.Bottom.ToFraction();
        var sheet = root.AddShape(PanelLook.Violet.Plate, new(bottom, bottom, bottom, new(0, 44), new(Width, 0)));
        sheet.Object.Active = false;
        sheet.TakesTouches = true;
        sheet.Object.Add(new Column { Stretches = true, Spacing = 26, Padding = new(26, HeadHeight, 26, 30) });
        sheet.Object.Add(new SizeFitter { Width = false });
        return sheet.Rect;
    }

    static Button AddRoundButton(RectTransform head, ButtonLook look, string icon, Spot corner, Key shortcut)
    {
        var button = head.AddCustomButton(new Button { Shortcut = shortcut }, look, ButtonSize.Round(92), Place.On(corner, 92, 92, 30, 16));
        button.AddPicture(icon);
        return button;
    }

    static ScrollView AddList(RectTransform sheet)
    {
        var ground = sheet.AddShape(PanelLook.Violet.Sheet);
        ground.Object.Add(new Column { Stretches = true, Padding = new(24, 12, 24, 14) });
        var list = ground.Rect.Add(new ScrollView());
        list.Object.Add(new Sizing());
        list.Content.Object.Add(new Column { Stretches = true, Padding = new(0, 14, 0, 24) });
        return list;
    }

    static Label AddStatusLine(RectTransform sheet)
    {
        var strip = sheet.AddShape(Plates.Track);
        strip.Object.Add(new Sizing { Height = StatusHeight });
        var label = strip.Rect.AddLabel("", Lettering.White(34), Place.Fill(32, 8, 32, 8));
        label.Fit = TextFit.WrapEvenly;
        return label;
    }
}
