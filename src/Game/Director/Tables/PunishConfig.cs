namespace Velkora.Game.Director;

/// <summary>A template for the punish table of a level band. The director only reads the table in the band.</summary>
public sealed class PunishConfig : RemoteAsset<AllPunishConfig>
{
    public AllPunishConfig allPunishConfig = new();

    public static PunishConfig Instance => ResourceManager.Get<PunishConfig>();

    public AllPunishConfig AllPunishConfig => allPunishConfig;

    protected override ref AllPunishConfig Record => ref allPunishConfig;
}

/// <summary>The rules for when a run of poor moves is answered with a box that can't be filled.</summary>
public sealed class AllPunishConfig
{
    public bool ep;

    /// <summary>How many of the latest moves count.</summary>
    public int cr;

    public List<DifficultyPunishConfig> df = [];

    public bool EnablePunish { get => ep; set => ep = value; }
    public int CheckRange { get => cr; set => cr = value; }
    public List<DifficultyPunishConfig> DifficultyPunishConfig { get => df; set => df = value; }
}

public sealed class DifficultyPunishConfig
{
    public Difficulty d;

    /// <summary>The total weight of the moves that leads to a punishment.</summary>
    public int mp;

    public float bm, sm;

    public Difficulty Difficulty { get => d; set => d = value; }
    public int MimPunish { get => mp; set => mp = value; }
    public float BadMove { get => bm; set => bm = value; }
    public float SubMove { get => sm; set => sm = value; }

    public float WeightOf(MoveType move) => move switch { MoveType.Bad => bm, MoveType.Sub => sm, _ => 0 };
}
