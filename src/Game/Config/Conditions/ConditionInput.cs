namespace Velkora.Game.Config;

public enum ConditionChosen { Country, IAP, Level }

public enum ConditionTypeContain { IsIn }

public enum ConditionTypeCompare { Equal, NotEqual, Less, LessOrEqual, Greater, GreaterOrEqual }

[Flags]
public enum ConditionResultCountry { None = 0, VN = 1, USA = 2, Russia = 4, Brazil = 8, China = 16, Germany = 32, All = 63 }

/// <summary>A condition in the form in which an author selects it. The game itself only evaluates <see cref="Condition{T}"/>.</summary>
public abstract class ConditionInput;

public sealed class ConditionInputCountry : ConditionInput
{
    public ConditionChosen Left;
    public ConditionTypeContain Type;
    public ConditionResultCountry Country;

    public List<ConditionResultCountry> Results =>
        [.. Enum.GetValues<ConditionResultCountry>().Where(each => each != ConditionResultCountry.None && Country.HasFlag(each))];

    public bool CheckIsCountry()
    {
        if (Left != ConditionChosen.Country) return false;
        Type = ConditionTypeContain.IsIn;
        return true;
    }
}

public abstract class ConditionInputNumber<TNumber>(ConditionChosen left) : ConditionInput where TNumber : struct
{
    public ConditionChosen Left = left;
    public ConditionTypeCompare Type;
    public TNumber Right;

    public override string ToString() => Type switch
    {
        ConditionTypeCompare.Equal => $"== {Right}",
        ConditionTypeCompare.NotEqual => $"!= {Right}",
        ConditionTypeCompare.Less => $"< {Right}",
        ConditionTypeCompare.LessOrEqual => $"<= {Right}",
        ConditionTypeCompare.Greater => $"> {Right}",
        ConditionTypeCompare.GreaterOrEqual => $">= {Right}",
        _ => "Format incorrect",
    };
}

public sealed class ConditionInputIAP() : ConditionInputNumber<float>(ConditionChosen.IAP);

public sealed class ConditionInputLevel() : ConditionInputNumber<int>(ConditionChosen.Level);
