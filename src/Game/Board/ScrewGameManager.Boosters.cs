namespace Velkora.Game.Board;

// The four boosters: when each can be used, and what the player has to pick for it.
public sealed partial class ScrewGameManager
{
    /// <summary>The step of the win streak, counted from 1, whose reward is a free booster at the start of each level.</summary>
    const int BoosterStreakStep = 3;

    const float hammerShowPanelDelay = 1.5f;

    readonly Dictionary<ItemID, int> boosterBuyCount = [];

    /// <summary>True while the hammer waits for the player to pick a piece.</summary>
    public bool IsUsingHammer { get; private set; }

    /// <summary>True while the magnet waits for the player to pick a box.</summary>
    public bool IsUsingMaget { get; private set; }

    IEnumerable<Box> OpenBoxes => boxes.Where(box => box.CurrentState == BoxState.ACTIVE);

    /// <summary>Returns how often the booster was bought in this attempt, which determines its price.</summary>
    public int GetBoosterBought(ItemID item) => boosterBuyCount.GetValueOrDefault(item);

    public void AddBoosterBought(ItemID item) => boosterBuyCount[item] = GetBoosterBought(item) + 1;

    /// <summary>
    /// Uses a booster, unless another one is still running, the level has ended, or this one can't do anything at the moment. Run this
    /// as a routine.
    /// </summary>
    /// <param name="onComplete">Called with whether the booster was used, and therefore has to be paid for.</param>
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

    /// <summary>Smashes the piece that the player has picked for the hammer.</summary>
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

    /// <summary>
    /// Waits for the player to pick an open box. If the tray fills boxes in the meantime, this also waits until they are back, and
    /// forgets a picked box that has left.
    /// </summary>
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
        gameplay_info.Instance.useHammerCount++; // analytics also count refused uses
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
