using Velkora.Game.Director;
using Velkora.Game.LevelFlow;

namespace Velkora.Content.Gallery;

static class HomeExhibits
{
    [Exhibit("home")]
    public static void Page(Stand stand)
    {
        var game = Start(stand, level: 42);
        EventExhibits.UnlockEvents();
        game.JoinBattle(stages: 2);
        GoHomeUndisturbed(game);
    }

    [Exhibit("home-last-levels", -1)]
    [Exhibit("home-no-levels", 1)]
    public static void EndOfPath(Stand stand, int beyondLast)
    {
        var game = stand.Start();
        PlayerStatus.Instance.SetLevel(LevelFileManager.Instance.maxLevel + beyondLast);
        GoHomeUndisturbed(game);
    }

    [Exhibit("tutorial")]
    public static void Tutorial(Stand stand)
    {
        GoHomeUndisturbed(Start(stand, level: 12));
        var step = new TutStepData
        {
            showDialog = true,
            dialogText = "Lost lives come back by themselves. Tap here for more.",
            skipable = true,
            hasFocusRange = true,
            focusPosition = new(186, 856),
            focusSize = new(390, 150),
            customHand = true,
            customHandPosition = new(300, 830),
        };
        var tutorials = WQTutorialManager.Instance!;
        tutorials.tutData = new() { dataList = [new() { tutID = TutID.SlotTut, steps = [step] }] };
        tutorials.ShowTut(TutID.SlotTut);
        tutorials.ShowSkip(true);
    }

    static RunningGame Start(Stand stand, int level)
    {
        var game = stand.Start(level, coins: 2450);
        var lives = PlayerStatus.Instance.lifeInfo;
        lives.ClearInfiniteTime();
        lives.Number--;
        game.PassTime(TimeSpan.FromMinutes(7));
        return game;
    }

    /// <summary>Goes home without a popup greeting the player.</summary>
    static void GoHomeUndisturbed(RunningGame game)
    {
        (StarterPackData.Instance.LastShowTime, PlayerStatus.Instance.ShowedFeedback) = (AsynDateTime.GoogleNow, true);
        game.GoHome();
    }
}
