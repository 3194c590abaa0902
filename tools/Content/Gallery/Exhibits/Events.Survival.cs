using Velkora.Game.Board;
using Velkora.Game.Events;
using static Velkora.Game.Events.SurvivalBattlePopup;

namespace Velkora.Content.Gallery;

static class SurvivalExhibits
{
    const string Join = "survivalstart_button_join";

    [Exhibit("survival-join")]
    public static void Invitation(Stand stand)
    {
        stand.Start(level: 16).UntilOnline();
        stand.Game.GoHome();
    }

    [Exhibit("survival-join-wait", 0)]
    [Exhibit("survival-join-ended", 3)]
    public static void AfterAFall(Stand stand, int daysLater)
    {
        AtHome(stand, stages: 2).OnLose();
        if (daysLater > 0) stand.Game.PassTime(TimeSpan.FromDays(daysLater));
        SurvivalBattleJoinPopup.Open();
    }

    [Exhibit("survival-find", 4.2f)]
    [Exhibit("survival-finding", 1.8f)]
    public static void Find(Stand stand, float seconds)
    {
        Invitation(stand);
        stand.Game.Tap(Join);
        stand.Delay = seconds;
    }

    [Exhibit("survival-tutorial")]
    public static void Tutorial(Stand stand)
    {
        Find(stand, 1.5f);
        stand.Game.Tap("start_popup_button_continue");
    }

    [Exhibit("survival-start", 0, -1)]
    [Exhibit("survival-board", 3, 0)]
    [Exhibit("survival-hint", 5, 2)]
    [Exhibit("survival-unclaimed", 7, -1)]
    public static void Look(Stand stand, int stages, int bubble)
    {
        var board = Board(stand, stages, State.None);
        stand.Game.Run(0.5f);
        if (bubble >= 0) stand.Game.Tap(board.infoPopups[bubble]);
    }

    [Exhibit("survival-jump", 0, State.Win, 1.95f)]
    [Exhibit("survival-thrown", 2, State.Win, 2.62f)]
    [Exhibit("survival-splash", 0, State.Win, 3.4f)]
    [Exhibit("survival-sinking", 4, State.Win, 3.75f)]
    [Exhibit("survival-arrived", 6, State.Win, 5.4f)]
    [Exhibit("survival-lost", 3, State.Lose, 3f)]
    [Exhibit("survival-win", 6, State.Win, 8.5f)]
    public static void Stage(Stand stand, int stages, State state, float seconds)
    {
        Board(stand, stages, state);
        stand.Delay = seconds;
    }

    [Exhibit("survival-rules")]
    public static void Rules(Stand stand)
    {
        var board = Board(stand, stages: 3, State.None);
        stand.Game.Run(0.5f);
        stand.Game.Tap(board.btnInfo!);
    }

    [Exhibit("survival-win-screen")]
    public static void Icon(Stand stand)
    {
        stand.Start(level: 17).JoinBattle(stages: 2);
        GameManager.Instance!.OnGameResult(isWon: true);
        stand.Delay = 4;
    }

    static SurvivalBattleStatus AtHome(Stand stand, int stages)
    {
        var battle = stand.Start(level: 17).JoinBattle(stages);
        stand.Game.GoHome();
        return battle;
    }

    static SurvivalBattlePopup Board(Stand stand, int stages, State state)
    {
        var battle = AtHome(stand, stages);
        if (state == State.Lose) battle.OnLose();
        return Open(state, "home_screen", "user_click")!;
    }
}
