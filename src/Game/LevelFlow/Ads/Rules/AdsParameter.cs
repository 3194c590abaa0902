namespace Velkora.Game.LevelFlow;

/// <summary>The rules of one placement, for one kind of player.</summary>
public sealed class AdsParameter
{
    public bool s;
    public PlayerInAppType p;
    public bool m1, m2, m3, e;
    public int l, r = 1, m, c;

    /// <summary>Its players are those of the three marks, and not those of <see cref="PlayerInAppType"/>.</summary>
    public bool MultiSelection => s;
    public PlayerInAppType PlayerInAppType => p;
    public bool None_IAP => m1;
    public bool Predict_IAP => m2;
    public bool Enable => e;
    public int ShowLevel => l;

    /// <summary>The views that one reward takes.</summary>
    public int Require => Math.Max(1, r);

    /// <summary>0: as many as the player likes, and then without a cooldown.</summary>
    public int MaxPerDay => m;

    /// <summary>The minutes between two views.</summary>
    public int CoolDown => c;

    /// <summary>Those chosen by marks come first, then one for all, then one for the player's own type.</summary>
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
