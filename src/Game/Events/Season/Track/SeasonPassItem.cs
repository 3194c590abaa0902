namespace Velkora.Game.Events;

/// <summary>A stage on the track: its golden prize, its number and its free prize. A locked barrier follows the current stage.</summary>
public sealed class SeasonPassItem : WQItemBase
{
    public const float Width = 230, TrackLineWidth = 22;

    /// <summary>The distance from the edge of the row to its number.</summary>
    public const float NumberOffset = 62;

    const string LockOn = "animation_Itemlock_on", LockOff = "animation_Itemlock_off";
    const float StepDelay = 0.2f;

    public required SeasonPassPrizeItem goldenPrize, freePrize;
    public required NumberItemBase seasonNumber;
    public required SceneObject objLock;
    public required Animator lockAnimator;
    public Func<SceneObject> fxTapDelimitor = Bursts.Stars;
    public string sfxChain = "Chain";

    public SeasonPassItemData SeasonPassItemData => (SeasonPassItemData)data!;

    NumberItemDataBase Stage => SeasonPassItemData.seasonNumData;

    public static SeasonPassItem Build()
    {
        var row = Lists.NewRow(SeasonPassItemManager.Height, Width);
        var number = row.AddStage(new NumberItemBase(), Width);
        number.progress!.Rect.Place = Place.Middle(2 * NumberOffset, TrackLineWidth, x: Width / 2);
        var barrier = AddBarrier(row);
        return row.FinishRow(new SeasonPassItem
        {
            goldenPrize = SeasonPassPrizeItem.Build(row, InLane(Spot.Top), isGolden: true),
            freePrize = SeasonPassPrizeItem.Build(row, InLane(Spot.Bottom), isGolden: false),
            seasonNumber = number,
            objLock = barrier.Object,
            lockAnimator = barrier,
        });

        static Place InLane(Spot lane) => Place.On(lane, SeasonPassPrizeItem.Width, SeasonPassPrizeItem.Height, y: 72);
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        objLock.Active = false;
        if (Stage.isCurrentNumber) TurnOnLockItem(withAnim: false);
        goldenPrize.SetData(SeasonPassItemData.goldenData, "SeasonPassGolden");
        seasonNumber.SetData(Stage);
        freePrize.SetData(SeasonPassItemData.freeData, "SeasonPassFree");
    }

    /// <summary>Shows the locked barrier, except after the last stage. Returns what to wait for, if anything.</summary>
    public Wait? TurnOnLockItem(bool withAnim)
    {
        if (Stage.isLastIndex) return null;
        objLock.Active = true;
        lockAnimator.Play(LockOn, from: withAnim ? 0 : 1);
        if (!withAnim) return null;
        AudioAssistant.PlaySound(sfxChain);
        return Wait.Seconds(lockAnimator.Current!.Length);
    }

    /// <summary>Coroutine that opens the lock and removes the barrier.</summary>
    public IEnumerator PlayUnlockFx()
    {
        Bursts.Play(fxTapDelimitor, Transform, at: objLock.Transform.Position, scale: 2);
        yield return Wait.Seconds(StepDelay);
        lockAnimator.Play(LockOff);
        AudioAssistant.PlaySound(sfxChain);
        yield return Wait.Seconds(StepDelay);
    }

    public void Unlock()
    {
        if (Stage.unlocked) return;
        Stage.unlocked = true;
        if (seasonNumber.progress!.Value == 0) seasonNumber.SetData(Stage); // the row came into view after its keys were animated
        freePrize.Unlock();
        if (SeasonPassStatus.Instance.GoldenPassActivated) goldenPrize.Unlock();
    }

    public void UnlockGoldenPass()
    {
        if (Stage.unlocked) goldenPrize.Unlock();
    }

    public void ShowUnclaimFxs(bool value)
    {
        goldenPrize.ShowUnclaimFx(value);
        freePrize.ShowUnclaimFx(value);
    }

    /// <summary>Adds the barrier: two halves that shoot in from above and below, and a lock that snaps on where they meet.</summary>
    static Animator AddBarrier(RectTransform row)
    {
        const float Thick = 18, Half = SeasonPassItemManager.Height / 2;
        var root = row.Add(Place.Right(Thick, right: -Thick / 2), "Barrier");
        var (upper, lower) = (AddHalf(Place.Top(Half + 10, top: -10)), AddHalf(Place.Bottom(Half + 10, bottom: -10)));
        var padlock = root.AddPicture("lock", 116).Rect;
        LoopingAnimation.EnsureCanvas(padlock.Object);
        Vector2 away = new(0, Half + 20), here = Vector2.Zero;
        var shut = new Clip(LockOn, 0.45f)
            .Shift(upper, Motions.In, (0, away), (0.2f, here))
            .Shift(lower, Motions.In, (0, -away), (0.2f, here))
            .Turn(padlock, Ease.Linear, (0, 0))
            .Scale(padlock, Motions.Overshoot, (0.18f, 0), (0.45f, 1));
        var open = new Clip(LockOff, 0.45f)
            .Shift(upper, Motions.In, (0.15f, here), (0.45f, away))
            .Shift(lower, Motions.In, (0.15f, here), (0.45f, -away))
            .Turn(padlock, Motions.Sine, (0, 0), (0.06f, 16), (0.14f, -16), (0.3f, 40))
            .Scale(padlock, Motions.Sine, (0, 1), (0.14f, 1.3f), (0.3f, 0));
        return root.Object.Add(new Animator(shut, open));

        RectTransform AddHalf(Place place)
        {
            var half = root.AddShape(Lanes.Barrier, place).Rect;
            LoopingAnimation.EnsureCanvas(half.Object);
            return half;
        }
    }
}
