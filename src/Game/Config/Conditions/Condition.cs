using System.Globalization;

namespace Velkora.Game.Config;

/// <summary>Compares one property of a record with a fixed value.</summary>
public sealed class Condition<T> : IChecked
{
    /// <summary>The property to compare, as a <see cref="PlayerStatusProp"/>.</summary>
    public int p;

    /// <summary>The operator: a <see cref="StringOp"/> for texts, a <see cref="NumOp"/> for numbers.</summary>
    public int o;

    /// <summary>The text to compare with.</summary>
    public string s = "";

    /// <summary>The number to compare with. For a bool, 0 means false, and any other number means true.</summary>
    public double n;

    public bool CheckCondition(T? record)
    {
        if (record == null) return false;
        if (ConditionalClauseManager.GetPropertyInfo<T>(p) is not { } read)
        {
            Runtime.Current.Log.Warning("Property in condition not found. Check again");
            return false;
        }
        return read(record) switch
        {
            string text => CheckStringVal(text),
            bool flag => CheckBoolVal(flag),
            IConvertible number => CheckNumVal(number.ToDouble(CultureInfo.InvariantCulture)),
            _ => false,
        };
    }

    public bool CheckStringVal(string text)
    {
        if (!Enum.IsDefined((StringOp)o)) return false;
        bool matchesCase = o >= (int)StringOp.MatchCaseExacts;
        var how = (StringOp)(matchesCase ? o - (int)StringOp.MatchCaseExacts : o);
        var (value, operand) = matchesCase ? (text, s) : (text.ToLowerInvariant(), s.ToLowerInvariant());
        bool fits = how switch
        {
            StringOp.Exacts or StringOp.NotExact => value == operand,
            StringOp.Contains or StringOp.NotContains => value.Contains(operand),
            StringOp.StartsWith or StringOp.NotStartsWith => value.StartsWith(operand, StringComparison.Ordinal),
            _ => value.EndsWith(operand, StringComparison.Ordinal),
        };
        return how < StringOp.NotExact ? fits : !fits;
    }

    public bool CheckNumVal(double number) => (NumOp)o switch
    {
        NumOp.Equals => number == n,
        NumOp.GreaterThan => number > n,
        NumOp.LessThan => number < n,
        NumOp.GreaterThanOrEqual => number >= n,
        NumOp.LessThanOrEqual => number <= n,
        _ => false,
    };

    public bool CheckBoolVal(bool flag) => flag == (n != 0);

    public IEnumerable<string> Faults() => ConditionalClauseManager.GetPropertyInfo<PlayerStatus>(p)?.Invoke(PlayerStatus.Instance) switch
    {
        null => [$"p: a player has no {(PlayerStatusProp)p}"],
        string => Enum.IsDefined((StringOp)o) ? [] : [$"o: texts have no comparison {o}"],
        bool => [],
        _ => Enum.IsDefined((NumOp)o) ? [] : [$"o: numbers have no comparison {o}"],
    };
}
