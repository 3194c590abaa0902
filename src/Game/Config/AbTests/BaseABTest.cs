using System.Globalization;
using System.Text.Json.Serialization;

namespace Velkora.Game.Config;

/// <summary>An A/B test: two variants with different values, for players whose first day falls within a certain period.</summary>
public sealed class BaseABTest : IChecked, IJsonOnDeserialized
{
    static readonly string[] dateForms = ["d/M/yyyy", "dd/MM/yyyy", "d/MM/yyyy", "dd/M/yyyy"];

    public int id = Runtime.Current.Get<Counter>().ABTEST_NUMBER++;
    public string _startTimeStr = "", _endTimeStr = "";
    public string? _endTimeAbTestStr;
    public PlayerStatusCondition conditionalClause = new();
    public GroupUserConfig groupA = new(), groupB = new();

    /// <summary>The variant that the player was last found to be in.</summary>
    public GroupUserConfig myGroup = new();

    /// <summary>The start of the period. Players can join if their first day is this one or later.</summary>
    public DateTime startTime { get => Read(_startTimeStr); set => _startTimeStr = Write(value); }

    /// <summary>The end of the period. Players can join if their first day is this one or earlier.</summary>
    public DateTime endTime { get => Read(_endTimeStr); set => _endTimeStr = Write(value); }

    /// <summary>The test is over for everyone once this day has begun.</summary>
    public DateTime endTimeAbTest { get => Read(_endTimeAbTestStr); set => _endTimeAbTestStr = Write(value); }

    /// <summary>Whether the test is over, by the device's own clock.</summary>
    public bool IsOver => endTimeAbTest < Runtime.Current.Device.UtcNow + Runtime.Current.Device.UtcOffset;

    public bool IsGroupA(BaseUser user) => groupA.Admits(user);
    public bool IsGroupB(BaseUser user) => groupB.Admits(user);

    /// <summary>Determines the player's variant. Players who belong to both get B.</summary>
    public void InitMyGroup(BaseUser user)
    {
        if (IsGroupA(user)) myGroup = groupA;
        if (IsGroupB(user)) myGroup = groupB;
    }

    /// <summary>Returns whether the player can join now. Also determines their variant.</summary>
    public bool CheckCondition(BaseUser user)
    {
        if (!IsGroupA(user) && !IsGroupB(user)) return false;
        InitMyGroup(user);
        var firstDay = Read(DateTimeUtils.IntToString(PlayerStatus.Instance.FirstSignInTime));
        return firstDay >= startTime && firstDay <= endTime && !IsOver && conditionalClause.CheckClause(PlayerStatus.Instance);
    }

    public BaseABTest Clone() => new()
    {
        id = id,
        startTime = startTime,
        endTime = endTime,
        endTimeAbTest = endTimeAbTest,
        conditionalClause = conditionalClause,
        groupA = groupA.Clone(),
        groupB = groupB.Clone(),
        myGroup = myGroup.Clone(),
    };

    public override string ToString() => Json.Write(this);

    /// <summary>Clears the first text that isn't a date, and returns whether there was one.</summary>
    public bool ClearBadDate()
    {
        if (!IsDate(_startTimeStr)) _startTimeStr = "";
        else if (!IsDate(_endTimeStr)) _endTimeStr = "";
        else if (!IsDate(_endTimeAbTestStr)) _endTimeAbTestStr = "";
        else return false;
        return true;
    }

    public IEnumerable<string> Faults()
    {
        (string Field, string? Text)[] dates =
            [(nameof(_startTimeStr), _startTimeStr), (nameof(_endTimeStr), _endTimeStr), (nameof(_endTimeAbTestStr), _endTimeAbTestStr)];
        foreach (var (name, text) in dates)
            if (!IsDate(text)) yield return $"{name}: \"{text}\" isn't a date such as 31/12/2026";
        if (IsDate(_startTimeStr) && IsDate(_endTimeStr) && endTime < startTime)
            yield return $"{nameof(_endTimeStr)}: it is before the start, so nobody can join";
    }

    /// <summary>A test without an end date of its own ends when it stops accepting players.</summary>
    void IJsonOnDeserialized.OnDeserialized() => _endTimeAbTestStr ??= _endTimeStr;

    static bool IsDate(string? text) => DateTime.TryParseExact(text, dateForms, CultureInfo.InvariantCulture, DateTimeStyles.None, out _);
    static DateTime Read(string? text) => DateTime.ParseExact(text ?? "", dateForms, CultureInfo.InvariantCulture);
    static string Write(DateTime day) => day.ToString("dd/MM/yyyy", CultureInfo.InvariantCulture);

    sealed class Counter { public int ABTEST_NUMBER; }
}
