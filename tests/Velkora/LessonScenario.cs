using Velkora.Harness;
using Velkora.Game;
using Velkora.Game.Board;
using Velkora.Game.LevelFlow;
using static Velkora.Tests.RealMouse;
using static Velkora.Tests.Scenarios;

namespace Velkora.Tests;

/// <summary>
/// A standalone program: the game at a level, with a new player who uses the real mouse to do what the lessons ask for. It writes to
/// the terminal what the guide says, and how it ended.
/// </summary>
static class LessonScenario
{
    /// <summary>After turning the model this many times in vain, the player also takes a screw that fits no box.</summary>
    const int Patience = 15;

    static TutorialManager Guide => TutorialManager.Instance!;
    static ScrewGameManager Board => ScrewGameManager.Instance!;

    /// <param name="data">With a data folder, the game also tracks its own events. No backend answers.</param>
    /// <param name="afterwards">What the player does when the lesson is over.</param>
    public static void Run(int level, string? data, Func<IEnumerator>? afterwards = null)
    {
        Open(new RuntimeOptions { Device = new SystemClock(), DataFolder = data }, play: () => Learn(level, afterwards), build: () =>
        {
            AnalyticsManager.sb_CanTrack = data != null;
            AppScene.Build();
            PlayerStatus.Instance.SetLevel(level);
            SceneLoader.Instance!.Init();
        });
    }

    static IEnumerator Listen()
    {
        for (string? said = null; ; said = TutorialManager.Instance?.CurrentMessageKey)
        {
            while (TutorialManager.Instance?.CurrentMessageKey == said) yield return null;
            Report(TutorialManager.Instance?.CurrentMessageKey?.Replace("tut_gamescene_", ""));
        }
    }

    static IEnumerator Learn(int level, Func<IEnumerator>? afterwards)
    {
        Runtime.Current.Routines.Start(Listen());
        while (UIManager.Instance is not { UIShowCompleted: true }) yield return null;
        yield return Wait.Seconds(1);
        yield return level == 1 ? WinFirstLevel() : Guide.IsBusy ? UseBooster() : SeeThrough();
        if (afterwards != null) yield return afterwards();
        Runtime.Current.Application.Quit();
    }

    static IEnumerator WinFirstLevel()
    {
        while (Guide.HandPosition == null) yield return null;
        yield return Click(Guide.HandPosition.Value);
        yield return Wait.Seconds(1);
        yield return Drag(new(130, 0));
        for (int turns = 0; !Board.IsGameEnd;)
        {
            // A click can miss a screw that only just shows. The player then turns the model, and in the end digs.
            int before = Board.screwLeftCnt;
            if ((BoardPlay.FindFittingScrew() ?? (turns >= Patience ? BoardPlay.FindFreeScrew() : null)) is { } screw)
                yield return Click(screw);
            if (Board.screwLeftCnt < before) turns = 0;
            else if (Board.IsBoxRecycling) yield return null;
            else yield return Drag(++turns % 5 == 0 ? new(0, 150) : new(180, 0));
        }
        Report(Board.screwLeftCnt == 0 ? "won" : "lost");
    }

    static IEnumerator UseBooster()
    {
        while (UnlockBoosterPopup.Existing is not { DoneShow: true }) yield return null;
        yield return Click(UnlockBoosterPopup.Existing.btnContinue.WindowCenter);
        while (Guide.HandPosition == null || !UnlockBoosterPopup.Existing.DoneHidden) yield return null;
        yield return Wait.Seconds(1); // the hand is still on its way
        yield return Click(Guide.HandPosition.Value);
        if (Board.IsUsingMaget) yield return Click(Board.boxes[0].Look.Button.WindowCenter);
        if (Board.IsUsingHammer) yield return Click(BoardPlay.FindPiece()!.Value);
        while (Guide.IsBusy || UserInteractions.Instance!.lockClick) yield return null;
        Report($"used {Board.useBoosterCount}");
    }

    static IEnumerator SeeThrough()
    {
        BoardPlay.GetStuck();
        while (Guide.CurrentMessageKey == null) yield return null;
        yield return Mouse(BoardPlay.FindPiece()!.Value, "mousedown 1 sleep 1.5 mouseup 1");
        Report(PlayerStatus.Instance.ShowedTutTransparent ? "seen" : "not seen");
    }
}
