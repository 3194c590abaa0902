using System.Text.Json;

namespace Velkora.Game.Player;

/// <summary>
/// What the player wins is noted in a journal before it is shown, and credited when the show ends, or when the game is
/// next there to do it. It leaves the journal in the same step in which it is credited, so it is paid exactly once.
/// </summary>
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
                Runtime.Current.Log.Error($"The waiting rewards can't be read, and are set aside. {error.Message}");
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

    /// <summary>Notes the prizes, with those of the same source that still wait.</summary>
    public static void AddPenddingRewards(string source, PrizeData[] prizeDatas)
    {
        var journal = Journal;
        var entry = journal.Find(reward => reward.source == source);
        if (entry == null) journal.Add(entry = new PendingReward { source = source });
        entry.prizes = [.. entry.prizes, .. prizeDatas];
        Journal = journal;
    }

    /// <summary>Forgets the prizes: nobody gets them.</summary>
    public static void RemovePenddingReward(string source) => Journal = Journal.FindAll(reward => reward.source != source);

    /// <summary>The show is over.</summary>
    public static void ApplyPenddingRewards(string source) => PayFromJournal(reward => reward.source == source);

    /// <summary>No show is left that could end.</summary>
    public static void CheckPenddingRewards() => PayFromJournal(_ => true);

    public static void ClaimPrize(PrizeData prizeData, string sourceID) => ClaimPrizes([prizeData], sourceID);

    public static void ClaimPrizes(IEnumerable<PrizeData> prizeDatas, string sourceID) =>
        DataPersistent.RunInTransaction(() => Credit([new() { source = sourceID, prizes = [.. prizeDatas] }]));

    /// <summary>False, and nothing is taken, when the player has too few coins.</summary>
    public static bool SpendCoin(int number, string sourceID, string reason)
    {
        if (PlayerStatus.Instance.Coin < number) return false;
        PlayerStatus.Instance.SpendCoin(sourceID, number, reason);
        return true;
    }

    /// <summary>Where the disk refuses, the rewards are back in the journal, and so they are taken back from the player.</summary>
    static void PayFromJournal(Predicate<PendingReward> isDue)
    {
        var journal = Journal;
        var due = journal.FindAll(isDue);
        DataPersistent.RunInTransaction(
            () =>
            {
                Journal = [.. journal.Except(due)];
                Credit(due);
            },
            undo: () => Credit(due, times: -1));
    }

    static void Credit(List<PendingReward> rewards, int times = 1)
    {
        foreach (var reward in rewards)
            foreach (var prize in reward.prizes) Credit(prize, reward.source, times);
        PlayerStatus.Save();
        BoosterStatus.Instance.Save();
    }

    static void Credit(PrizeData prize, string source, int times)
    {
        int number = times * prize.number;
        switch (prize.itemID)
        {
            case PrizeID.Coin: PlayerStatus.Instance.EarnCoin(source, number, "reward"); break;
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
            BoosterStatus.Instance.AddBooster(booster, number);
            Report(WQAnalytic.ResourceType.booster, name, number, BoosterStatus.Instance[booster]);
        }

        void AddUnlimitedLives(int seconds)
        {
            seconds *= times;
            var lives = PlayerStatus.Instance.lifeInfo;
            lives.AddInfiniteTime(seconds);
            double minutes = Math.Round(lives.infRemainTime / 60, MidpointRounding.AwayFromZero);
            Report(WQAnalytic.ResourceType.item, "life", seconds / 60, (int)minutes);
        }

        void Report(WQAnalytic.ResourceType type, string name, int amount, int balance) =>
            WQAnalytic.DataBucketResourceEarn(type, name, amount, source, "reward", balance);
    }
}
