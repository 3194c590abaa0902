namespace Velkora.Game.Director;

/// <summary>Records the attempts at all levels, and uses them to move the player to the segment that suits them.</summary>
public sealed partial class PipelineDataManager : SecuredDataSave<PipelineDataManager>, I_DataSave, I_ServerData
{
    public const SegmentType defaultSegment = SegmentType.Normal;

    /// <summary>The records of all levels, in the order in which the player began them.</summary>
    public List<LevelPipelineData> levelPipelineDatas = [];

    public LevelPipelineData? this[int level] => levelPipelineDatas.Find(record => record.level == level);

    /// <summary>Returns the number of attempts recorded so far. Creates a record for the level if there is none.</summary>
    public int GetRetryCount(int level) => RecordOf(level).TotalPlay;

    public void OnGameWin(int level, int target, Difficulty difficulty, LevelType levelType, int boxUsed, int reviveUsed, int boosterUsed)
    {
        var record = Add(level, target, levelType, new(thangDam: 1, thuaDam: 0, difficulty, boxUsed, reviveUsed, boosterUsed));
        record.CalculateScore();
        record.CalculateGreenScore();
        ReviewSegment();
        Save();
    }

    public void OnGameLose(int level, int target, Difficulty difficulty, LevelType levelType, int boxUsed, int reviveUsed, int boosterUsed)
    {
        Add(level, target, levelType, new(thangDam: 0, thuaDam: 1, difficulty, boxUsed, reviveUsed, boosterUsed));
        Save();
    }

    public void ClearDataAt(int level)
    {
        if (this[level] is { } record) levelPipelineDatas.Remove(record);
    }

    /// <summary>Forgets all attempts.</summary>
    public void ClearThangThuaData()
    {
        levelPipelineDatas = [];
        Save();
    }

    LevelPipelineData RecordOf(int level)
    {
        if (this[level] == null) levelPipelineDatas.Add(new(level, target: 0, LevelType.None));
        return this[level]!;
    }

    LevelPipelineData Add(int level, int target, LevelType levelType, PipelineData attempt)
    {
        var record = RecordOf(level);
        (record.target, record.levelType) = (target, levelType);
        record.pipelineDatas.Add(attempt);
        return record;
    }

    void ReviewSegment()
    {
        var (config, player) = (FirebaseRemote.AllSegmentConfig, PlayerStatus.Instance);
        if (config.SegmentInterval == 0 || player.Level < config.SegmentStartLevel)
        {
            player.DifficultySegment = defaultSegment;
            return;
        }
        if ((player.Level - config.SegmentStartLevel) % config.SegmentInterval != 0) return;

        var latest = levelPipelineDatas.TakeLast(config.SegmentInterval).ToList();
        if (latest.Sum(record => record.redFlag) >= config.MaxRedFlag) Move(by: -1, chance: config.etp / config.cet);
        else if (latest.Sum(record => record.greenFlag) >= config.MaxGreenFlag) Move(by: 1, chance: config.htp / config.cht);

        void Move(int by, float chance)
        {
            int next = Math.Clamp((int)player.DifficultySegment + by, (int)SegmentType.Easy, (int)SegmentType.Hard);
            if (Runtime.Current.Random.Value < chance) player.DifficultySegment = (SegmentType)next;
        }
    }
}
