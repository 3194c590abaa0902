using System.Text.Json;

namespace Velkora.Game.Player;

// Prizes are added to a journal before they are shown. They are credited when their animation ends or, if the game closes before that,
// when it is next started. Each prize leaves the journal in the transaction that credits it, so it is paid exactly once.
partial class UserAssistant
{
    const string KEY_PENDINGREWARDS = "PendingRewards";

    static List<PendingReward> Journal
    {
        get
        {
            if (!Preferences.Has(KEY_PENDINGREWARDS)) return [];
            string text = Preferences.GetText(KEY_PENDINGREWARDS);
            try { return Json.Read<SerializableList<PendingReward>>(text).list; }
            catch (JsonException error)
            {
                Runtime.Current.Log.Error($"The pending rewards can't be read, and were set aside. {error.Message}");
                Preferences.Set($"{KEY_PENDINGREWARDS}-unreadable", text);
                Preferences.Delete(KEY_PENDINGREWARDS);
                return [];
            }
        }
        set
        {
            if (value.Count > 0) Preferences.Set(KEY_PENDINGREWARDS, Json.Write(new SerializableList<PendingReward> { list = value }));
            else Preferences.Delete(KEY_PENDINGREWARDS);
        }
    }

    static Preferences Preferences => Runtime.Current.Preferences;

    public static void AddPenddingReward(string source, PrizeData prizeData) => AddPenddingRewards(source, [prizeData]);

    public static void AddPenddingRewards(string source, Invt prizeInvt) => AddPenddingRewards(source, prizeInvt.ToPrizeData());

    /// <summary>Adds prizes to the journal, next to any from the same source that are still waiting there.</summary>
    public static void AddPenddingRewards(string source, PrizeData[] prizeDatas)
    {
        var journal = Journal;
        var entry = journal.Find(reward => reward.source == source);
        if (entry == null) journal.Add(entry = new PendingReward { source = source });
        entry.prizes = [.. entry.prizes, .. prizeDatas];
        Journal = journal;
    }

    /// <summary>Removes the prizes from the journal without crediting them.</summary>
    public static void RemovePenddingReward(string source) => Journal = Journal.FindAll(reward => reward.source != source);

    /// <summary>
    /// Credits the prizes from a source. Called when their animation has ended. If this fails, they stay in the journal, and the player can
    /// carry on.
    /// </summary>
    public static void ApplyPenddingRewards(string source) =>
        SafeInvokeUtil.SafeInvoke(() => PayFromJournal(reward => reward.source == source));

    /// <summary>Credits all prizes in the journal. Called when no animation is left that could do so.</summary>
    public static void CheckPenddingRewards() => PayFromJournal(_ => true);

    public static void ClaimPrize(PrizeData prizeData, string sourceID) => ClaimPrizes([prizeData], sourceID);

    public static void ClaimPrizes(IEnumerable<PrizeData> prizeDatas, string sourceID) =>
        DataPersistent.RunInTransaction(() => Credit([new() { source = sourceID, prizes = [.. prizeDatas] }]));

    /// <summary>Spends coins. If the player doesn't have enough, returns false and takes nothing.</summary>
    public static bool SpendCoin(int number, string sourceID, string reason)
    {
        if (PlayerStatus.Instance.Coin < number) return false;
        PlayerStatus.Instance.SpendCoin(sourceID, number, reason);
        return true;
    }

    /// <summary>Credits prizes and removes them from the journal.</summary>
    static void PayFromJournal(Predicate<PendingReward> isDue)
    {
        var journal = Journal;
        var due = journal.FindAll(isDue);
        DataPersistent.RunInTransaction(() =>
        {
            Journal = [.. journal.Except(due)];
            Credit(due);
        });
    }

    static void Credit(List<PendingReward> rewards)
    {
        foreach (var reward in rewards)
            foreach (var prize in reward.prizes) Credit(prize, reward.source);
        PlayerStatus.Save();
        BoosterStatus.Instance.Save();
    }

    static void Credit(PrizeData prize, string source)
    {
        switch (prize.itemID)
        {
            case PrizeID.Coin: PlayerStatus.Instance.EarnCoin(source, prize.number, "reward"); break;
            case PrizeID.DrillBooster: AddBooster(ItemID.DrillBooster, "drill"); break;
            case PrizeID.BroomBooster: AddBooster(ItemID.BroomBooster, "broom"); break;
            case PrizeID.MagnetBooster: AddBooster(ItemID.MagnetBooster, "magnet"); break;
            case PrizeID.HammerBooster: AddBooster(ItemID.HammerBooster, "hammer"); break;
            case PrizeID._15MinuteLive: AddUnlimitedLives(900); break;
            case PrizeID._30MinuteLive: AddUnlimitedLives(1800); break;
            case PrizeID._1HourLive: AddUnlimitedLives(prize.number < 2 ? 3600 : prize.number); break;
            case PrizeID.CustomUnlimitedLive: AddUnlimitedLives(prize.number); break;
        }

        void AddBooster(ItemID booster, string name)
        {
            BoosterStatus.Instance.AddBooster(booster, prize.number);
            Report(WQAnalytic.ResourceType.booster, name, prize.number, BoosterStatus.Instance[booster]);
        }

        void AddUnlimitedLives(int seconds)
        {
            var lives = PlayerStatus.Instance.lifeInfo;
            lives.AddInfiniteTime(seconds);
            double minutes = Math.Round(lives.infRemainTime / 60, MidpointRounding.AwayFromZero);
            Report(WQAnalytic.ResourceType.item, "life", seconds / 60, (int)minutes);
        }

        void Report(WQAnalytic.ResourceType type, string name, int amount, int balance) =>
            WQAnalytic.DataBucketResourceEarn(type, name, amount, source, "reward", balance);
    }
}
