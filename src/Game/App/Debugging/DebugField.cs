using System.Globalization;

namespace Velkora.Game.App;

/// <summary>The numbers that a field takes, and how far one press moves it.</summary>
public sealed record DebugRange(decimal Min = 0, decimal Max = 1_000_000, decimal Step = 1);

/// <summary>A value that testers can change. It keeps none itself, so it always shows what its owner has.</summary>
public sealed record DebugField(string Label, DebugNeed? Need, Type Type, Func<object> Get, Action<object> Set, DebugRange Range)
    : DebugEntry(Label, Need)
{
    /// <summary>Empty while its owner is missing.</summary>
    public string Text => IsAvailable ? $"{Get()}" : "";

    /// <summary>Takes what was typed. A number is brought into its range.</summary>
    /// <returns>False when a number was wanted, and this is none.</returns>
    public bool Write(string text)
    {
        if (Type == typeof(string)) Set(text);
        else if (decimal.TryParse(text.Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number))
            SetNumber(number);
        else return false;
        return true;
    }

    /// <summary>One step up (1) or down (-1). The values of an enumeration go round.</summary>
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
