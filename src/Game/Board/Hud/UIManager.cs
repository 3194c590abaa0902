namespace Velkora.Game.Board;

/// <summary>The HUD around the board: the screw counter, the level number, the pause button and the boosters.</summary>
public sealed partial class UIManager : ScrewPuzzleTemplate.Singleton<UIManager>
{
    /// <summary>The number of screws at the start of the level.</summary>
    int curScrewCount;

    /// <summary>The top row and the boosters.</summary>
    public required CanvasGroup[] edges { get; init; }

    public required Counter objScrewCount { get; init; }
    public required LocalizedText localLevelText { get; init; }

    /// <summary>Shows how hard the level is.</summary>
    public required StateChangeManager levelStateManager { get; init; }

    public required Button pauseButton { get; init; }
    public required Button removeAdsPopupButton { get; init; }
    public required BoxController boxController { get; init; }
    public required SceneObject bottomPanel { get; init; }
    public required BoosterButton[] boosterButtons { get; init; }

    /// <summary>The areas that shrink to make room for a banner.</summary>
    public required List<RectTransform> rectSafeAreas { get; init; }

    /// <summary>Darkens everything except what the player has to choose from.</summary>
    public required Dimmer imgTopTransparent { get; init; }

    public Label screwCntText => objScrewCount.Text;

    RectTransform screenSpaceCanvasRect => (RectTransform)Transform;

    static ScrewGameManager Board => ScrewGameManager.Instance!;

    public BoosterButton ButtonOf(ItemID booster) => boosterButtons.First(button => button.boosterID == booster);

    public void HandleOnScrewNumberUpdate(int screwLeftCnt, int totalScrew)
    {
        curScrewCount = totalScrew;
        screwCntText.Text = $"{screwLeftCnt}/{totalScrew}";
    }

    public void RefreshBoosterButton()
    {
        foreach (var button in boosterButtons) button.RefreshCountText();
    }

    public void ActiveScrewCount(bool isShown) => objScrewCount.Object.Active = isShown;

    public void HideLowerPanel() => bottomPanel.Active = false;

    public void ShowLowerPanel() => bottomPanel.Active = true;

    /// <summary>Returns where a point of the model appears on the canvases.</summary>
    public Vector3 GetHammerPos(Vector3 objectPos) => screenSpaceCanvasRect.Project(objectPos);

    /// <summary>Darkens everything except these objects and the top row, and blocks touches on the rest.</summary>
    public void FocusOnObjects(IEnumerable<RectTransform> objects)
    {
        if (!imgTopTransparent.Object.Active) ShowTopTransparent(true);
        foreach (var each in objects) imgTopTransparent.Frame(each);
    }

    public void ReleaseFocusObjects() => ShowTopTransparent(false);

    public void ShowTopTransparent(bool show, Action? onFinish = null)
    {
        var fade = show ? imgTopTransparent.FadeIn() : imgTopTransparent.FadeOut();
        if (onFinish != null) fade.Then(onFinish);
        if (!show) imgTopTransparent.Hide();
    }

    /// <summary>Shows something over the board that isn't handled by the popup manager.</summary>
    public void OpenPopUp(Template popUp) => popUp.Build().Transform.SetParent(Transform, keepWorld: false);

    protected override void OnStart()
    {
        Listen(Board.OnGameResult, OnGameResult);
        Listen(Board.OnScrewNumberUpdate, HandleOnScrewNumberUpdate);
        HandleOnScrewNumberUpdate(Board.screwLeftCnt, Board.initialScrewCnt);
        ShowLevelNumber();
        Listen(pauseButton.Clicked, () => GameManager.Instance?.OnPause());
        Listen(Project.OnBoosterButtonNeedRefresh, RefreshBoosterButton);
        Listen(PopupManager.OnShowPopupCountChanged, _ => MakeRoomForCoins());
        FollowAds();
        ActiveScrewCount(false);
        foreach (var group in canvasGroups) group.Alpha = 0;
        if (Board.levelLoaded) OnLevelLoaded();
        else Listen(Project.OnLevelLoaded, OnLevelLoaded);
    }

    /// <summary>Hides the top row and the boosters while a popup with a coin counter is open, because it needs their space.</summary>
    void MakeRoomForCoins()
    {
        bool isTaken = PopupManager.Instance!.popupStacks.Exists(popup => popup.Object.GetBelow<CoinInfo>() != null);
        foreach (var edge in edges)
        {
            Runtime.Tweens.Kill(edge);
            edge.FadeTo(isTaken ? 0 : 1, 0.2f).InRealTime();
        }
    }

    void OnLevelLoaded()
    {
        levelStateManager.ChangeState($"{Board.levelData!.levelHardMark}");
        StartRoutine(ShowPlayView());
        OfferToRemoveAds();
    }

    /// <summary>After a win, makes the screw counter run up in the next level's intro. A retry skips that.</summary>
    void OnGameResult(ScrewGameManager sender, bool win)
    {
        if (win) ShowedScrewIntro = false;
    }
}
