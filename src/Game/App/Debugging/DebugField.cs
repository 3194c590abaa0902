using System.Globalization;

namespace Velkora.Game.App;

/// <summary>The limits of a numeric field, and how much one press changes it.</summary>
public sealed record DebugRange(decimal Min = 0, decimal Max = 1_000_000, decimal Step = 1);

/// <summary>A value that testers can change. It reads the owner's value each time, so it is never out of date.</summary>
public sealed record DebugField(
    string Label, DebugRequirement? Requirement, Type Type, Func<object> Get, Action<object> Set, DebugRange Range)
    : DebugEntry(Label, Requirement)
{
    /// <summary>The current value, or an empty string while the entry isn't available.</summary>
    public string Text => IsAvailable ? $"{Get()}" : "";

    /// <summary>Sets the value from typed text. Numbers are clamped to the range.</summary>
    /// <returns>False if the field needs a number and the text isn't one.</returns>
    public bool TrySetText(string text)
    {
        if (Type == typeof(string)) Set(text);
        else if (decimal.TryParse(text.Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number))
            SetNumber(number);
        else return false;
        return true;
    }

    /// <summary>Moves the value one step up (1) or down (-1). Enum values wrap around.</summary>
    public void Step(int direction)
    {
        if (!Type.IsEnum)
        {
            SetNumber(Convert.ToDecimal(Get()) + direction * Range.Step);
            return;
        }
        var values = Enum.GetValues(Type).Cast<object>().Where(value => (int)value <= Range.Max).ToList();
        int next = values.IndexOf(Get()) + direction;
        Set(next < 0 ? values[^1] : values[next % values.Count]);
    }

    void SetNumber(decimal number) => Set(Convert.ChangeType(Math.Clamp(number, Range.Min, Range.Max), Type));
}
