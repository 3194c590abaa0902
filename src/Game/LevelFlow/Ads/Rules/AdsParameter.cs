namespace Velkora.Game.LevelFlow;

/// <summary>The rules of one ad placement for one group of players.</summary>
public sealed class AdsParameter
{
    public bool s;
    public PlayerInAppType p;
    public bool m1, m2, m3, e;
    public int l, r = 1, m, c;

    /// <summary>
    /// Whether the rules apply to the groups flagged in <see cref="m1"/> to <see cref="m3"/>, instead of to a
    /// <see cref="PlayerInAppType"/>.
    /// </summary>
    public bool MultiSelection => s;
    public PlayerInAppType PlayerInAppType => p;
    public bool None_IAP => m1;
    public bool Predict_IAP => m2;
    public bool Enable => e;
    public int ShowLevel => l;

    /// <summary>The number of ads to watch for one reward.</summary>
    public int Require => Math.Max(1, r);

    /// <summary>The most ads that can be watched per day. 0 means no limit and no cooldown.</summary>
    public int MaxPerDay => m;

    /// <summary>The minutes between two ads.</summary>
    public int CoolDown => c;

    /// <summary>
    /// Returns the rules that apply to a player. Those flagged for one of the player's groups come first, then those for everyone, then
    /// those for the player's type.
    /// </summary>
    public static AdsParameter? Choose(List<AdsParameter>? sets, PlayerStatus player) =>
        sets?.Find(set => set.s && set.IsMarkedFor(player))
        ?? sets?.Find(set => !set.s && set.p == PlayerInAppType.All)
        ?? sets?.Find(set => !set.s && set.p == player.InAppType);

    public void Validate() => (l, r, m, c) = (Math.Max(1, l), Math.Max(1, r), Math.Max(0, m), Math.Max(0, c));

    public override string ToString() => $$"""
        {{nameof(AdsParameter)}}:{
        "MultiSelection":{{s}},
        "PlayerInAppType":{{p}},
        "None_IAP":{{m1}},
        "Predict_IAP":{{m2}},
        "Enable":{{e}},
        "ShowLevel":{{l}},
        "Require":{{r}},
        "MaxPerDay":{{m}},
        "CoolDown":{{c}}
        }
        """;

    bool IsMarkedFor(PlayerStatus player) => m1 && player.IsNoneIAP || m2 && player.IsPredictIAP || m3 && player.IsCampaignPlayer;
}
