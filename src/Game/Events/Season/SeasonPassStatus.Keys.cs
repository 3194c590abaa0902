namespace Velkora.Game.Events;

// What keys earn, and how much of that the player has seen.
partial class SeasonPassStatus
{
    /// <summary>At the last stage, this many keys add this many coins to the bank, up to this limit.</summary>
    public const int BankKeys = 10, BankCoins = 100, BankSize = 5000;

    /// <summary>The number of keys needed to complete each stage.</summary>
    [NotStored] public int[] keyNumSeason = [];

    /// <summary>At the last stage, the keys that the popup has shown, plus all those collected since.</summary>
    [NotStored] public int TempBankKey;

    /// <summary>The progress before the latest keys. Null after a win, because the win screen shows the keys.</summary>
    [NotStored] public SeasonPassProgress? lastProgress;

    public Event onPassSeason { get; } = new();
    public Event OnBankCoinChange { get; } = new();

    /// <summary>The progress that the player last saw, from which the popup starts its animation. Null if there is none yet.</summary>
    [field: NotStored]
    public SeasonPassProgressData? LastProgressData { get; private set; }

    /// <summary>One entry for each stage completed.</summary>
    [field: NotStored]
    public List<SeasonPassProgress> SeasonProgressSequence { get; } = [];

    /// <summary>The keys collected towards the current stage. Surplus keys go to the next stage, and finally into the bank.</summary>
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

    /// <summary>
    /// Lets the red dot of the icon at home include prizes that the new keys have unlocked, because the win screen has shown these keys.
    /// </summary>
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

    /// <summary>Turns keys into coins in the bank. Once the bank is full, the bar stays full too.</summary>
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
