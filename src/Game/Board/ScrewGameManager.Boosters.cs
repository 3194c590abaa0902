namespace Velkora.Game.Board;

// The four boosters: when each can be used, and what the player has to choose for it.
public sealed partial class ScrewGameManager
{
    /// <summary>Which of a win streak's rewards, counted from 1, lets each level begin with a free booster.</summary>
    const int BoosterStreakStep = 3;

    const float hammerShowPanelDelay = 1.5f;

    readonly Dictionary<ItemID, int> boosterBuyCount = [];

    /// <summary>The hammer waits for a piece.</summary>
    public bool IsUsingHammer { get; private set; }

    /// <summary>The magnet waits for a box.</summary>
    public bool IsUsingMaget { get; private set; }

    IEnumerable<Box> OpenBoxes => boxes.Where(box => box.CurrentState == BoxState.ACTIVE);

    /// <summary>How often it was bought in this attempt: the price rises with that.</summary>
    public int GetBoosterBought(ItemID item) => boosterBuyCount.GetValueOrDefault(item);

    public void AddBoosterBought(ItemID item) => boosterBuyCount[item] = GetBoosterBought(item) + 1;

    /// <summary>Steps for a routine: uses a booster, unless another one is at work or there is nothing to do for it.</summary>
    /// <param name="onComplete">Hears whether it was used, and so has to be paid.</param>
    public IEnumerator ActiveBooster(ItemID boosterID, Action<bool>? onComplete = null)
    {
        if (!boosterUseComplete || IsGameEnd) Report(false);
        else if (boosterID == ItemID.DrillBooster) Report(TryDrill());
        else if (boosterID == ItemID.BroomBooster) Report(TryBroom());
        else if (boosterID == ItemID.MagnetBooster) yield return OfferMagnet(Report);
        else if (boosterID == ItemID.HammerBooster) yield return OfferHammer(Report);
        else
        {
            AnalyticsManager.BoosterUse($"{boosterID}");
            Runtime.Log.Warning($"Unknown booster ID: {boosterID}");
            Report(false);
        }

        void Report(bool isUsed) => SafeInvokeUtil.SafeInvoke(() => onComplete?.Invoke(isUsed));
    }

    /// <summary>The player has chosen the piece for the hammer.</summary>
    public void UseHammer(LevelObject piece)
    {
        IsUsingHammer = false;
        StartRoutine(PlayHammerAnim(piece));
    }

    void CheckRewardWinStreak()
    {
        if (PlayerStatus.Instance.RewardWinStreakClaim == BoosterStreakStep)
            StartRoutine(ActiveBooster(WinStreakRewardConfig.Instance.GetLastRewardStreak()));
    }

    void EndBooster() => boosterUseComplete = true;

    bool TryDrill()
    {
        if (freeSpotsController.AddSpots() is not { } spot) return false;
        gameplay_info.Instance.useDrillCount++;
        AnalyticsManager.BoosterUse(nameof(ItemID.DrillBooster));
        StartRoutine(PlayDrillAnim(spot, EndBooster));
        freeSpots.Add(spot);
        OnFreeSpotChange(lessFree: false);
        return true;
    }

    bool TryBroom()
    {
        if (freeSpotLeft == freeSpots.Count) return false;
        gameplay_info.Instance.useBroomCount++;
        AnalyticsManager.BoosterUse(nameof(ItemID.BroomBooster));
        freeSpotStorage.ClearAllFreeSpots();
        StartRoutine(PlayBroomAnim(EndBooster));
        return true;
    }

    IEnumerator OfferMagnet(Action<bool> report)
    {
        if (IsBoxRecycling || !OpenBoxes.Any())
        {
            report(false);
            yield break;
        }
        gameplay_info.Instance.useMagnetCount++;
        AnalyticsManager.BoosterUse(nameof(ItemID.MagnetBooster));
        (selectedBox, IsUsingMaget, boosterUseComplete) = (null, true, false);
        UIManager.Instance?.FocusOnObjects(OpenBoxes.Select(box => (RectTransform)box.Transform));
        TutorialManager.Instance?.ShowMagnetText();
        yield return WaitForBox();

        IsUsingMaget = false;
        TutorialManager.Instance?.HideTut();
        UIManager.Instance?.ReleaseFocusObjects();
        bool canPull = selectedBox != null && NextScrewFor(selectedBox) != null;
        report(canPull);
        if (canPull) StartRoutine(RemoveScrewFromBox(selectedBox));
        else EndBooster();
    }

    /// <summary>The tray may fill boxes meanwhile. The magnet waits until they are back, and forgets a chosen one that has left.</summary>
    IEnumerator WaitForBox()
    {
        while (IsBoxRecycling || selectedBox == null && OpenBoxes.Any())
        {
            yield return null;
            if (selectedBox is { CurrentState: not BoxState.ACTIVE }) selectedBox = null;
        }
    }

    IEnumerator OfferHammer(Action<bool> report)
    {
        gameplay_info.Instance.useHammerCount++; // the reports count it also when it is refused
        AnalyticsManager.BoosterUse(nameof(ItemID.HammerBooster));
        if (IsBoxRecycling)
        {
            report(false);
            yield break;
        }
        var interactions = UserInteractions.Instance;
        UIManager.Instance?.HideLowerPanel();
        TutorialManager.Instance?.ShowHammerText();
        IsUsingHammer = true;
        interactions?.lockRotation = interactions.lockUnclick = true;
        while (IsUsingHammer) yield return null;

        interactions?.lockRotation = interactions.lockClick = true;
        TutorialManager.Instance?.HideTut();
        report(true);
        yield return Wait.Seconds(hammerShowPanelDelay);
        UIManager.Instance?.ShowLowerPanel();
    }
}
