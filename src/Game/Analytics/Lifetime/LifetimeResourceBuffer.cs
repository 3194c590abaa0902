namespace Velkora.Game.Analytics;

/// <summary>
/// All of the player's lifetime counters: 457 counters in 29 groups. The names of the boosters predate today's. Drills, brooms, magnets
/// and hammers are counted as Rocket, Bomb, Disco and Hammer if they are prizes, and as Hammer, Drill, Hand and Boxing if they are bought
/// or used.
/// </summary>
public sealed partial class LifetimeResourceBuffer : IntSecondBuffer
{
    public LifetimeResourceBuffer() => AddFirstBufferRange(
        GoldEarnP, GoldSpendP, LiveEarnP, LiveEarnUlmP,
        RocketEarnP, RocketEarnUlmP, RocketSpendP, BombEarnP, BombEarnUlmP, BombSpendP, DiscoEarnP, DiscoEarnUlmP, DiscoSpendP,
        DrillEarnP, DrillSpendP, BoxingEarnP, BoxingSpendP, HammerEarnP, HammerSpendP, HandEarnP, HandSpendP,
        GameLevelP, GameStateP, EngageBtnP, EngageCountP, EngagePurcFailP, EngagePurcSuccessP, LiveOpsP, AdsWatchP);

    public GoldEarn GoldEarnP { get; } = new();
    public GoldSpend GoldSpendP { get; } = new();
    public LiveEarn LiveEarnP { get; } = new();
    public LiveEarnUlm LiveEarnUlmP { get; } = new();

    public RocketEarn RocketEarnP { get; } = new();
    public RocketEarnUlm RocketEarnUlmP { get; } = new();
    public RocketSpend RocketSpendP { get; } = new();
    public BombEarn BombEarnP { get; } = new();
    public BombEarnUlm BombEarnUlmP { get; } = new();
    public BombSpend BombSpendP { get; } = new();
    public DiscoEarn DiscoEarnP { get; } = new();
    public DiscoEarnUlm DiscoEarnUlmP { get; } = new();
    public DiscoSpend DiscoSpendP { get; } = new();

    public DrillEarn DrillEarnP { get; } = new();
    public DrillSpend DrillSpendP { get; } = new();
    public BoxingEarn BoxingEarnP { get; } = new();
    public BoxingSpend BoxingSpendP { get; } = new();
    public HammerEarn HammerEarnP { get; } = new();
    public HammerSpend HammerSpendP { get; } = new();
    public HandEarn HandEarnP { get; } = new();
    public HandSpend HandSpendP { get; } = new();

    public GameLevel GameLevelP { get; } = new();
    public GameState GameStateP { get; } = new();
    public EngageBtn EngageBtnP { get; } = new();
    public EngageCount EngageCountP { get; } = new();
    public EngagePurcFail EngagePurcFailP { get; } = new();
    public EngagePurcSuccess EngagePurcSuccessP { get; } = new();
    public LiveOps LiveOpsP { get; } = new();
    public AdsWatch AdsWatchP { get; } = new();
}
