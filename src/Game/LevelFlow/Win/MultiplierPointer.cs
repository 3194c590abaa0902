namespace Velkora.Game.LevelFlow;

/// <summary>
/// A pointer that sweeps over five factors until the player stops it. Places and speed count in the units of the strip, so it is
/// as hard to hit in any window.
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

    /// <summary>From left to right, and the factor of each.</summary>
    public Transform[] multiplierPositions = [];
    public float[] multiplierValues = [1, 3, 5, 3, 1];

    public Button? stopButton;

    /// <summary>What the player would get now, and the factor at which the pointer has stopped.</summary>
    public Label? coinText, resultText;

    /// <summary>Names of sounds: while it sweeps, and the two with which it stops.</summary>
    public string moveSound = "", stopSound = "", winSound = "";

    /// <summary>The award that is multiplied.</summary>
    public int curCoin;

    /// <summary>It has stopped at this factor.</summary>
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

    /// <summary>It comes back idle, also from the middle of a sweep or a flash.</summary>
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

    /// <summary>Holds nobody up: <see cref="StartMoving"/> has allowed the stop already.</summary>
    IEnumerator EnableStopAfterDelay()
    {
        yield return Wait.Seconds(0.2f);
        canStop = true;
    }

    void FindBounds() => (leftBound, rightBound) = (XOf(multiplierPositions[0]), XOf(multiplierPositions[^1]));

    /// <summary>Of two that are equally near, the left one.</summary>
    int NearestTo(float x)
    {
        int nearest = 0;
        for (int i = 1; i < multiplierPositions.Length; i++)
            if (Math.Abs(XOf(multiplierPositions[i]) - x) < Math.Abs(XOf(multiplierPositions[nearest]) - x)) nearest = i;
        return nearest;
    }

    /// <summary>The positions lie on the same strip as the pointer.</summary>
    static float XOf(Transform position) => position.LocalPosition.X;

    void MoveTo(float x) => pointerTransform!.LocalPosition = pointerTransform.LocalPosition with { X = x };

    void ShowCoins()
    {
        float coins = CurrentMultiplier * curCoin;
        if (coins != shownCoins) coinText?.Text = $"{shownCoins = coins:#,0.##}";
    }
}
