namespace Velkora.Game.Config;

/// <summary>Provides the prize tables of the events. If a table is missing from the file, it is empty.</summary>
public sealed class DataSetter
{
    public const string File = "DataSet";
    const string DATA_KEY = "EventRewards";

    public EventDataSet dataSet = new();

    /// <summary>All tables as a single text.</summary>
    [NotStored] public string remoteJson = "";

    public static DataSetter Instance => ResourceManager.Get<DataSetter>(File);

    public List<SeasonPassDataSet> SeasonPassData { get => NoneNullList(dataSet.seasonPassData); set => dataSet.seasonPassData = value; }
    public List<BookOfTreasureDataSet> BookOfTreasureData
    { get => NoneNullList(dataSet.bookOfTreasureData); set => dataSet.bookOfTreasureData = value; }
    public List<BookOfTreasureDataSet> FlyerHunterData
    { get => NoneNullList(dataSet.flyerHunterData); set => dataSet.flyerHunterData = value; }
    public List<EnergyWarDataSet> EnergyWarData { get => NoneNullList(dataSet.energyWarData); set => dataSet.energyWarData = value; }
    public List<RankDataSet> MechanicCupData { get => NoneNullList(dataSet.mechanicCupData); set => dataSet.mechanicCupData = value; }
    public List<RankDataSet> CarRaceData { get => NoneNullList(dataSet.carRaceData); set => dataSet.carRaceData = value; }
    public List<RankDataSet> TeamArenaData { get => NoneNullList(dataSet.teamArenaData); set => dataSet.teamArenaData = value; }
    public List<MilestoneDataSet> TeamQuestData { get => NoneNullList(dataSet.teamQuestData); set => dataSet.teamQuestData = value; }
    public List<RankDataSet> MyTeamData { get => NoneNullList(dataSet.myTeamData); set => dataSet.myTeamData = value; }
    public List<DroneRiseDataSet> DroneRiseData { get => NoneNullList(dataSet.droneRiseData); set => dataSet.droneRiseData = value; }
    public List<RankDataSet> WorldLeagueData { get => NoneNullList(dataSet.worldLeagueData); set => dataSet.worldLeagueData = value; }
    public List<RankDataSet> WeeklyPrizeConfigs
    { get => NoneNullList(dataSet.weeklyPrizeConfigs); set => dataSet.weeklyPrizeConfigs = value; }

    public List<RankDataSet> GetCarRaceData(int index) => NoneNullList(index switch
    {
        0 => dataSet.carRaceData_1,
        1 => dataSet.carRaceData_2,
        2 => dataSet.carRaceData_3,
        _ => null,
    });

    public static List<T> NoneNullList<T>(List<T>? list) => list is { Count: > 0 } ? list : [];

    public void GenerateRemoteJson() => remoteJson = Json.Write(dataSet);

    /// <summary>
    /// Loads the tables that an earlier run has saved. After the server's values have been fetched, the tables in
    /// <see cref="remoteJson"/> replace them and are saved.
    /// </summary>
    public void GetRemoteRewards()
    {
        try
        {
            dataSet = DataPersistent.ReadData<EventDataSet>(DATA_KEY) ?? dataSet;
            CoroutineHandler.Instance.RunCoroutine(KeepAfterFetch(), isSceneCoroutine: false);
        }
        catch (Exception error) { Runtime.Current.Log.Error("Lỗi trong quá trình đọc phần quà", error); }
    }

    IEnumerator KeepAfterFetch()
    {
        yield return Wait.Until(() => FirebaseRemote.IsFetchSuccess);
        if (remoteJson == "") yield break;
        dataSet = Json.Read<EventDataSet>(remoteJson);
        DataPersistent.SaveData(DATA_KEY, dataSet);
    }
}
