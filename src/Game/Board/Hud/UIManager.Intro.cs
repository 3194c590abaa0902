namespace Velkora.Game.Board;

// The intro of a level: the model turns, its screws are counted, and the UI appears.
public sealed partial class UIManager
{
    const float fadeInDuration = 0.5f;

    /// <summary>The parts of the UI that fade in when the level begins.</summary>
    public required CanvasGroup[] canvasGroups { get; init; }

    public required Animator animOverlayCanvas { get; init; }

    /// <summary>The place where the screws are counted, and the dimmer that darkens the view meanwhile.</summary>
    public required Transform transScrewStart { get; init; }
    public required Dimmer imgTransparent { get; init; }

    /// <summary>Whether all of the UI has appeared.</summary>
    public bool UIShowCompleted { get; private set; }

    public bool ShowedScrewIntro
    {
        get => Runtime.Preferences.GetInt("ShowedIntro") == 1;
        set => Runtime.Preferences.Set("ShowedIntro", value ? 1 : 0);
    }

    IEnumerator ShowPlayView()
    {
        var camera = CameraController.Instance!;
        camera.ZoomEnable = false;
        while (!camera.CameraIntroCompleted) yield return null;
        ActiveScrewCount(true);
        if (!ShowedScrewIntro) yield return AnimateScrewCounter();
        HandleOnScrewNumberUpdate(Board.screwLeftCnt, Board.initialScrewCnt);

        ShowedScrewIntro = true;
        animOverlayCanvas.Play("ui_in");
        boxController.SortBoxes();
        camera.ZoomEnable = true;
        if (Board.levelData!.levelHardMark is LevelMark.Hard or LevelMark.SuperHard) WarnOfHardLevel(Board.levelData.levelHardMark);
        foreach (var group in canvasGroups) group.FadeTo(1, fadeInDuration).Ease(Ease.Linear);
        yield return Wait.Seconds(fadeInDuration);
        UIShowCompleted = true;
        Project.OnUIShowComplete.SafeInvoke();
    }

    /// <summary>Pops up the counter over the model, lets it run up to the number of screws, and moves it to its corner.</summary>
    IEnumerator AnimateScrewCounter()
    {
        var counter = (RectTransform)objScrewCount.Transform;
        var start = transScrewStart.LocalPosition - counter.LocalPosition;
        var path = Curve.Through(start, 0.7f * start + new Vector3(100, 150, 0), Vector3.Zero);
        MoveCounter(0);
        ShowCount(0);
        imgTransparent.FadeIn();
        var counting = Runtime.Tweens.Counter(0, curScrewCount, 0.5f, ShowCount, this).Delay(0.1f);
        AudioAssistant.PlaySoundWhile("ScoreRepeat", () => !counting.IsDone && !IsDestroyed);
        counter.LocalScale = new(0.1f);
        yield return counter.ScaleTo(2, 0.3f).Ease(Ease.OutBack);

        AudioAssistant.PlaySound("PrizeAppear");
        yield return Wait.Seconds(0.5f);

        imgTransparent.FadeOut();
        counter.ScaleTo(1, 0.5f).Ease(Ease.OutSine);
        yield return Runtime.Tweens.Value(0, 1, 0.5f, MoveCounter, this).Ease(Ease.InOutSine);
        imgTransparent.Hide();

        void MoveCounter(float share) => counter.Shift = path.At(share).AsVector2();
        void ShowCount(int count) => screwCntText.Text = $"{count}/{count}";
    }
}
