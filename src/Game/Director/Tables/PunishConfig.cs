namespace Velkora.Game.Director;

/// <summary>A pattern for the punish table of a band. The director reads only the one in its band.</summary>
public sealed class PunishConfig : RemoteAsset<AllPunishConfig>
{
    public AllPunishConfig allPunishConfig = new();

    public static PunishConfig Instance => ResourceManager.Get<PunishConfig>();

    public AllPunishConfig AllPunishConfig => allPunishConfig;

    protected override ref AllPunishConfig Record => ref allPunishConfig;
}

/// <summary>When a run of poor moves is answered with a box that can't be filled.</summary>
public sealed class AllPunishConfig
{
    public bool ep;

    /// <summary>So many of the latest moves count.</summary>
    public int cr;

    public List<DifficultyPunishConfig> df = [];

    public bool EnablePunish { get => ep; set => ep = value; }
    public int CheckRange { get => cr; set => cr = value; }
    public List<DifficultyPunishConfig> DifficultyPunishConfig { get => df; set => df = value; }
}

public sealed class DifficultyPunishConfig
{
    public Difficulty d;

    /// <summary>The moves must weigh so much together.</summary>
    public int mp;

    public float bm, sm;

    public Difficulty Difficulty { get => d; set => d = value; }
    public int MimPunish { get => mp; set => mp = value; }
    public float BadMove { get => bm; set => bm = value; }
    public float SubMove { get => sm; set => sm = value; }

    public float WeightOf(MoveType move) => move switch { MoveType.Bad => bm, MoveType.Sub => sm, _ => 0 };
}
