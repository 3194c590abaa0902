namespace Velkora.Game.Ui;

/// <summary>One step in a sequence of bar animations.</summary>
public class ProgressSequence
{
    public int value, maxValue;
}

/// <summary>What a bar shows.</summary>
public class ProgressData
{
    public int value, maxValue;
    public string? textValue;
}

/// <summary>Controls a progress bar, which is a slider, a filled picture or both, and the count or percentage on it.</summary>
public class ProgressControl : Component
{
    /// <summary>The listener that was last registered for the count of an animation.</summary>
    Action<float>? counting;

    public Image? progressValue;
    public Slider? progressSlider;
    public Label? valueTxt;
    public float fillDuration = 1;
    public Ease fillType = Ease.Linear;

    /// <summary>The index of the next step in a sequence.</summary>
    public int sequenceCounter;

    /// <summary>Raised in each frame of <see cref="SetProgressAnim(int, int, Action, Action)"/>, with the share that is filled.</summary>
    public Event<float> OnUpdate { get; } = new();

    public float NormValue => progressValue?.Filled ?? progressSlider?.Value ?? 0;

    /// <summary>The value that animations change: the slider's or, if there is none, the picture's.</summary>
    float AnimatedValue
    {
        get => progressSlider?.Value ?? NormValue;
        set
        {
            if (progressSlider != null) progressSlider.Value = value;
            else Show(value);
        }
    }

    bool HasBar => progressSlider != null || progressValue != null;

    public static string FormatText(float normalizedValue) => $"{(int)MathF.Round(normalizedValue * 100)}%";

    /// <summary>
    /// Maps a value from one ascending list of marks to another, with linear interpolation. Returns 1 beyond the last mark.
    /// </summary>
    public static float ConvertToRange(float fromVal, List<float> fromRanges, List<float> toRanges)
    {
        if (fromVal > fromRanges.Max()) return 1;
        for (int i = 1; i < fromRanges.Count; i++)
            if (fromVal <= fromRanges[i])
                return float.Lerp(toRanges[i - 1], toRanges[i], (fromVal - fromRanges[i - 1]) / (fromRanges[i] - fromRanges[i - 1]));
        return toRanges[0];
    }

    public void SetProgress(float value)
    {
        Show(value);
        valueTxt?.Text = FormatText(value);
    }

    public virtual void SetProgress(int value, int maxValue)
    {
        Show(ToFraction(value, maxValue));
        UpdateValueText(value, maxValue);
    }

    public void UpdateValueText(int value, int maxValue) => valueTxt?.Text = $"{value}/{maxValue}";
    public void SetOnUpdate(Action<float> listener) => OnUpdate.AddOnce(listener);

    public void SetCustomProgress(float value, List<float> inputValues, List<float> progressValues) =>
        progressSlider?.Value = ConvertToRange(value, inputValues, progressValues);

    public void SetProgressAnim(float value, Action? onComplete)
    {
        if (HasBar) FillTo(value, fillDuration).Then(onComplete.SafeInvoke);
    }

    public virtual void PlayProgress(int from, int to, int maxValue, float duration)
    {
        if (!HasBar) return;
        Show(ToFraction(from, maxValue));
        Runtime.Tweens.Value(ToFraction(from, maxValue), ToFraction(to, maxValue), duration, Show, Object)
            .Ease(Ease.Linear)
            .Then(() => UpdateValueText(to, maxValue));
    }

    /// <param name="onUpdate">
    /// Called with the count in each frame. This continues in later animations until another callback replaces it.
    /// </param>
    public virtual int SetProgressAnim(int value, int maxValue, Action<int>? onUpdate, Action? onExcessValue, Action? onFinish)
    {
        if (counting != null) OnUpdate.Remove(counting);
        OnUpdate.Add(counting = share => onUpdate?.Invoke((int)(share * maxValue)));
        return SetProgressAnim(value, maxValue, onExcessValue, onFinish);
    }

    /// <summary>Animates the bar, and returns by how much the value exceeds the maximum. A bar that gets full is emptied again.</summary>
    public virtual int SetProgressAnim(int value, int maxValue, Action? onExcessValue, Action? onFinish)
    {
        if (!HasBar) return 0;
        bool overflows = value >= maxValue;
        Runtime.Tweens.Value(AnimatedValue, ToFraction(value, maxValue), fillDuration, Move, Object).Ease(fillType).Then(() =>
        {
            if (overflows) AnimatedValue = 0;
            UpdateValueText(overflows ? 0 : value, maxValue);
            if (overflows) onExcessValue.SafeInvoke();
            onFinish.SafeInvoke();
        });
        return overflows ? value - maxValue : 0;

        void Move(float share)
        {
            AnimatedValue = share;
            UpdateValueText((int)(AnimatedValue * maxValue), maxValue);
            OnUpdate.SafeInvoke(AnimatedValue);
        }
    }

    /// <summary>Starts an animation, and returns something that a routine can wait on until it ends.</summary>
    public IWait Fill(int value, int maxValue, Action? onExcess = null)
    {
        bool hasEnded = false;
        SetProgressAnim(value, maxValue, onExcess, () => hasEnded = true);
        return Wait.Until(() => hasEnded);
    }

    public int PlaySequence(ProgressSequence sequence, Action? onExcess, Action? onFinish) =>
        SetProgressAnim(sequence.value, sequence.maxValue, onExcess, onFinish);

    /// <summary>
    /// Plays one step after the other, for as long as each of them fills the bar. A step that
    /// doesn't ends the sequence without calling back.
    /// </summary>
    public void PlayProgressSequenceAnim<T>(List<T> progressSequences, Action<int>? onExcess, Action? onFinish) where T : ProgressSequence
    {
        if (progressSequences.Count == 0) onFinish.SafeInvoke();
        else if (sequenceCounter >= progressSequences.Count)
        {
            sequenceCounter = 0;
            onFinish.SafeInvoke();
        }
        else PlaySequence(progressSequences[sequenceCounter], PlayNext, null);

        void PlayNext()
        {
            Notify(onExcess, sequenceCounter);
            sequenceCounter++;
            PlayProgressSequenceAnim(progressSequences, onExcess, onFinish);
        }
    }

    /// <summary>Animates the bar from mark to mark.</summary>
    /// <param name="inputValues">The value of each mark.</param>
    /// <param name="progressValues">The position of each mark on the bar.</param>
    /// <param name="OnPassedIndex">Called for each mark that had already been passed at the start.</param>
    public void ShowProgressCustomRange(
        float fromInput, float toInput, List<float> inputValues, List<float> progressValues,
        Action<int>? OnPassedIndex, Action<int>? OnReachedIndex, Action? OnCompltete, float delay = 0)
    {
        StartRoutine(IE_ShowProgressCustomRange());

        IEnumerator IE_ShowProgressCustomRange()
        {
            float start = ConvertToRange(fromInput, inputValues, progressValues);
            float end = ConvertToRange(toInput, inputValues, progressValues);
            Show(start);
            if (delay > 0) yield return Wait.Seconds(delay);
            float seconds = fillDuration / Math.Max(1, inputValues.Count(mark => mark > fromInput && mark < toInput));
            foreach (var (index, mark) in progressValues.Index())
            {
                if (start >= mark)
                {
                    Notify(OnPassedIndex, index);
                    continue;
                }
                yield return FillTo(Math.Min(mark, end), seconds);
                if (mark <= end) Notify(OnReachedIndex, index);
                if (mark >= end) break;
            }
            OnCompltete.SafeInvoke();
        }
    }

    static float ToFraction(int value, int maxValue) => maxValue > 0 ? (float)value / maxValue : 1;

    void Notify(Action<int>? listener, int index) => Runtime.Log.Guard(() => listener?.Invoke(index));

    Tween FillTo(float value, float seconds)
    {
        valueTxt?.Text = FormatText(value);
        return Runtime.Tweens.Value(AnimatedValue, value, seconds, share => AnimatedValue = share, Object).Ease(Ease.Linear);
    }

    void Show(float share)
    {
        progressValue?.Filled = Math.Clamp(share, 0, 1);
        progressSlider?.Value = share;
    }
}

public static class ProgressControls
{
    /// <summary>Adds a bar that is moved by the given control, which may be of a derived class.</summary>
    public static T AddProgress<T>(this RectTransform parent, T control, float height = 48, Place? place = null) where T : ProgressControl
    {
        var bar = parent.AddBar(height, place);
        bar.Slider.Changed.Add(share => bar.Value = share); // it turns green when it is full
        (control.progressSlider, control.valueTxt) = (bar.Slider, bar.Text);
        return bar.Object.Add(control);
    }
}
