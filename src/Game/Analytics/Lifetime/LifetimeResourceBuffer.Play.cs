using static Velkora.Game.Analytics.CounterLayouts;

namespace Velkora.Game.Analytics;

// How the player plays, makes purchases and watches ads.
partial class LifetimeResourceBuffer
{
    public sealed class GameLevel : IntFirstBuffer
    {
        public GameLevel() => AddBaseBufferRange(PlayLevel, FirstWin, WinStreak, LoseStreak);

        public Counters PlayLevel { get; } = new(Results);
        public Counters FirstWin { get; } = new(FirstWins);
        public LevelWinStreak WinStreak { get; } = new();
        public Counters LoseStreak { get; } = new(LoseStreaks);
    }

    public sealed class GameState : IntFirstBuffer
    {
        public GameState() => AddBaseBufferRange(StateFocusAll, StarEarn, StarSpend);

        public Counters StateFocusAll { get; } = new(Focus);
        public Counters StarEarn { get; } = new(StarsEarned);
        public Counters StarSpend { get; } = new(StarsSpent);
    }

    public sealed class EngageBtn : IntFirstBuffer
    {
        public EngageBtn() => AddBaseBufferRange(BtnGame, BtnHome, BtnBooster);

        public Counters BtnGame { get; } = new(GameButtons);
        public Counters BtnHome { get; } = new(HomeButtons);
        public Counters BtnBooster { get; } = new(BoosterButtons);
    }

    public sealed class EngageCount : IntFirstBuffer
    {
        public EngageCount() => AddBaseBufferRange(CountEngage);

        public EngageCountAll CountEngage { get; } = new();
    }

    public sealed class EngagePurcFail : Purchases;
    public sealed class EngagePurcSuccess : Purchases;

    public abstract class Purchases : IntFirstBuffer
    {
        protected Purchases() => AddBaseBufferRange(Bundle, Gold, Deal);

        public Counters Bundle { get; } = new(Bundles);
        public Counters Gold { get; } = new(CoinPacks);
        public Counters Deal { get; } = new(Deals);
    }

    public sealed class LiveOps : IntFirstBuffer
    {
        public LiveOps() => AddBaseBufferRange(LiveOpsJoin, LiveOpsWin, LiveOpsOnTop, LiveOpsNearTop);

        public Counters LiveOpsJoin { get; } = new(Placings);
        public Counters LiveOpsWin { get; } = new(Placings);
        public Counters LiveOpsOnTop { get; } = new(Placings);
        public Counters LiveOpsNearTop { get; } = new(Placings);
    }

    public sealed class AdsWatch : IntFirstBuffer
    {
        public AdsWatch() => AddBaseBufferRange(AdsOffer, AdsImp);

        public Counters AdsOffer { get; } = new(AdOffers);
        public Counters AdsImp { get; } = new(AdImpressions);
    }

    public sealed class LevelWinStreak() : Counters(WinStreaks)
    {
        public bool IsCurrentAreMax => arr[0] == arr[1];

        public void ClearCurrentStreak() => arr[0] = 0;
    }

    public sealed class EngageCountAll() : Counters(Engagement)
    {
        public int GetEngageTimeSecond() => arr[0];
        public int GetEngageClick() => arr[1];
        public void Set(int timeseconds, int clickcount) => (arr[0], arr[1]) = (timeseconds, clickcount);
    }
}
