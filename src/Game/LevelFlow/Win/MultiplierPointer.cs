namespace Velkora.Game.LevelFlow;

/// <summary>
/// A pointer that sweeps over five multipliers until the player stops it. Positions and speed are in the strip's own units, so that the
/// window's size doesn't make it easier or harder.
/// </summary>
public sealed class MultiplierPointer : Component, IUpdate
{
    const int Positions = 5;
    const float MinSpeed = 50, FlashSeconds = 0.2f, ResultSeconds = 3;

    static readonly Color flash = new(1, 0.92156863f, 0.015686275f);

    bool isMoving, canStop;
    int currentDirection = 1, currentMultiplierIndex;
    float leftBound, rightBound, shownCoins = -1;
    Color ownColor = Color.White;
    Routine? highlight, fadeOut;

    public Transform? pointerTransform;
    public float pointerSpeed = 200;

    /// <summary>
    /// The positions of the multipliers, from left to right. <see cref="multiplierValues"/> has their values in the same order.
    /// </summary>
    public Transform[] multiplierPositions = [];
    public float[] multiplierValues = [1, 3, 5, 3, 1];

    public Button? stopButton;

    /// <summary>The labels for the coins that the player would get now, and for the multiplier where the pointer has stopped.</summary>
    public Label? coinText, resultText;

    /// <summary>The names of the sounds: one plays while the pointer moves, the other two when it stops.</summary>
    public string moveSound = "", stopSound = "", winSound = "";

    /// <summary>The coins to multiply.</summary>
    public int curCoin;

    /// <summary>Raised when the pointer stops, with the multiplier it landed on.</summary>
    public Event<float> OnMultiplierResult { get; } = new();

    public float CurrentMultiplier => multiplierValues[currentMultiplierIndex];

    Element? PointerImage => pointerTransform?.Object.Get<Element>();

    public float GetLastMultiplier() => CurrentMultiplier;

    public bool IsPointerMoving() => isMoving;

    public void SetCoin(int coin)
    {
        curCoin = coin;
        ShowCoins();
    }

    public void SetPointerSpeed(float newSpeed) => pointerSpeed = Math.Max(newSpeed, MinSpeed);

    public void SetCustomMultipliers(float[] values)
    {
        if (values.Length == multiplierValues.Length) multiplierValues = values;
    }

    public void SetMultiplierPositions(Transform[] positions)
    {
        if (positions.Length != Positions) return;
        multiplierPositions = positions;
        FindBounds();
    }

    public void ResetPointer()
    {
        if (isMoving || pointerTransform == null || multiplierPositions.Length == 0) return;
        MoveTo(XOf(multiplierPositions[0]));
        currentMultiplierIndex = 0;
        resultText?.Text = "";
    }

    public void StartMoving()
    {
        isMoving = canStop = true;
        resultText?.Text = "";
        AudioAssistant.PlaySoundWhile(moveSound, () => isMoving);
        (stopButton as SingleTouchButton)?.SetInteractable(true);
        StartRoutine(EnableStopAfterDelay());
    }

    public void StopPointer()
    {
        isMoving = canStop = false;
        AudioAssistant.PlaySound(stopSound);
        AudioAssistant.PlaySound(winSound);
        ShowResult($"x{CurrentMultiplier}");
        OnMultiplierResult.SafeInvoke(CurrentMultiplier);
        highlight?.Stop();
        highlight = StartRoutine(HighlightResult());
        (stopButton as SingleTouchButton)?.SetInteractable(false);
    }

    public void OnButtonClick()
    {
        if (canStop) StopPointer();
    }

    public void ShowResult(string message)
    {
        if (resultText == null) return;
        resultText.Text = message;
        fadeOut?.Stop();
        fadeOut = StartRoutine(FadeOutResult());
    }

    public void Update()
    {
        if (!isMoving || pointerTransform == null) return;
        float x = pointerTransform.LocalPosition.X + currentDirection * pointerSpeed * Runtime.Clock.Delta;
        if (x >= rightBound) (x, currentDirection) = (rightBound, -1);
        else if (x <= leftBound) (x, currentDirection) = (leftBound, 1);
        MoveTo(x);
        currentMultiplierIndex = NearestTo(x);
        ShowCoins();
    }

    protected override void OnCreate() => ownColor = PointerImage?.Tint ?? ownColor;

    protected override void OnStart()
    {
        stopButton?.Clicked.Add(OnButtonClick);
        if (pointerTransform == null || multiplierPositions.Length == 0) return;
        FindBounds();
        MoveTo(leftBound);
    }

    /// <summary>Stops the pointer, so that it is idle when it is next enabled, even if it was moving or flashing.</summary>
    protected override void OnDisable()
    {
        isMoving = canStop = false;
        PointerImage?.Tint = ownColor;
    }

    IEnumerator HighlightResult()
    {
        if (PointerImage is not { } image) yield break;
        for (int i = 0; i < 3; i++)
        {
            image.Tint = flash;
            yield return Wait.Seconds(FlashSeconds);
            image.Tint = ownColor;
            yield return Wait.Seconds(FlashSeconds);
        }
    }

    IEnumerator FadeOutResult()
    {
        yield return Wait.Seconds(ResultSeconds);
        resultText!.Text = "";
    }

    /// <summary>Has no effect on players, because <see cref="StartMoving"/> already allows stopping.</summary>
    IEnumerator EnableStopAfterDelay()
    {
        yield return Wait.Seconds(0.2f);
        canStop = true;
    }

    void FindBounds() => (leftBound, rightBound) = (XOf(multiplierPositions[0]), XOf(multiplierPositions[^1]));

    /// <summary>Returns the index of the nearest position. If two are equally near, it is the left one.</summary>
    int NearestTo(float x)
    {
        int nearest = 0;
        for (int i = 1; i < multiplierPositions.Length; i++)
            if (Math.Abs(XOf(multiplierPositions[i]) - x) < Math.Abs(XOf(multiplierPositions[nearest]) - x)) nearest = i;
        return nearest;
    }

    /// <summary>Returns a position's local x, which works because the positions and the pointer are on the same strip.</summary>
    static float XOf(Transform position) => position.LocalPosition.X;

    void MoveTo(float x) => pointerTransform!.LocalPosition = pointerTransform.LocalPosition with { X = x };

    void ShowCoins()
    {
        float coins = CurrentMultiplier * curCoin;
        if (coins != shownCoins) coinText?.Text = $"{shownCoins = coins:#,0.##}";
    }
}
