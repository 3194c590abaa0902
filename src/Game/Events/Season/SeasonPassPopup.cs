namespace Velkora.Game.Events;

/// <summary>The season pass's page. It opens in the state that the player last saw, and then animates what the keys have earned.</summary>
public sealed class SeasonPassPopup : EventPopup<SeasonPassPopup>
{
    public const string Title = "season_popup_text_title";

    const string Blocker = "SeasonPassUnlock";

    public required SeasonPassItemManager seasonPassManager;
    public required SeasonNumProgessCtrl seasonNumProgressCtrl;

    /// <summary>The objects shown with the golden pass, and those shown while it is for sale.</summary>
    public required SceneObject[] activatedObjs, notActivatedObjs;

    SeasonPassStatus seasonPassStatus => (SeasonPassStatus)status!;

    public static SeasonPassPopup Build()
    {
        var page = new EventPage(Title);
        var track = SeasonPassItemManager.Build(page.Root, y: 72);
        var activate = page.Root.AddButton(
            ButtonLook.Green, "season_popup_button_activate", "ticket-gold", ButtonSize.Large, Place.On(Spot.Bottom, 780, 172, y: 90));
        activate.Clicked.Add(OnActivateSeasonPass);
        return page.Frame.Finish(new SeasonPassPopup
        {
            seasonPassManager = track,
            seasonNumProgressCtrl = SeasonNumProgessCtrl.Build(page.Root, Place.Top(72, 150, 322, 190)),
            activatedObjs = [AddGoldenPass(page.Root)],
            notActivatedObjs = [activate.Object],
            btnInfo = page.Info,
        }.WithTimeLabel(page.Time));
    }

    public static void OnSeasonPassInfo() => SeasonPassInfoPopup.Instance!.Show();

    public static void OnActivateSeasonPass() => UnlockSeasonPassPopup.Instance!.Show(seasonPassActivate: null);

    public override void ShowPopup(EventStatus status, Action? onShowComplete, Action? onHideComplete)
    {
        base.ShowPopup(status, onShowComplete, onHideComplete);
        seasonPassStatus.onActivateGoldenPass.AddOnce(OnSeasonPassActivateCallback);
        if (seasonPassStatus.LastProgressData == null) seasonPassStatus.SaveLastProgress(); // there is nothing to catch up on
        var seen = seasonPassStatus.LastProgressData!;
        seasonNumProgressCtrl.SetProgress(seen);
        ShowVipStatus();
        LoadSeasonPassData(seen, () => StartRoutine(CatchUp(seen)));
    }

    public override void Hide()
    {
        base.Hide();
        seasonPassManager.ShowFxs(false);
        SlideHomeIn();
    }

    public override void OnShowByOthers() => seasonPassManager.ShowFxs(true);

    public override void OnHideByOthers() => seasonPassManager.ShowFxs(false);

    public void OnSeasonPassActivateCallback()
    {
        ShowVipStatus();
        seasonPassManager.UnlockGoldenPass();
    }

    public void ShowVipStatus()
    {
        foreach (var each in activatedObjs) each.Active = seasonPassStatus.GoldenPassActivated;
        foreach (var each in notActivatedObjs) each.Active = seasonPassStatus is { GoldenPassActivated: false, IsFinished: false };
    }

    /// <summary>Creates new entries each time, because the old ones may belong to another season or another save.</summary>
    public void LoadSeasonPassData(SeasonPassProgressData seen, Action? onLoadDone)
    {
        var stages = seasonPassStatus.keyNumSeason.Select((_, stage) => new SeasonPassItemData(seasonPassStatus, stage, seen));
        WQItemDataBase[] entries = [new SeasonPassItemHeaderData(), .. stages, SeasonPassItemManager.GetLastItemData(seasonPassStatus)];
        seasonPassManager.SetData(entries, updateImmediate: !seasonPassManager.IsEmpty(), onLoadDone);
    }

    /// <summary>Coroutine that opens the lock with the new keys, and moves it on to the stage that they have reached.</summary>
    public IEnumerator AnimateUnlockSeason(int from, int to)
    {
        var (track, bar, keys) = (seasonPassManager, seasonNumProgressCtrl, seasonPassStatus.acquiredKey);
        ClickPreventer.Instance!.Show(Blocker);
        try
        {
            yield return track.ScrollToCurrentNumberItem();
            yield return bar.SetSeasonProgress(from, to, track.GetSeasonNumberData(), keys);
            bar.SetProgress(seasonPassStatus.Progress);
            if (track.currentNumberItem is { } row) yield return bar.SpawnStarTrail(row.objLock.Transform);
            yield return track.PlayCurItemUnlockEffect();
            track.PlayProgress(from, to, keys, duration: 1);
            yield return track.ScrollToIndex(to, duration: 1);
            yield return track.PutDelimiter(to, withAnimation: true);
            track.UnlockFrom(from, to);
            SeasonNumProgessCtrl.SaveProgress();
        }
        finally { ClickPreventer.Existing?.Hide(Blocker); }
    }

    protected override void OnInfoClick() => OnSeasonPassInfo();

    protected override void OnStateChange(EventStatus.EventState state)
    {
        if (isShowed) ShowVipStatus();
    }

    /// <summary>Pays out everything still waiting, and starts the next season at once, so that the next level counts towards it.</summary>
    protected override void OnEventFinishedClose()
    {
        if (seasonPassStatus.IsStarted) // a restored save may have no season running
        {
            if (seasonPassStatus.GetUnclaimedPrizes() is { Length: > 0 } prizes) PrizePresenter.ShowChest(prizes);
            seasonPassStatus.Close();
        }
        EventManager.Instance?.CheckEventStart();
    }

    protected override void OnDisable()
    {
        (status as SeasonPassStatus)?.onActivateGoldenPass.Remove(OnSeasonPassActivateCallback);
        base.OnDisable();
    }

    static SceneObject AddGoldenPass(RectTransform page)
    {
        var plate = ButtonLook.Gold.Plate(ButtonSize.Large) with { Glint = null };
        var pass = page.AddShape(plate, Place.On(Spot.Bottom, 820, 168, y: 92)).Rect;
        pass.AddPicture("ticket-gold", 176, Place.On(Spot.Left, 176, 176, x: 44));
        pass.AddText(UnlockSeasonPassPopup.Title, Lettering.Outlined(60, 7, 5, 2).On(Palette.GoldEdge), Place.Fill(236, 20, 166, 20));
        pass.AddTick(96, Place.On(Spot.Right, 96, 96, x: 50, y: -4));
        return pass.Object;
    }

    IEnumerator CatchUp(SeasonPassProgressData seen)
    {
        var season = seasonPassStatus;
        if (seen.seasonNumber < season.currentSeasonNumber) yield return AnimateUnlockSeason(seen.seasonNumber, season.currentSeasonNumber);
        else if (season.ReachEndStage && seen.value != season.TempBankKey) yield return FillBank();
        else if (seen.value != season.acquiredKey)
        {
            seasonNumProgressCtrl.Fill(season.acquiredKey, season.KeyNumRequire);
            seasonPassManager.SetCurrentItemProgress(season.acquiredKey, season.KeyNumRequire);
        }
    }

    IEnumerator FillBank()
    {
        var (season, bar) = (seasonPassStatus, seasonNumProgressCtrl);
        int keys = season.TempBankKey;
        season.ResetTempBankKey();
        yield return bar.Fill(keys, season.KeyNumRequire, bar.PlayPassSeasonFx);
        if (season.acquiredKey >= season.KeyNumRequire) bar.SetProgress(season.acquiredKey, season.acquiredKey);
        else yield return bar.Fill(season.acquiredKey, season.KeyNumRequire);
    }
}
