namespace Velkora.Game.Board;

// The lessons that belong to a certain level: the very first one, and those that introduce a booster.
public sealed partial class TutorialManager
{
    const string lv1Text_1 = "Pick screws that match the tray color to collect them", keyLv1Text_1 = "tut_gamescene_gamelogic_001";
    const string lv1Text_2 = "Drag on screen to rotate the scene", keyLv1Text_2 = "tut_gamescene_gamelogic_002";
    const string lv1Text_3 = "Place all the screws onto their corresponding boxes to complete the level";
    const string keyLv1Text_3 = "tut_gamescene_gamelogic_003";

    const float delayBroomTut = 1;

    static readonly BoosterLesson[] boosterLessons =
    [
        new(ItemID.DrillBooster, "Use the drill to drill another free screw spot", "tut_gamescene_drill_003"),
        new(ItemID.BroomBooster, "Use the broom to clear all screws from the free spots", "tut_gamescene_broom_003"),
        new(ItemID.MagnetBooster, "Use the magnet to remove all screw matching the first box", "tut_gamescene_magnet_003"),
        new(ItemID.HammerBooster, "Use the hammer to break a piece and collect its screw", "tut_gamescene_hammer_002"),
    ];

    /// <summary>Whether a screw was removed, a booster was used or its button was clicked since a lesson began to wait for that.</summary>
    bool waitRemoveScrew, waitUseBooster, waitClickBooster;

    /// <summary>The booster that is being taught, until it has been used.</summary>
    public ItemID boosterTut { get; set; }

    /// <summary>The booster that is being taught, if any. Also works where there is no tutorial manager.</summary>
    public static ItemID TaughtBooster => Instance?.boosterTut ?? ItemID.None;

    /// <summary>True while the popup that announces a booster is open. The popup resets this when it closes.</summary>
    public bool showingUnlock { get; set; }

    /// <summary>Whether the player is being asked to do something with a booster, so that no other message may interrupt.</summary>
    public bool IsBusy => boosterTut != ItemID.None || Board.IsUsingMaget || Board.IsUsingHammer;

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static UserInteractions Interactions => UserInteractions.Instance!;
    static UIManager Hud => UIManager.Instance!;

    public void ShowTut(int level)
    {
        if (level == 1) StartRoutine(TeachFirstLevel());
        else if (Array.Find(boosterLessons, lesson => lesson.IsDueAt(level)) is { } lesson) StartRoutine(Teach(lesson));
        StartRoutine(PlayerStatus.Instance.ShowedTutTransparent ? HintAtBoosters() : TeachSeeingThrough());
    }

    protected override void OnStart()
    {
        Listen(Project.OnScrewRemoved, _ => waitRemoveScrew = true);
        Listen(Project.OnBoosterUse, _ => waitUseBooster = true);
        Listen(Project.OnBoosterButtonClick, _ => waitClickBooster = true);
        if (Board.levelLoaded) OnLevelLoaded();
        else Listen(Project.OnLevelLoaded, OnLevelLoaded);
    }

    static IWait WaitForInterface() => Wait.Until(() => Hud.UIShowCompleted);

    void OnLevelLoaded()
    {
        if (PopupManager.Instance != null) ShowTut(PlayerStatus.Instance.Level);
    }

    IEnumerator TeachFirstLevel()
    {
        Interactions.lockRotation = true;
        Hud.HideLowerPanel();
        Report(keyLv1Text_1);
        yield return WaitForInterface();

        ShowTutText(lv1Text_1, keyLv1Text_1, showHigh: false);
        PointAtFirstScrew();
        waitRemoveScrew = Board.HasStarted; // a quick player may not have waited to be told
        while (!waitRemoveScrew) yield return null;
        Interactions.lockRotation = false;
        yield return Wait.Seconds(0.2f);

        HideTut();
        Report(keyLv1Text_2);
        ShowTutText(lv1Text_2, keyLv1Text_2, showHigh: false);
        ShowTutArrow();
        while (!Interactions.isDragging) yield return null;

        Report(keyLv1Text_3);
        HideTut();
        ShowTutText(lv1Text_3, keyLv1Text_3, showHigh: false);
        while (Board.screwLeftCnt > 0) yield return null;
        HideTut(keyLv1Text_3);

        static void Report(string key) => WQAnalytic.DataBucketTutorialAction("click", key, 0);
    }

    void PointAtFirstScrew()
    {
        if (Board.activeScrews.Find(each => each.Name == LevelModel.LessonScrew) is not { } screw)
        {
            ShowHandTut(Vector3.Zero, isHoldAnim: false);
            return;
        }
        PointAt(screw.Transform, radius: 76);
        if (Board.GetMatchingColorBox(screw.ScrewColor) is { } box) dimmer.Frame((RectTransform)box.Transform);
    }

    IEnumerator Teach(BoosterLesson lesson)
    {
        (boosterTut, waitUseBooster, showingUnlock) = (lesson.Booster, false, true);
        lesson.Button.RefreshCountText();
        Interactions.lockRotation = Interactions.lockClick = true;
        lesson.Report(0);
        yield return WaitForInterface();
        while (!Board.boosterUseComplete) yield return null; // the free one of a win streak may still be running
        while (PopupManager.Instance!.CurrentPopupNumber > 0) yield return null;
        Announce(lesson.Booster);
        while (showingUnlock) yield return null;

        yield return lesson.Booster switch
        {
            ItemID.DrillBooster => TeachDrill(lesson),
            ItemID.BroomBooster => TeachBroom(lesson),
            ItemID.MagnetBooster => TeachMagnet(lesson),
            _ => TeachHammer(lesson),
        };
        boosterTut = ItemID.None;
        lesson.Button.RefreshCountText();
        Interactions.lockRotation = Interactions.lockClick = false;
        lesson.Stock.UnlockShowed = true;
    }

    IEnumerator TeachDrill(BoosterLesson lesson)
    {
        lesson.Report(1);
        AskFor(lesson);
        while (!waitUseBooster) yield return null;
        lesson.Report(2);
        HideTut();
    }

    /// <summary>
    /// Teaches the broom. It first moves some screws to the free spots, to have something to sweep. If the level has no suitable
    /// screws, the lesson ends by itself.
    /// </summary>
    IEnumerator TeachBroom(BoosterLesson lesson)
    {
        HideTut();
        var wanted = Board.AllBoxesColor();
        foreach (var screw in Board.activeScrews.Where(screw => !wanted.Contains(screw.ScrewColor)).Take(3).ToArray()) screw.RemoveScrew();
        lesson.Report(1);
        yield return Wait.Seconds(delayBroomTut);

        lesson.Report(2);
        AskFor(lesson);
        while (!waitUseBooster && Board.freeSpotLeft < Board.freeSpots.Count) yield return null;
        lesson.Report(3);
        HideTut();
    }

    IEnumerator TeachMagnet(BoosterLesson lesson)
    {
        lesson.Report(1);
        while (!waitUseBooster)
        {
            if (!Board.IsUsingMaget) AskFor(lesson);
            while (!Board.IsUsingMaget) yield return null;
            lesson.Report(2);
            HideHandTut();
            while (Board.IsUsingMaget) yield return null;
        }
        lesson.Report(3);
    }

    IEnumerator TeachHammer(BoosterLesson lesson)
    {
        lesson.Report(1);
        if (!Board.IsUsingHammer) AskFor(lesson);
        waitClickBooster = false;
        while (!Board.IsUsingHammer) yield return null;
        lesson.Report(2);
        HideHandTut();
        Interactions.lockClick = false;
        while (!waitUseBooster) yield return null;
        lesson.Report(3);
        while (Interactions.lockUnclick) yield return null; // until the hammer has struck
    }

    void AskFor(BoosterLesson lesson)
    {
        HideTut();
        ShowTutText(lesson.Text, lesson.Key, showHigh: false);
        textBox.AnchoredPosition = overHandTextPos;
        PointAt(lesson.Button.Transform, radius: 138);
    }

    sealed record BoosterLesson(ItemID Booster, string Text, string Key)
    {
        public BoosterButton Button => Hud.ButtonOf(Booster);
        public BoosterData Stock => BoosterStatus.Instance.GetBoosterData(Booster);

        public bool IsDueAt(int level) => BoosterConfig.Instance[Booster]?.unlockLevel == level && !Stock.UnlockShowed;

        public void Report(int step) => WQAnalytic.DataBucketTutorialAction("booster", Key, step);
    }
}
