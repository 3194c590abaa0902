namespace Velkora.Game.Config;

/// <summary>
/// The prizes of the events. Each list contains one entry per stage, or per rank that wins a prize, starting with the first.
/// </summary>
public sealed class EventDataSet : IChecked
{
    public List<SeasonPassDataSet> seasonPassData = [];
    public List<BookOfTreasureDataSet> bookOfTreasureData = [], flyerHunterData = [];
    public List<EnergyWarDataSet> energyWarData = [];
    public List<RankDataSet> mechanicCupData = [], carRaceData = [], carRaceData_1 = [], carRaceData_2 = [], carRaceData_3 = [];
    public List<RankDataSet> teamArenaData = [];
    public List<MilestoneDataSet> teamQuestData = [];
    public List<RankDataSet> myTeamData = [];
    public List<DroneRiseDataSet> droneRiseData = [];
    public List<RankDataSet> worldLeagueData = [], weeklyPrizeConfigs = [];

    public IEnumerable<string> Faults()
    {
        if (seasonPassData.Count == 0) yield return "seasonPassData: there is no stage";
        if (bookOfTreasureData.Count == 0) yield return "bookOfTreasureData: there is no stage";
    }
}

public sealed class SeasonPassDataSet : IChecked
{
    public int keyNumRequire;
    public PrizeData[] freePrizeData = [];
    public PrizeID freeChestId;
    public PrizeData[] goldenPrizeData = [];
    public PrizeID paidChestId;

    public IEnumerable<string> Faults()
    {
        if (keyNumRequire < 1) yield return "keyNumRequire: a stage takes at least one key";
        foreach (string fault in PrizeRules.Faults(nameof(freePrizeData), freePrizeData)) yield return fault;
        foreach (string fault in PrizeRules.Faults(nameof(goldenPrizeData), goldenPrizeData)) yield return fault;
    }
}

public sealed class BookOfTreasureDataSet : IChecked
{
    public int bookNumRequire;
    public PrizeData[] prizeData = [];
    public PrizeID chestId;

    public IEnumerable<string> Faults()
    {
        if (bookNumRequire < 1) yield return "bookNumRequire: a stage takes at least one book";
        foreach (string fault in PrizeRules.Faults(nameof(prizeData), prizeData)) yield return fault;
    }
}

public class RankDataSet
{
    public PrizeData[] prizeData = [];
    public PrizeID chestId;
}

public sealed class EnergyWarDataSet
{
    public PrizeData[] prizeData = [];
    public PrizeID chestId;
}

public sealed class DroneRiseDataSet : RankDataSet
{
    public int milestone;
}

public sealed class MilestoneDataSet : RankDataSet
{
    public int milestone;
}
