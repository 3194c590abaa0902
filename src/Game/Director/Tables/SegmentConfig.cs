namespace Velkora.Game.Director;

/// <summary>
/// When a won level shows that the player is struggling (red flags) or doing well (green flags), and what follows from that.
/// </summary>
public sealed class SegmentConfig : RemoteAsset<AllSegmentConfig>
{
    public AllSegmentConfig allSegmentConfig = new();

    public static SegmentConfig Instance => ResourceManager.Get<SegmentConfig>();

    public AllSegmentConfig AllSegmentConfig => allSegmentConfig;

    protected override ref AllSegmentConfig Record => ref allSegmentConfig;
}

public sealed class AllSegmentConfig : IChecked
{
    public int si, sl;
    public List<LevelTypePointPair> tp = [], bp = [];
    public float l2, l3, mr, mg, t3, mrs, etp, cet, htp, cht;

    /// <summary>
    /// The number of levels between two reviews of the player's segment, and also how many levels a review covers. 0 turns reviews
    /// off.
    /// </summary>
    public int SegmentInterval { get => si; set => si = value; }
    public int SegmentStartLevel { get => sl; set => sl = value; }

    /// <summary>How many support points count as too much help: in all attempts at a level together, and in a single lost one.</summary>
    public List<LevelTypePointPair> TargetSupportPoint { get => tp; set => tp = value; }
    public List<LevelTypePointPair> BadSupportPoint { get => bp; set => bp = value; }

    /// <summary>The average win rates over the last two and three levels up to which they count as poor.</summary>
    public float last_2_bad_winrate { get => l2; set => l2 = value; }
    public float last_3_bad_winrate { get => l3; set => l3 = value; }

    /// <summary>The number of flags in a review that can move the player to another segment.</summary>
    public float MaxRedFlag { get => mr; set => mr = value; }
    public float MaxGreenFlag { get => mg; set => mg = value; }

    /// <summary>A level was won with little help if its support points, divided by 3, are at most this.</summary>
    public float average_support_point_last_3 { get => t3; set => t3 = value; }
    public float min_resource_score { get => mrs; set => mrs = value; }

    /// <summary>
    /// The share of players that a segment should have, and the share that it has. The chance of moving a player there is the first
    /// divided by the second.
    /// </summary>
    public float easy_traffic_percent { get => etp; set => etp = value; }
    public float current_easy_traffic_percent { get => cet; set => cet = value; }
    public float hard_traffic_percent { get => htp; set => htp = value; }
    public float current_hard_traffic_percent { get => cht; set => cht = value; }

    public int GetTargetSupportPoint(LevelType type) => tp.Find(pair => pair.lt == type)?.v ?? 0;
    public int GetBadSupportPoint(LevelType type) => bp.Find(pair => pair.lt == type)?.v ?? 0;

    public IEnumerable<string> Faults() =>
        from type in Enum.GetValues<LevelType>().Except([LevelType.None])
        where GetTargetSupportPoint(type) <= 0 || GetBadSupportPoint(type) <= 0
        select $"type {type} has no support points, so each of its levels gets red flags";
}

public sealed class LevelTypePointPair
{
    public LevelType lt;
    public int v;

    public LevelType LevelType { get => lt; set => lt = value; }
    public int Value { get => v; set => v = value; }
}
