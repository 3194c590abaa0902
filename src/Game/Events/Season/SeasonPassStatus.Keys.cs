namespace Velkora.Game.Events;

/// <summary>What keys bring, and how much of that the player has seen.</summary>
partial class SeasonPassStatus
{
    /// <summary>At the last stage so many keys put so many coins into the bank, until it holds so many.</summary>
    public const int BankKeys = 10, BankCoins = 100, BankSize = 5000;

    /// <summary>The keys that lead past each stage.</summary>
    [NotStored] public int[] keyNumSeason = [];

    /// <summary>At the last stage: the keys that the popup has shown, and all that have come since.</summary>
    [NotStored] public int TempBankKey;

    /// <summary>How things stood before the last keys came. None after a win, whose screen shows them.</summary>
    [NotStored] public SeasonPassProgress? lastProgress;

    public Event onPassSeason { get; } = new();
    public Event OnBankCoinChange { get; } = new();

    /// <summary>The popup plays from here to where the player is. None in a run in which it wasn't open yet.</summary>
    [field: NotStored]
    public SeasonPassProgressData? LastProgressData { get; private set; }

    /// <summary>An entry for each stage that was passed.</summary>
    [field: NotStored]
    public List<SeasonPassProgress> SeasonProgressSequence { get; } = [];

    /// <summary>Keys that are more than a stage takes go on to the next, and at last into the bank.</summary>
    public int AccquiredKey
    {
        get => acquiredKey;
        set
        {
            SetLastProgress();
            if (ReachEndStage && coinBankClaimed) acquiredKey = BankKeys;
            else Collect(value);
            Save();
        }
    }

    public int KeyNumRequire => ReachEndStage ? BankKeys : keyNumRequire = keyNumSeason[currentSeasonNumber];
    public int EndStage => Math.Max(0, keyNumSeason.Length - 1);
    public bool ReachEndStage => currentSeasonNumber >= EndStage;
    public int NextSeasonNumber => currentSeasonNumber + 1;

    public SeasonPassProgressData Progress =>
        new() { value = acquiredKey, maxValue = KeyNumRequire, seasonNumber = currentSeasonNumber, reachEnd = ReachEndStage };

    public override IconAnimationRule WinAnimation =>
        new(this, result => HasJoined && result.keyCollected > 0 && !coinBankClaimed, result => result.keyCollected, delay: 0.1f);

    public override void ApplyWin(Result result)
    {
        if (HasJoined) AccquiredKey += result.keyCollected;
    }

    /// <summary>The win screen shows the keys, so the icon at home counts them at once.</summary>
    public override void OnWinLevel(Result result) => lastProgress = null;

    public void ResetTempBankKey() => TempBankKey = acquiredKey;

    public void SetLastProgress() =>
        lastProgress = new() { value = acquiredKey, maxValue = KeyNumRequire, unclaimedCount = UnclaimedCount };

    public void SaveLastProgress()
    {
        LastProgressData = Progress;
        ResetTempBankKey();
    }

    public void OnPassSeason() =>
        SeasonProgressSequence.Add(new() { value = keyNumRequire, maxValue = keyNumRequire, unclaimedCount = UnclaimedCount });

    public void ResetProgressSequence() => SeasonProgressSequence.Clear();

    public void ResetProgress() => (lastProgress, LastProgressData) = (null, null);

    void Collect(int keys)
    {
        if (ReachEndStage) TempBankKey += keys - acquiredKey;
        acquiredKey = keys;
        while (!ReachEndStage && acquiredKey >= KeyNumRequire) PassStage();
        if (ReachEndStage) FillBank();
    }

    void PassStage()
    {
        coinBank = 0;
        acquiredKey -= KeyNumRequire;
        currentSeasonNumber++;
        Open(freeStatus);
        if (goldenPassActivated) Open(vipStatus);
        OnUnclaimCountChange.SafeInvoke();
        onPassSeason.SafeInvoke();
        OnPassSeason();

        void Open(PrizeState[] track)
        {
            if (track[currentSeasonNumber] == PrizeState.Locked) track[currentSeasonNumber] = PrizeState.Unclaim;
        }
    }

    /// <summary>A full bank keeps the bar full.</summary>
    void FillBank()
    {
        while (acquiredKey >= BankKeys)
        {
            coinBank = Math.Min(coinBank + BankCoins, BankSize);
            acquiredKey = FullCoinBank ? BankKeys : acquiredKey - BankKeys;
            OnBankCoinChange.SafeInvoke();
            if (FullCoinBank) return;
        }
    }
}
