using Velkora.Game.Board;
using Velkora.Game.LevelFlow;
using Velkora.Game.Teams;

namespace Velkora.Content.Gallery;

static class LoseExhibits
{
    const string Leave = "pause_popup_button_leave";

    static PlayerStatus Player => PlayerStatus.Instance;
    static LifeObj Lives => Player.lifeInfo;

    [Exhibit("continue", SaveWith.BoxThenBroom)]
    [Exhibit("continue-broom", SaveWith.Broom)]
    [Exhibit("continue-drill", SaveWith.BroomAndDrill)]
    public static void Continue(Stand stand, SaveWith way)
    {
        Start(stand).Lose();
        ContinuePopup.Existing!.Show(ContinueOnConfig.Instance[(int)way]);
    }

    [Exhibit("continue-pack")]
    public static void SecondPackAndReason(Stand stand)
    {
        var game = Start(stand);
        game.Lose();
        game.Tap(ContinuePopup.Existing!.Object.GetBelow<InfoButton>()!.button);
        game.Run(1.5f);
    }

    [Exhibit("give-up-streak", false)]
    [Exhibit("give-up-event", true)]
    public static void Warning(Stand stand, bool isInBattle)
    {
        var game = Start(stand, streak: 3);
        if (isInBattle) game.JoinBattle(stages: 3);
        game.Lose();
        game.Press(Key.Escape);
    }

    [Exhibit("failed", false)]
    [Exhibit("failed-unlimited", true)]
    public static void Failed(Stand stand, bool isUnlimited)
    {
        var game = Start(stand, streak: isUnlimited ? 0 : 3, isUnlimited);
        game.Lose();
        game.GiveUp();
    }

    [Exhibit("failed-late")]
    public static void FailedLate(Stand stand)
    {
        var game = Start(stand, streak: 0);
        var board = ScrewGameManager.Instance!;
        while (board.screwLeftCnt > board.initialScrewCnt / 2)
        {
            board.activeScrews.Find(screw => screw.CanRemove())?.RemoveToStorage(board.freeSpotStorage);
            game.Run(0.2f);
        }
        game.Lose();
        game.GiveUp();
    }

    [Exhibit("streak-lost")]
    public static void LostStreak(Stand stand)
    {
        Start(stand, streak: 4);
        LostStreakPopup.Instance!.Show(ContinueOnConfig.Instance[0]);
    }

    [Exhibit("no-moves")]
    public static void NoMoves(Stand stand)
    {
        Start(stand);
        OutOfMovePopup.Instance!.Show(overlay: true); // so that it stays
    }

    [Exhibit("quit", 0, false)]
    [Exhibit("quit-unlimited", 0, true)]
    [Exhibit("quit-warning", 3, false)]
    public static void Quit(Stand stand, int streak, bool isUnlimited)
    {
        var game = Start(stand, streak, isUnlimited);
        game.Blunder();
        game.Press(Key.Escape);
        game.Tap(Leave);
    }

    [Exhibit("more-lives", 4)]
    [Exhibit("no-lives", 0)]
    [Exhibit("full-lives", 5)]
    public static void MoreLives(Stand stand, int lives)
    {
        var game = Start(stand);
        game.GoHome();
        Lives.Number = lives;
        game.PassTime(TimeSpan.FromSeconds(433));
        game.Runtime.Scenes.Find<LifeInfo>()!.ShowLifePopup();
    }

    [Exhibit("lives", true)]
    [Exhibit("lives-no-team", false)]
    public static void FreeLives(Stand stand, bool hasTeam)
    {
        Start(stand).GoHome();
        ClanStatus.Instance.clanJoined = hasTeam;
        foreach (var (name, face) in new[] { ("Mirabel", 2007), ("Sunny", 6), ("Okapi", 3004), ("Lena & Max", 1011) })
            Lives.AddReceivedLive(new() { name = name, avatarId = face });
        FreeLifePopup.Open();
    }

    [Exhibit("lives-join-team")]
    public static void WayToTeam(Stand stand)
    {
        stand.Start(level: 43).GoHome();
        FreeLifePopup.Open();
    }

    [Exhibit("booster", ItemID.DrillBooster, 0)]
    [Exhibit("booster-box", ItemID.OpenBox, 1)]
    public static void Booster(Stand stand, ItemID item, int bought)
    {
        Start(stand);
        BoosterBuyPopup.Open(item, bought, null);
    }

    static RunningGame Start(Stand stand, int streak = 0, bool isUnlimited = false)
    {
        var game = stand.Start(level: 11, coins: 2450);
        if (!isUnlimited) Lives.ClearInfiniteTime();
        (Player.WinStreak, Player.RewardWinStreakClaim) = (streak, streak / 2);
        return game;
    }
}
