using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Week;

// What the player does in and around a level.
partial class Newcomer
{
    /// <summary>The coins for a win, by the level's mark.</summary>
    protected readonly Dictionary<LevelMark, int> awards = new()
    {
        [LevelMark.Normal] = 25,
        [LevelMark.Hard] = 50,
        [LevelMark.SuperHard] = 80,
    };

    int winsInARow;

    protected static ScrewGameManager Board => ScrewGameManager.Instance!;
    protected static LevelMark Mark => Board.levelData!.levelHardMark;
    protected static TutorialManager Guide => TutorialManager.Instance!;
    protected static LifeObj Lives => Me.lifeInfo;

    /// <summary>The coins for wins in a row. From the sixth on, there is a drill instead, which the next level uses by itself.</summary>
    int StreakCoins => winsInARow switch { 2 or 3 => 20, 4 or 5 => 40, _ => 0 };

    static bool CanPlay => SceneLoader.Instance!.IsGameScene
        && ScrewGameManager.Existing is { IsGameEnd: false }
        && UIManager.Existing is { UIShowCompleted: true } hud
        && BoardPlay.IsInReach(hud.pauseButton);

    protected void AwaitLevel() => game.Until(() => CanPlay, what: $"level {Me.Level}");

    /// <summary>Wins one level after another, none of which leads home, until this one is next.</summary>
    protected void WinUpTo(int level)
    {
        while (Me.Level < level) Win();
    }

    protected void Win(bool watchesAd = false)
    {
        AwaitLevel();
        new BoardOptions().WinGame();
        Collect(watchesAd);
    }

    protected void WinScrewByScrew()
    {
        AwaitLevel();
        BoardPlay.Win(game);
        Collect();
    }

    protected void Collect(bool watchesAd = false)
    {
        var (won, award) = (Board, awards[Mark]);
        bool isInBattle = SurvivalBattleStatus.Instance.HasJoined;
        var popup = AwaitPopup<WinPopup>();
        winsInARow++;
        if (StreakCoins > 0) purse.Earn(StreakCoins, popup.winStreakPopup);
        purse.Earn(watchesAd ? Multiply(popup, award) : award, popup.txtCoin);
        Tap(popup.btnContinue);
        game.Until(() => !popup.isShowed, what: "the coins of the win");
        Assert.Equal((purse.Coins, purse.Coins), (Me.Coin, popup.coinInfo.coinNum));
        if (isInBattle) LeaveBattleBoard();
        game.Until(() => won.IsDestroyed || PopupManager.Instance!.CurrentPopupNumber > 0 || AdsManager.Instance!.IsPause, what: "more");
    }

    protected void LearnBooster(ItemID booster)
    {
        Tap("unlock_popup_button_try");
        game.Until(() => Guide.HandPosition != null, what: "the hand");
        Assert.Equal(booster, Guide.boosterTut);
        game.Host.Tap(Guide.HandPosition!.Value);
        game.Run(0.5f);
        if (booster == ItemID.MagnetBooster) game.Tap(Board.boxes[1].Look.Button);
        if (booster == ItemID.HammerBooster) game.Host.Tap(BoardPlay.FindPiece()!.Value);
        game.Until(() => !Guide.IsBusy, what: $"the end of the lesson of the {booster}");
    }

    protected void TapAScrew()
    {
        AwaitLevel();
        int left = Board.screwLeftCnt;
        game.Host.Tap(BoardPlay.FindFreeScrew()!.Value);
        game.Until(() => Board.screwLeftCnt < left, what: "the screw");
    }

    protected void RunOutOfSpace()
    {
        TapAScrew();
        game.Until(() =>
        {
            if (!Board.IsBoxRecycling) BoardPlay.FillSpots(1);
            return Board.IsGameEnd;
        }, what: "the last free spot to be taken");
        AwaitPopup<ContinuePopup>();
    }

    protected void GiveUp()
    {
        while (game.Shows<ContinuePopup>()) Tap(AwaitPopup<ContinuePopup>().btnClose!);
        LoseStreak();
    }

    /// <summary>Leaves the level. Before the first screw, that costs nothing.</summary>
    protected void LeaveLevel()
    {
        AwaitLevel();
        if (Board.HasStarted) LoseStreak();
        game.Leave();
        AwaitHome();
    }

    protected void LeaveBattleBoard()
    {
        var board = AwaitPopup<SurvivalBattlePopup>();
        game.Until(() => !board.isAnimating, what: "the jump");
        game.Host.Tap(anywhere);
    }

    protected void LoseStreak() => winsInARow = 0;

    /// <summary>Multiplies the coins of a win. The pointer decides by how much.</summary>
    int Multiply(WinPopup popup, int award)
    {
        Tap(popup.btnAds);
        int promised = int.Parse(popup.pointerMovement.coinText!.Text);
        Assert.Contains(promised, new[] { 2 * award, 3 * award, 5 * award });
        WatchAd();
        game.Until(() => popup.txtCoin.Text != $"+{award}", what: "the multiplied award");
        return promised;
    }
}
