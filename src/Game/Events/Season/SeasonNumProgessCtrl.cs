namespace Velkora.Game.Events;

/// <summary>The season's progress bar for keys. It leads to the number of the next stage or, at the last stage, to the coin bank.</summary>
public sealed class SeasonNumProgessCtrl : ProgressControl
{
    const float BadgeSize = 138;

    public Label nextSeasonNumTxt = null!;
    public SceneObject seasonNumBG = null!, objLastPrize = null!;
    public Func<SceneObject> passSeasonFx = Bursts.Stars, trailFx = Bursts.Trail;
    public float trailDuration = 0.55f;

    public static SeasonNumProgessCtrl Build(RectTransform parent, Place place)
    {
        var bar = parent.AddProgress(new SeasonNumProgessCtrl { fillDuration = 0.45f }, 72, place);
        var root = (RectTransform)bar.Transform;
        root.Object.Add(new Canvas { TakesTouches = false });
        root.AddPicture("key", 164, Place.On(Spot.Left, 164, 164, x: -114));
        var badge = root.AddShape(Plates.StepReached with { Radius = BadgeSize / 2 }, Place.On(Spot.Right, BadgeSize, BadgeSize, x: -146));
        bar.nextSeasonNumTxt = badge.Rect.AddLabel("", Lettering.Title.On(Palette.GoldEdge), Place.Fill(10));
        bar.seasonNumBG = badge.Object;
        bar.objLastPrize = root.AddPicture("safe", 160, Place.On(Spot.Right, 160, 160, x: -158)).Object;
        return bar;
    }

    public void SetProgress(SeasonPassProgressData progress) =>
        SetProgress(progress.value, progress.maxValue, progress.seasonNumber, progress.reachEnd);

    public void SetProgress(int keyNum, int maxKey, int seasonNum, bool reachEndStage)
    {
        SetProgress(keyNum, maxKey);
        SetSeasonNumber(seasonNum);
        ShowBank(reachEndStage);
    }

    public void SetSeasonNumber(int seasonNum) => nextSeasonNumTxt.Text = $"{seasonNum + 1}";

    /// <summary>Coroutine that fills the bar once for each completed stage, then up to the keys collected for the current one.</summary>
    public IEnumerator SetSeasonProgress(int from, int to, NumberItemDataBase[] numberData, int currentProgress, Action? onExcess = null)
    {
        for (int stage = from; stage < to; stage++)
        {
            var sweep = Fill(numberData[stage].keyNumRequire, numberData[stage].keyNumRequire);
            AudioAssistant.PlaySoundWhile("Score", () => IsOn && !sweep.IsDone);
            yield return sweep;
            AudioAssistant.PlaySound("PrizeOnLand");
            PlayPassSeasonFx();
            SetSeasonNumber(stage + 1);
            if (to >= numberData.Length - 1) ShowBank(true);
            onExcess.SafeInvoke();
        }
        yield return Fill(currentProgress, numberData[to].keyNumRequire, onExcess);
    }

    public void PlayPassSeasonFx()
    {
        EffectManager.Instance!.PlayClickEffect(seasonNumBG.Active ? seasonNumBG : objLastPrize);
        Bursts.Play(passSeasonFx, Transform, at: seasonNumBG.Transform.Position, scale: 2);
    }

    /// <summary>Coroutine that makes stars fly from the end of the bar to the target.</summary>
    public IEnumerator SpawnStarTrail(Transform toTarget)
    {
        var stars = Bursts.Play(trailFx, Transform, float.PositiveInfinity, seasonNumBG.Transform.Position, scale: 1.6f);
        AudioAssistant.PlaySound("BoosterCreation");
        yield return stars.Transform.FlyTo(toTarget.Position, trailDuration, reverseCurve: true).Ease(Ease.OutSine);
        AudioAssistant.PlaySound("SmallPrizeOnLand");
        stars.Destroy();
    }

    /// <summary>Records that the player has seen the current progress.</summary>
    public static void SaveProgress() => SecuredDataSave<SeasonPassStatus>.Existing?.SaveLastProgress();

    protected override void OnDisable() => SaveProgress();

    void ShowBank(bool isShown) => (seasonNumBG.Active, objLastPrize.Active) = (!isShown, isShown);
}
