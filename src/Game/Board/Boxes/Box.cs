namespace Velkora.Game.Board;

/// <summary>
/// A place in the box row. It takes three screws of its colour, leaves with them, and comes back in the next colour.
/// </summary>
public sealed partial class Box : Component, IBoardBox
{
    public const int Capacity = 3;

    /// <summary>
    /// In seconds: how long a full box waits before its lid closes, the time from then until the sound and until it leaves, and how long
    /// it is gone.
    /// </summary>
    const float moveBoxUpDelay = 0.1f, collectToSoundDelay = 0.1f, collectToOffDelay = 0.6f, OffTime = 0.4f;

    List<Screw> holdingScrews = [];
    MyColor? highlightedColor;

    public required BoxLook Look { get; init; }

    /// <summary>The colour of the box. Meaningful only while the box is ACTIVE.</summary>
    public MyColor BoxColor { get; private set; }

    public BoxState CurrentState { get; private set; }

    /// <summary>The number of screws that the box has received since it last became ACTIVE, including those in flight.</summary>
    public int ScrewCount { get; private set; }

    public List<Screw> HoldinScrews => [.. holdingScrews];

    public static Box Build(RectTransform row, Place place)
    {
        var box = row.Add(place, "Box");
        return box.Object.Add(new Box { Look = BoxLook.Build(box) });
    }

    BoxState IBoxPlace.State => CurrentState;
    MyColor IBoxPlace.Color => BoxColor;
    IReadOnlyList<IBoardScrew> IBoardBox.Screws => holdingScrews;

    public int GetRemainingEmptyCnt() => CurrentState == BoxState.ACTIVE ? Capacity - ScrewCount : 0;
    public bool IsBoxFull() => ScrewCount >= Capacity;

    /// <summary>Returns the hole for the next screw, or null when the box is full.</summary>
    public RectTransform? GetHoleToFill() => Look.Holes.ElementAtOrDefault(ScrewCount);

    public void InitBox(BoxState state, MyColor? color = null)
    {
        holdingScrews = [];
        if (state == BoxState.ACTIVE && color == null)
        {
            Runtime.Log.Warning("Color is not set for active box");
            state = BoxState.EMPTY;
        }
        CurrentState = state;
        if (state == BoxState.ACTIVE) (BoxColor, ScrewCount) = (color!.Value, 0);
        Look.Show(state, BoxColor);
    }

    /// <param name="affectGlobalCnt">Whether the screw comes straight from the model, and so has to be counted as removed.</param>
    public void AddScrew(Screw screw, bool affectGlobalCnt)
    {
        if (CurrentState != BoxState.ACTIVE)
        {
            Runtime.Log.Warning("Cannot add screw to non-active box");
            return;
        }
        var board = ScrewGameManager.Instance!;
        ScrewCount++;
        holdingScrews.Add(screw);
        if (affectGlobalCnt) board.CountRemovedScrew(BoxColor);
        if (IsBoxFull())
        {
            CurrentState = BoxState.DISABLED;
            RecycleToNextBox();
        }
        StartRoutine(DelayCheckGameState());
    }

    /// <summary>Opens a locked box, in the given colour or else in the next one of the level.</summary>
    public void UnlockBox(MyColor? color = null)
    {
        var board = ScrewGameManager.Instance!;
        color ??= board.GetNextBoxColor();
        InitBox(color == null ? BoxState.EMPTY : BoxState.ACTIVE, color);
        board.CheckFreeSpotToBox();
    }

    /// <summary>
    /// Offers this locked box to the player. It is sold only while it is needed. If there are no popups to sell it, it opens for
    /// free.
    /// </summary>
    public void TryUnlock()
    {
        if (CurrentState != BoxState.LOCKED || TutorialManager.TaughtBooster != ItemID.None) return;
        var board = ScrewGameManager.Instance!;
        if (PopupManager.Instance == null) Open();
        else if (ColorRule.HasRoomForAll(board)) TextPopup.Show("text_popup_text_enoughboxes");
        else Offer(board.BuyBoxCount, () =>
        {
            board.BuyBoxCount++;
            Open();
        });

        void Open()
        {
            Project.OnBoosterUse.SafeInvoke(ItemID.OpenBox);
            UnlockBox();
        }
    }

    /// <summary>Highlights the screws of this colour while the player presses the box.</summary>
    public void HighLightBox()
    {
        var board = ScrewGameManager.Instance!;
        if (CurrentState != BoxState.ACTIVE || !board.boosterUseComplete) return;
        highlightedColor = BoxColor;
        board.HightLightScrew(BoxColor);
    }

    public void UnhighLightBox()
    {
        if (highlightedColor is { } color) ScrewGameManager.Instance?.UnHightLightScrew(color); // the board may be gone by now
        highlightedColor = null;
    }

    public void SelectBox() => Project.OnBoxSelected.SafeInvoke(this);

    public void ToggleAdsIcon(bool isShown) => Look.ShowsAd = isShown;

    protected override void OnStart()
    {
        Listen(Look.Button.StateChanged, () =>
        {
            UnhighLightBox();
            if (Look.Button.IsPressed) HighLightBox();
        });
        Listen(Look.Button.Clicked, Tap);
    }

    void Tap()
    {
        if (CurrentState == BoxState.LOCKED) TryUnlock();
        else if (CurrentState == BoxState.ACTIVE) SelectBox();
    }

    void RecycleToNextBox() => StartRoutine(Recycle());

    /// <summary>Sends the full box away, and brings it back empty in the next colour, if there is one.</summary>
    IEnumerator Recycle()
    {
        var board = ScrewGameManager.Instance!;
        board.BeginRecycling();
        yield return null;
        if (ColorRule.HasRoomForAll(board)) StartRoutine(WithdrawOffer()); // magnet or tray may fill a box while another is on offer
        while (holdingScrews.Exists(screw => screw.isAnimating)) yield return null;
        yield return Wait.Seconds(moveBoxUpDelay);

        Look.Close();
        yield return Wait.Seconds(collectToSoundDelay);
        AudioAssistant.PlaySound("BoxCollect");
        VibrateManager.Haptic();
        CameraController.Instance?.ShakeCamera();
        yield return Wait.Seconds(collectToOffDelay - collectToSoundDelay);

        foreach (var screw in holdingScrews) screw.Object.Destroy();
        holdingScrews.Clear();
        Look.Leave();
        AudioAssistant.PlaySound("BoxOff");
        yield return Wait.Seconds(OffTime);

        var color = board.GetNextBoxColor();
        InitBox(color == null ? BoxState.EMPTY : BoxState.ACTIVE, color);
        if (color != null)
        {
            Look.Arrive();
            AudioAssistant.PlaySound("BoxOn");
        }
        board.EndRecycling();
    }

    /// <summary>Checks whether the level has ended, once no full box is being replaced.</summary>
    IEnumerator DelayCheckGameState()
    {
        var board = ScrewGameManager.Instance!;
        while (board.IsBoxRecycling) yield return null;
        board.CheckGameState();
    }
}
