namespace Velkora.Game.Ui;

/// <summary>A value between two buttons, which turn grey at its ends.</summary>
public sealed class Stepper : Component
{
    public required Button Less { get; init; }
    public required Button More { get; init; }
    public required Label Text { get; init; }
    public required int Least { get; init; }
    public required int Most { get; init; }
    public int Step { get; init; } = 1;

    /// <summary>What stands for a value: a key, or the words themselves.</summary>
    public Func<int, string> Words { get; init; } = value => $"{value:N0}";

    /// <summary>The player has changed it.</summary>
    public Event<int> Changed { get; } = new();

    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, Least, Most);
            (Less.IsInteractable, More.IsInteractable) = (field > Least, field < Most);
            Text.Write(Words(field));
        }
    }

    protected override void OnCreate()
    {
        Listen(Less.Clicked, () => Change(-Step));
        Listen(More.Clicked, () => Change(Step));
    }

    void Change(int by)
    {
        Value += by;
        Changed.Invoke(Value);
    }
}

public static class Steppers
{
    /// <summary>A number between minus and plus.</summary>
    public static Stepper AddStepper(this RectTransform parent, int least, int most, int step = 1, Place? place = null) =>
        parent.AddStepper(("minus", "plus"), least, most, step, value => $"{value:N0}", place);

    /// <summary>One of several texts between two arrows. The value is its position among the keys.</summary>
    public static Stepper AddStepper(this RectTransform parent, string[] keys, Place? place = null) =>
        parent.AddStepper(("previous", "next"), 0, keys.Length - 1, 1, index => keys[index], place);

    static Stepper AddStepper(
        this RectTransform parent, (string Less, string More) icons, int least, int most, int step, Func<int, string> words, Place? place)
    {
        var row = parent.AddRow(20, place: place);
        var less = row.AddButton(ButtonLook.Violet, icon: icons.Less, size: ButtonSize.Round(104));
        var field = row.AddShape(Plates.Field);
        field.Object.Add(new Sizing { Width = 320, Height = 104, GrowX = 1 });
        return row.Object.Add(new Stepper
        {
            Less = less,
            More = row.AddButton(ButtonLook.Violet, icon: icons.More, size: ButtonSize.Round(104)),
            Text = field.Rect.AddText("", Lettering.Plain(44), Place.Fill(20, 0, 20, 0)),
            Least = least,
            Most = most,
            Step = step,
            Words = words,
            Value = least,
        });
    }
}
