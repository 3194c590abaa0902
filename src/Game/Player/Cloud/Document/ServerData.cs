using System.Diagnostics.CodeAnalysis;

namespace Velkora.Game.Player;

/// <summary>
/// The player's progress as stored on the server. Each record owns one section. The fields have the names and the order of the wire
/// format. Unless stated otherwise, times are in whole minutes since the start of 2023. Sections are never null.
/// </summary>
public sealed class ServerData
{
    public int c;
    public int ipt;
    public int adt;
    public int s;
    public PlayerInAppType ia;
    public bool ra;
    public bool sa;
    public bool sbb;
    public string prD = "";
    public int cb;
    public List<string> efj = [];
    public BoosterServerData bD = new();
    public LifeServerData lD = new();
    public DailyServerData dlD = new();
    public OtherEventServerData oD = new();
    public AbTestServerData abD = new();
    public PipelineServerData pl = new();
    public SeasonPassServerData sD = new();
    public PiggyBankServerData pD = new();
    public BatteryHunterServerData bhD = new();
    public DailyTaskServerData dtD = new();
    public SurvivalBattleServerData sbD = new();

    public int Coin { get => c; set => c = value; }

    /// <summary>The total of the player's purchases, in cents.</summary>
    public int IapTotal { get => ipt; set => ipt = value; }

    /// <summary>The total revenue from the player's ads, in cents.</summary>
    public int AdsTotal { get => adt; set => adt = value; }

    public int Star { get => s; set => s = value; }
    public PlayerInAppType PlayerInAppType { get => ia; set => ia = value; }
    public bool IsRemovedAds { get => ra; set => ra = value; }
    public bool IsSetRemovedAds { get => sa; set => sa = value; }
    public bool IsStartBundleBought { get => sbb; set => sbb = value; }

    /// <summary>The player's lifetime counters, as the analytics keep them.</summary>
    public string PrD { get => prD; set => prD = value; }

    public int Combo { get => cb; set => cb = value; }
    public List<string> EventFirstJoin { get => efj; set => efj = value; }
    [AllowNull] public BoosterServerData BoosterData { get => bD; set => bD = value ?? bD; }
    [AllowNull] public LifeServerData LifeData { get => lD; set => lD = value ?? lD; }
    [AllowNull] public DailyServerData DailyLoginData { get => dlD; set => dlD = value ?? dlD; }
    [AllowNull] public OtherEventServerData OtherEventData { get => oD; set => oD = value ?? oD; }
    [AllowNull] public AbTestServerData AbTestServerData { get => abD; set => abD = value ?? abD; }
    [AllowNull] public PipelineServerData PipelineData { get => pl; set => pl = value ?? pl; }
    [AllowNull] public SeasonPassServerData SeasonPassData { get => sD; set => sD = value ?? sD; }
    [AllowNull] public PiggyBankServerData PiggyData { get => pD; set => pD = value ?? pD; }
    [AllowNull] public BatteryHunterServerData BatteryHunterData { get => bhD; set => bhD = value ?? bhD; }
    [AllowNull] public DailyTaskServerData DailyTaskServerData { get => dtD; set => dtD = value ?? dtD; }
    [AllowNull] public SurvivalBattleServerData SurvivalBattleData { get => sbD; set => sbD = value ?? sbD; }
}
