namespace Velkora.Game.Events;

/// <summary>How quickly players drop out of a survival battle.</summary>
public sealed class SurvivalBattleConfig : IChecked
{
    /// <summary>How far a drop can be above or below its configured rate, in percentage points.</summary>
    public const int dropPercentRange = 2;

    /// <summary>The index of the drop rates for a player who has never finished a battle.</summary>
    public const int FirstBattleDropRateIdx = 3;

    const int RemainWithoutProfile = 30;

    public List<SurvialBattleDropRate> dropRates = [];

    public static SurvivalBattleConfig Instance => ResourceManager.Get<SurvivalBattleConfig>();

    public int RandomDropRateIdx => ListUtil.GetRandom([.. Enumerable.Range(0, dropRates.Count)], dropRates.ConvertAll(Weight));

    /// <summary>Returns the percentage of opponents who survive a stage.</summary>
    public int GetRemainPercent(int dropRateIdx, int step) =>
        dropRates.ElementAtOrDefault(dropRateIdx) is { dropPercent: var drops } && step >= 0 && step < drops.Count
            ? 100 - drops[step] + Runtime.Current.Random.Range(-dropPercentRange, dropPercentRange)
            : RemainWithoutProfile;

    public IEnumerable<string> Faults()
    {
        if (dropRates.Count <= FirstBattleDropRateIdx)
            yield return $"dropRates: a player's first battle needs profile {FirstBattleDropRateIdx}";
    }

    static int Weight(SurvialBattleDropRate profile) => profile.randomRate;
}

public sealed class SurvialBattleDropRate : IChecked
{
    const int Spread = SurvivalBattleConfig.dropPercentRange;

    /// <summary>The profile's weight in the random draw.</summary>
    public int randomRate;

    /// <summary>The percentage of opponents who fall at each stage.</summary>
    public List<int> dropPercent = [];

    /// <summary>The most and the fewest opponents that can be left after each stage.</summary>
    public List<int> maxPlayer => OpponentsLeft(Spread);
    public List<int> minPlayer => OpponentsLeft(-Spread);

    public IEnumerable<string> Faults()
    {
        if (randomRate < 0) yield return "randomRate: it is below 0";
        if (dropPercent.Count != SurvivalBattleStatus.LevelCount) yield return "dropPercent: each of the seven stages needs one";
        if (dropPercent.Exists(drop => drop is < Spread or > 100 - Spread)) yield return "dropPercent: each must lie between 2 and 98";
        else if (minPlayer is [.., 0]) yield return "dropPercent: there could be nobody left to share the prize with";
    }

    List<int> OpponentsLeft(int luck)
    {
        int left = SurvivalBattleStatus.MaxPlayer - 1;
        return dropPercent.ConvertAll(drop => left = left * (100 - drop + luck) / 100);
    }
}
