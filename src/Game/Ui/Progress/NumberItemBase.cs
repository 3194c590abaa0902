namespace Velkora.Game.Ui;

/// <summary>The data of one numbered stage of a track.</summary>
public class NumberItemDataBase
{
    public int number;
    public bool unlocked;

    /// <summary>Whether this is the last stage, so that no bar leads on from it.</summary>
    public bool isLastIndex;

    /// <summary>The points needed to complete the stage, and how many of them the player has.</summary>
    public int keyNumRequire, keyNum;

    /// <summary>Whether the player is working on this stage.</summary>
    public bool isCurrentNumber;
}

/// <summary>Shows a stage's number, and the bar that leads to the next stage.</summary>
public class NumberItemBase : Component
{
    /// <summary>These show state 0 while the stage is locked, and 1 after that.</summary>
    public List<StateChange> numberStates = [];
    public Label numberTxt = null!;
    public Slider? progress;
    public NumberItemDataBase? data;

    public virtual void SetData(NumberItemDataBase data)
    {
        this.data = data;
        ShowUnlocked(data.unlocked);
        progress?.Object.Active = !data.isLastIndex;
        numberTxt.Text = $"{data.number}";
        SetProgress(!data.unlocked ? 0 : data.isCurrentNumber ? data.keyNum : data.keyNumRequire, data.keyNumRequire);
    }

    public void SetProgress(int value, int maxValue)
    {
        if (progress == null) return;
        data?.keyNum = value;
        progress.Value = (float)value / maxValue;
    }

    public void Unlock()
    {
        ShowUnlocked(true);
        EffectManager.Instance!.PlayParticle(numberTxt.Object);
        AudioAssistant.PlaySound("PrizeOnLand");
    }

    public void SetProgressAnim(int value, int maxValue, float duration, Action? onFinish) =>
        Runtime.Tweens.Value(progress?.Value ?? 0, (float)value / maxValue, duration, share => progress?.Value = share, this)
            .Then(onFinish.SafeInvoke);

    /// <summary>Unlocks the stage, and fills its bar up to the player's points.</summary>
    public void SetProgressAnim(int value, float duration, Action? onFinish) => UnlockAndFill(value, duration, onFinish);

    /// <summary>Unlocks the stage, and fills its bar completely.</summary>
    public void SetFullProgressAnim(float duration, Action? onFinish) => UnlockAndFill(null, duration, onFinish);

    void UnlockAndFill(int? points, float duration, Action? onFinish)
    {
        if (data == null)
        {
            WQLogger.Log("Null data");
            return;
        }
        Unlock();
        (data.keyNum, data.isCurrentNumber) = (points ?? data.keyNumRequire, points != null);
        SetProgressAnim(data.keyNum, data.keyNumRequire, duration, onFinish);
    }

    void ShowUnlocked(bool isUnlocked)
    {
        foreach (var state in numberStates) state.ChangeState(isUnlocked ? 1 : 0);
    }
}

public static class Stages
{
    /// <summary>Adds a disc with a number, and a line that leads on to the right.</summary>
    /// <param name="spacing">The distance from the centre of one disc to the next.</param>
    public static T AddStage<T>(this RectTransform parent, T stage, float spacing) where T : NumberItemBase
    {
        const float Disc = 96, Line = 22;
        var root = (RectTransform)parent.Put(Place.Middle(Disc, Disc), stage).Transform;
        stage.progress = root.Add(Place.Middle(spacing, Line, x: spacing / 2), new Slider { IsInteractable = false });
        stage.progress.Rect.AddShape(Plates.TrackLine, Place.Fill());
        stage.progress.Filling = stage.progress.Rect.AddShape(Plates.TrackProgress, Place.Fill()).Rect;
        var disc = root.AddShape(Plates.Step, Place.Middle(Disc, Disc));
        stage.numberTxt = disc.Rect.AddLabel("", Lettering.Heading, Place.Fill(8));
        stage.numberStates = [disc.Object.Add(new SpriteChange { image = disc, sprites = [Plates.Step, Plates.StepReached] })];
        return stage;
    }
}
