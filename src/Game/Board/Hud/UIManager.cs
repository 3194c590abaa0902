namespace Velkora.Game.Board;

/// <summary>What stands above the board: how many screws are left, which level it is, and the way to a pause.</summary>
public sealed class UIManager : ScrewPuzzleTemplate.Singleton<UIManager>
{
    const float fadeInDuration = 0.5f;

    public required Label screwCntText { get; init; }
    public required LocalizedText localLevelText { get; init; }
    public required Button pauseButton { get; init; }
    public required BoxController boxController { get; init; }

    /// <summary>What shows itself when the level begins.</summary>
    public required CanvasGroup[] canvasGroups { get; init; }

    /// <summary>All of it has come.</summary>
    public bool UIShowCompleted { get; private set; }

    public static UIManager Build(Scene scene, BoxController boxes, CanvasGroup strips)
    {
        var row = (RectTransform)scene.Add(new SceneObject("Top", transform: new RectTransform())).Transform;
        row.Object.Add(new Canvas { Order = BoardOrder.Strips });
        var counter = row.AddCounter("screw", hasMore: false, overhang: 12, place: Place.At(44, 54, 270, Counter.Height));
        var level = row.AddText("level_button_home", Lettering.Title, Place.On(Spot.Top, 440, 90, y: 42));
        var corner = Place.On(Spot.TopRight, 116, 116, 44, 40);
        var pause = row.AddButton(ButtonLook.Violet, icon: "pause", size: ButtonSize.Square, place: corner);
        pause.Shortcut = Key.Escape;
        return row.Object.Add(new UIManager
        {
            screwCntText = counter.Text,
            localLevelText = level.Get<LocalizedText>()!,
            pauseButton = pause,
            boxController = boxes,
            canvasGroups = [strips, row.Object.Add(new CanvasGroup())],
        });
    }

    protected override void OnStart()
    {
        var board = ScrewGameManager.Instance!;
        Listen(board.OnScrewNumberUpdate, HandleOnScrewNumberUpdate);
        HandleOnScrewNumberUpdate(board.screwLeftCnt, board.initialScrewCnt);
        localLevelText.replaceValueFirst = $"{PlayerStatus.Instance.Level}";
        localLevelText.OnLanguageChange();
        Listen(pauseButton.Clicked, () => GameManager.Instance?.OnPause());
        foreach (var group in canvasGroups) group.Alpha = 0;
        if (board.levelLoaded) OnLevelLoaded();
        else Listen(Project.OnLevelLoaded, OnLevelLoaded);
    }

    void HandleOnScrewNumberUpdate(int screwLeftCnt, int totalScrew) => screwCntText.Text = $"{screwLeftCnt}/{totalScrew}";

    void OnLevelLoaded() => StartRoutine(ShowPlayView());

    IEnumerator ShowPlayView()
    {
        var camera = CameraController.Instance!;
        camera.ZoomEnable = false;
        while (!camera.CameraIntroCompleted) yield return null;
        boxController.SortBoxes();
        camera.ZoomEnable = true;
        foreach (var group in canvasGroups) group.FadeTo(1, fadeInDuration).Ease(Ease.Linear);
        yield return Wait.Seconds(fadeInDuration);
        UIShowCompleted = true;
        Project.OnUIShowComplete.SafeInvoke();
    }
}
