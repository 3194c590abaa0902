namespace Velkora.Game.Config;

/// <summary>The prizes of the events. A list has an entry for each stage, or for each rank that is paid, from the first on.</summary>
public sealed class EventDataSet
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
}

public sealed class SeasonPassDataSet
{
    public int keyNumRequire;
    public PrizeData[] freePrizeData = [];
    public PrizeID freeChestId;
    public PrizeData[] goldenPrizeData = [];
    public PrizeID paidChestId;
}

public sealed class BookOfTreasureDataSet
{
    public int bookNumRequire;
    public PrizeData[] prizeData = [];
    public PrizeID chestId;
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
