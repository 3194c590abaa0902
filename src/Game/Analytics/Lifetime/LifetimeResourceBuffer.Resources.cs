using static Velkora.Game.Analytics.CounterLayouts;

namespace Velkora.Game.Analytics;

// What the player earned and spent. The groups use other names for the boosters; LifetimeTrackManager says which is which.
partial class LifetimeResourceBuffer
{
    public sealed class GoldEarn() : EarnGroup(GoldFromAds, GoldFromEvents, ForFree, GoldFromOther);
    public sealed class RocketEarn() : EarnGroup(StartBoosterFromAds, FromEvents, ForFree, BoosterFromOther);
    public sealed class BombEarn() : EarnGroup(StartBoosterFromAds, FromEvents, ForFree, BoosterFromOther);
    public sealed class DiscoEarn() : EarnGroup(StartBoosterFromAds, FromEvents, ForFree, BoosterFromOther);
    public sealed class DrillEarn() : EarnGroup(BoosterFromAds, FromEvents, ForFree, BoosterFromOther);
    public sealed class BoxingEarn() : EarnGroup(BoosterFromAds, FromEvents, ForFree, BoosterFromOther);
    public sealed class HammerEarn() : EarnGroup(BoosterFromAds, FromEvents, ForFree, BoosterFromOther);
    public sealed class HandEarn() : EarnGroup(BoosterFromAds, FromEvents, ForFree, BoosterFromOther);

    // Minutes of unlimited use.
    public sealed class LiveEarnUlm() : EarnGroup(LifeTimeFromAds, FromEvents, LifeTimeForFree);
    public sealed class RocketEarnUlm() : EarnGroup(BoosterTimeFromAds, FromEvents, ForFree);
    public sealed class BombEarnUlm() : EarnGroup(BoosterTimeFromAds, FromEvents, ForFree);
    public sealed class DiscoEarnUlm() : EarnGroup(BoosterTimeFromAds, FromEvents, ForFree);

    public sealed class LiveEarn() : OneRow(Lives) { public Counters EarnLive => Row; }
    public sealed class RocketSpend() : OneRow(StartBoosterUsed) { public Counters SpendRocket => Row; }
    public sealed class BombSpend() : OneRow(StartBoosterUsed) { public Counters SpendBomb => Row; }
    public sealed class DiscoSpend() : OneRow(StartBoosterUsed) { public Counters SpendDisco => Row; }
    public sealed class DrillSpend() : OneRow(BoosterUsed) { public Counters SpendDrill => Row; }
    public sealed class BoxingSpend() : OneRow(BoosterUsed) { public Counters SpendBoxing => Row; }
    public sealed class HammerSpend() : OneRow(BoosterUsed) { public Counters SpendHammer => Row; }
    public sealed class HandSpend() : OneRow(BoosterUsed) { public Counters SpendHand => Row; }

    public sealed class GoldSpend : IntFirstBuffer
    {
        public GoldSpend() => AddBaseBufferRange(UnTrack, SpendIngameBooster, SpendStartBooster, SpendMove, SpendLive);

        public UnDetectSource UnTrack { get; } = new();
        public Counters SpendIngameBooster { get; } = new(GoldOnBoosters);
        public Counters SpendStartBooster { get; } = new(GoldOnStartBoosters);
        public Counters SpendMove { get; } = new(GoldOnMoves);
        public Counters SpendLive { get; } = new(GoldOnLives);
    }

    /// <summary>A group with a row for each <see cref="EarnType"/>. If it has no row for other sources, they count as untracked.</summary>
    public abstract class EarnGroup : IntFirstBuffer
    {
        protected EarnGroup(CounterSlot[] ads, CounterSlot[] events, CounterSlot[] free, CounterSlot[]? other = null)
        {
            (EarnAds, EarnEvent, EarnFree, EarnOther) = (new(ads), new(events), new(free), other == null ? null : new(other));
            AddBaseBufferRange(UnTrack, EarnAds, EarnEvent, EarnFree);
            if (EarnOther != null) AddBaseBuffer(EarnOther);
            AddBaseBuffer(EarnPurc);
        }

        public UnDetectSource UnTrack { get; } = new();
        public Counters EarnAds { get; }
        public Counters EarnEvent { get; }
        public Counters EarnFree { get; }
        public Counters? EarnOther { get; }
        public Counters EarnPurc { get; } = new(Bought);

        public Counters From(byte type) => type switch
        {
            EarnType.from_ads => EarnAds,
            EarnType.from_event => EarnEvent,
            EarnType.from_free => EarnFree,
            EarnType.from_other => EarnOther ?? UnTrack,
            EarnType.from_purc => EarnPurc,
            _ => UnTrack,
        };
    }

    public abstract class OneRow : IntFirstBuffer
    {
        protected OneRow(CounterSlot[] layout) => AddBaseBuffer(Row = new(layout));

        protected Counters Row { get; }
    }
}
