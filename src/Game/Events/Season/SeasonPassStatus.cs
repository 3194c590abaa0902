namespace Velkora.Game.Events;

/// <summary>
/// The season pass. Won levels earn keys, and keys open the stages of a season. Each stage has a free prize, and a golden one for
/// players who buy the golden pass. At the last stage, keys fill a coin bank. This file contains the course of a season; its keys,
/// its prizes and its cloud save have files of their own.
/// </summary>
public sealed partial class SeasonPassStatus : EventStatus
{
    /// <summary>The most lives that a player can have with the golden pass.</summary>
    public const int MaxLivesCount = 8;

    /// <summary>The number of lives that the offer for the golden pass shows as a refill. Buying it refills all lives.</summary>
    public const int BuyMoveCount = 8;

    public bool goldenPassActivated;

    /// <summary>The stage that the player has reached, from 0. A "season number" is always the number of a stage.</summary>
    public int currentSeasonNumber;

    /// <summary>The keys collected towards the next stage, or towards the bank's next coins.</summary>
    public int acquiredKey;

    public int keyNumRequire, coinBank;

    /// <summary>The states of each stage's golden prize and free prize.</summary>
    public PrizeState[] vipStatus = [], freeStatus = [];

    public bool coinBankClaimed;

    public SeasonPassStatus() : base(LiveOpsID.Season_Pass, unlockLevel: 9999) => collectable = true;

    public static SeasonPassStatus Instance => SecuredDataSave<SeasonPassStatus>.Instance;

    public Event onActivateGoldenPass { get; } = new();
    public Event OnUnclaimCountChange { get; } = new();

    /// <summary>Whether the golden pass is active. Once it is, it stays active until the next season.</summary>
    public bool GoldenPassActivated
    {
        get => goldenPassActivated;
        set
        {
            if (value && !goldenPassActivated) DataPersistent.RunInTransaction(ActivateGoldenPass);
            else Save();
        }
    }

    static List<SeasonPassDataSet> Stages => DataSetter.Instance.SeasonPassData;
    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;

    /// <summary>Fits the tracks to the table of stages. Prizes that aren't claimed are waiting if reached, and otherwise locked.</summary>
    public void UpdateSeasonData()
    {
        keyNumSeason = [.. Stages.Select(stage => stage.keyNumRequire)];
        currentSeasonNumber = Math.Clamp(currentSeasonNumber, 0, EndStage);
        keyNumRequire = keyNumSeason.ElementAtOrDefault(currentSeasonNumber);
        vipStatus = FitToStages(vipStatus, isOpen: goldenPassActivated);
        freeStatus = FitToStages(freeStatus, isOpen: true);

        PrizeState[] FitToStages(PrizeState[] track, bool isOpen) => [.. Stages.Select((_, stage) =>
            track.ElementAtOrDefault(stage) == PrizeState.Claimed ? PrizeState.Claimed
            : isOpen && stage <= currentSeasonNumber ? PrizeState.Unclaim
            : PrizeState.Locked)];
    }

    public override void StartEvent(LiveOpsID activeID, DateTime endTime) => DataPersistent.RunInTransaction(() =>
    {
        ResetSeason();
        Lives.SetMaxLives(LifeObj.DefaultMaxLives);
        base.StartEvent(activeID, endTime);
        SaveLastProgress();
        ChangeState(EventState.Joined);
        SaveUnclaimed();
    });

    /// <summary>Also true while an ended season has prizes waiting. No keys count until the player has had a last look at it.</summary>
    public override bool ShouldGoBackMainMenu() => base.ShouldGoBackMainMenu() || HasPrizeUnclaim;

    public override SeqAction? CreateGreeting() => HasPrizeUnclaim ? EventPopupSequenceBuilder.BuildJoinSequence(this) : null;

    public override void OnLoaded()
    {
        UpdateSeasonData();
        base.OnLoaded();
        if (ReachEndStage) ResetTempBankKey();
        else coinBank = 0;
    }

    public override int NotiHour() => 9;

    public override string NotiTitle() => Text("notification_season_title");

    public override string NotiContent() => Text("notification_event_collect", "notification_season_body");

    protected override void OnFirebaseFetchSuccess() => SetAndSave(ref unlockLevel, FirebaseRemote.GetSeasonPassUnlockLevel());

    protected internal override void OnStateChanged()
    {
        if (state == EventState.FinishChecked) ChangeState(EventState.NotStart);
    }

    void ActivateGoldenPass()
    {
        goldenPassActivated = true;
        Array.Fill(vipStatus, PrizeState.Unclaim, 0, currentSeasonNumber + 1);
        Lives.SetMaxLivesAndRefill(MaxLivesCount);
        SaveUnclaimed();
        DataPersistent.RunAfterCommit(onActivateGoldenPass.SafeInvoke);
    }

    void ResetSeason()
    {
        (currentSeasonNumber, acquiredKey, TempBankKey) = (0, 0, 0);
        (coinBank, coinBankClaimed, goldenPassActivated) = (0, false, false);
        (vipStatus, freeStatus) = ([], []);
        ResetProgress();
        ResetProgressSequence();
        UpdateSeasonData();
    }
}
