using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>The Book of Treasure's icon, with a progress bar and the next prize. The popups use larger versions of it.</summary>
public sealed class BookOfTreasureInfo : InfoBase
{
    const string Blocker = "BoTResult";
    const float ChangeSeconds = 0.2f;

    Action? ResultAnimationFinished;

    public required PrizeValue prizeValue;
    public required ProgressControl progressCtrl;
    public Func<SceneObject>? prizeChangeFx = Bursts.Stars;

    /// <summary>Where the books from a won level appear, and where they fly to.</summary>
    public Transform? bookSpawnPos;
    public required Transform bookSpawnTarget;

    Image prizeIcon => prizeValue.imageIcon!;
    BookOfTreasureStatus bookStatus => (BookOfTreasureStatus)Status!;

    public static BookOfTreasureInfo Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "book");
        icon.Button.Clicked.Add(ShowBookOfTreasure);
        var info = icon.Finish(new BookOfTreasureInfo
        {
            progressCtrl = icon.Front.AddProgress(new ProgressControl(), 30, Place.Bottom(30, 6, 58, 6)),
            prizeValue = icon.Front.AddPrize(64, Place.On(Spot.TopRight, 64, 80, x: -14, y: 30)),
            bookSpawnTarget = icon.Picture.Transform,
        });
        info.bookSpawnPos = info.spawnPosition;
        return info;
    }

    public static PrizeData[] GetAllPrizes(IEnumerable<PrizeItemData> prizeDatas) =>
        [.. prizeDatas.SelectMany(each => each.GetAllPrizes())];

    public static void ShowBookOfTreasure() =>
        HomeManager.MakeRoomFor(() => BookOfTreasurePopup.Instance!.Show(BookOfTreasureStatus.Instance));

    /// <summary>Right after a level, starts from the progress before it, so that the new books can be animated.</summary>
    public override void StartEvent()
    {
        base.StartEvent();
        bookStatus.UpdateStageData();
        var shown = bookStatus.lastProgress ?? bookStatus.Progress;
        bookStatus.lastProgress = null;
        progressCtrl.SetProgress(shown.value, shown.maxValue);
        SetPrize(shown.prizeData, withEffect: false);
    }

    public void SetPrize(PrizeItemData prizeData, bool withEffect)
    {
        if (withEffect) SetPrizeEffect(prizeData);
        else
        {
            prizeIcon.Tint = Color.White;
            prizeValue.SetData(prizeData);
        }
    }

    /// <summary>Shrinks the old prize away and grows the new one in its place.</summary>
    public void SetPrizeEffect(PrizeItemData prizeData) =>
        EffectManager.Instance!.PlayFadeOutEffect(prizeIcon.Object, ChangeSeconds, Ease.InBack, () =>
        {
            var small = prizeIcon.Transform.LocalScale;
            prizeValue.SetData(prizeData);
            float scale = prizeIcon.Transform.LocalScale.X;
            prizeIcon.Transform.LocalScale = small;
            EffectManager.Instance.PlayFadeInEffect(prizeIcon.Object, scale, ChangeSeconds, Ease.OutBack);
        });

    public override void PlayResultAnimation(int number, Action? onComplete)
    {
        ResultAnimationFinished = onComplete;
        var spawner = SpawnerManager.Instance!.GetSpawnerInstance<BookSpawner>();
        if (bookSpawnPos != null) spawner.SetPosition(bookSpawnPos.Position);
        spawner.SetTarget(bookSpawnTarget);
        spawner.Spawn(StageSpawnItemId.Book, number, OnBookCollected);
    }

    public void OnBookCollected() => StartRoutine(ShowResult());

    IEnumerator ShowResult()
    {
        var passed = bookStatus.progressSequences;
        var prizes = GetAllPrizes(passed.Select(step => step.prizeData));
        bookStatus.ResetProgressSequence();
        if (passed.Count > 0) LifetimeTrackManager.MappingChest(Invt.GetAllPrizeData(prizes), EarnType.from_event, bookStatus.originalID);
        yield return FillBar(passed);
        if (passed.Count == 0) ResultAnimationFinished.SafeInvoke();
        else SpawnerManager.Instance!.GetSpawnerInstance<PrizeSpawner>().SpawnPrizes(prizes, OnPresented);

        void OnPresented()
        {
            UserAssistant.ApplyPenddingRewards(BookOfTreasureStatus.Source);
            ResultAnimationFinished.SafeInvoke();
        }
    }

    IEnumerator FillBar(List<BoTProgressSequence> passed)
    {
        bool isFilling = true;
        ClickPreventer.Instance!.Show(Blocker);
        try
        {
            EffectManager.Instance!.PlayClickEffect(Object);
            collectParticle?.Play();
            AudioAssistant.PlaySoundWhile("Score", () => isFilling);
            foreach (var (index, step) in passed.Index())
            {
                yield return progressCtrl.Fill(step.maxValue, step.maxValue);
                SetPrizeEffect(passed.ElementAtOrDefault(index + 1)?.prizeData ?? bookStatus.prizeItemData);
                if (prizeChangeFx != null) Bursts.Play(prizeChangeFx, prizeValue.Transform, scale: 2);
                AudioAssistant.PlaySound("PrizeOnLand");
            }
            if (bookStatus.ReachEndStage) progressCtrl.SetProgress(bookStatus.numberRequired, bookStatus.numberRequired);
            else yield return progressCtrl.Fill(bookStatus.acquiredNumber, bookStatus.numberRequired);
        }
        finally
        {
            isFilling = false;
            ClickPreventer.Existing?.Hide(Blocker);
        }
    }
}
