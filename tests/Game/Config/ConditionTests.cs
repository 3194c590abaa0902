using Velkora.Protocol;

namespace Velkora.Game.Tests.Config;

public sealed class ConditionTests : IDisposable
{
    const string Yes = """{"p":9,"n":20}""", No = """{"p":9,"n":21}""";

    readonly HeadlessHost host = new();

    public ConditionTests()
    {
        Player.SetLevel(20);
        (Player.PlayerName, Player.IapTotal, Player.HasRename, Player.AccountType) = ("Mara", 4.99f, true, SignInType.QuickPlay);
    }

    static PlayerStatus Player => PlayerStatus.Instance;

    public void Dispose() => host.Dispose();

    /// <summary>Each case lists the comparisons from -1 to 16 that are true.</summary>
    [Theory]
    [InlineData(PlayerStatusProp.PlayerName, "mara", 0, "0 1 2 3 12 13 14 15")]
    [InlineData(PlayerStatusProp.PlayerName, "Ma", 0, "1 2 4 7 9 10 12 15")]
    [InlineData(PlayerStatusProp.PlayerName, "", 0, "1 2 3 4 9 10 11 12")]
    [InlineData(PlayerStatusProp.Country, "de", 0, "4 5 6 7 12 13 14 15")]
    [InlineData(PlayerStatusProp.Level, "", 20, "0 3 4")]
    [InlineData(PlayerStatusProp.Level, "", 19.5, "1 3")]
    [InlineData(PlayerStatusProp.IapTotal, "", 4.99, "2 4")]
    [InlineData(PlayerStatusProp.AccountType, "", 4, "0 3 4")]
    [InlineData(PlayerStatusProp.HasRename, "", 0, "")]
    [InlineData(PlayerStatusProp.Star, "", 0, "")]
    public void A_condition_compares_values_according_to_their_type(PlayerStatusProp what, string text, double number, string holding) =>
        Assert.Equal(holding, string.Join(' ', Enumerable.Range(-1, 18)
            .Where(how => new Condition<PlayerStatus> { p = (int)what, o = how, s = text, n = number }.CheckCondition(Player))));

    [Theory]
    [InlineData("{}", true)]
    [InlineData("""{"t":1}""", false)]
    [InlineData("""{"t":4}""", false)]
    [InlineData("""{"A":{"C":[{"p":33,"n":-1},YES]}}""", true)]
    [InlineData("""{"A":{"C":[YES,NO]}}""", false)]
    [InlineData("""{"t":1,"O":{"C":[NO,YES]},"A":{"C":[NO]}}""", true)]
    [InlineData("""{"A":{"l":1,"C":[NO],"A":[{"C":[NO,YES]},{"C":[YES]}]}}""", true)]
    [InlineData("""{"t":3,"O":{"l":2,"O":[{"C":[NO]},{"l":1,"A":[{"C":[YES]},{"C":[]}]}]}}""", false)]
    public void A_formula_combines_its_conditions_level_by_level(string formula, bool holds) =>
        Assert.Equal(holds, Json.Read<PlayerStatusCondition>(formula.Replace("YES", Yes).Replace("NO", No)).CheckClause(Player));

    /// <summary>Each segment is written as its priority, with a question mark if it doesn't fit the player.</summary>
    [Theory]
    [InlineData("1 5 5 9?", 1)]
    [InlineData("-1 0", 1)]
    [InlineData("-1 3?", -1)]
    public void The_player_is_in_the_first_matching_segment_with_the_highest_priority(string priorities, int chosen)
    {
        List<BaseSegment> segments = [.. priorities.Split(' ').Select(word => new BaseSegment
        {
            conditionPriority = int.Parse(word.TrimEnd('?')),
            conditionSegment = new() { t = word.EndsWith('?') ? ClauseType.OrAnd : ClauseType.AndOr },
        })];
        Assert.Equal(chosen, segments.IndexOf(CheckConditionSegment.GetSegmentAvaiable(segments)!));
    }
}
