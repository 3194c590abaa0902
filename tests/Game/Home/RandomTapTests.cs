using System.Collections.Concurrent;
using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Services.Ads;

namespace Velkora.Game.Tests.Home;

/// <summary>
/// Taps anything at any time, at home and on all the ways there. VELKORA_RANDOM_VISITS sets the number of players who do this. Every
/// third one stays for an evening.
/// </summary>
public sealed partial class RandomTapTests
{
    const int Moves = 60, MaxTapsBack = 60;
    const string BackendMove = "the backend goes or comes";

    /// <summary>The buttons that lead out of a level, past all questions and offers.</summary>
    static readonly string[] waysOut = ["win_popup_button_continue", "pause_popup_button_leave"];

    static SceneLoader Loader => SceneLoader.Instance!;
    static WQTutorialManager Tutorials => WQTutorialManager.Instance!;

    [Fact]
    public void Nothing_fails_and_the_Play_button_can_always_be_reached_again()
    {
        int visits = RunCount.Of("VELKORA_RANDOM_VISITS", defaultCount: 6);
        ConcurrentBag<string> failures = [];
        Parallel.For(1, visits + 1, new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, seed =>
        {
            List<string> done = [];
            try
            {
                if (seed % 3 == 0) SpendEvening((ulong)seed, done);
                else Visit((ulong)seed, done);
            }
            catch (Exception error) { failures.Add($"Visit {seed}: {string.Join(", ", done.TakeLast(25))}: {error}"); }
        });
        Assert.True(failures.IsEmpty, string.Join('\n', failures));
    }

    static void Visit(ulong seed, List<string> done)
    {
        var random = new RandomSource(seed);
        using var game = AtHome.Launch(("weekly_leaderboard_unlock_level", "8"), ("feedback_show_level", "11"));
        ExternalServices.Instance.Ads = new HouseAds();
        game.Host.Pace = random.PickPace();
        game.Runtime.Random.Seed(seed);
        var player = PlayerStatus.Instance;
        player.SetLevel(random.Pick([3, 4, 8, 11, 12, 16, 30, LevelFileManager.Instance.maxLevel + 1]));
        player.SetCoin("Test", random.Pick([0, 5000]));
        player.lifeInfo.Number = random.Pick([0, 2, 5]);
        FillDailyThings(random);
        if (player.Level > 16) EnterBattle(stages: random.Pick([-1, 0, 3, 7]));
        if (player.Level > 8) SeasonPassStatus.Instance.UnLockEvent();
        done.Add(Begin(game, random));

        for (int move = 0; move < Moves; move++)
        {
            done.Add(Move(game, random));
            game.Run(random.Pick([0, 0.02f, 0.1f, 0.3f, 0.7f]));
        }
        End(game, random, done);
    }

    /// <summary>Checks that the game is still in order, whatever was done.</summary>
    static void End(RunningGame game, RandomSource random, List<string> done)
    {
        FindTheWayBack(game, random, done);
        Assert.Equal((false, false), (Tutorials.blockRaycast.IsOn, PopupManager.Instance!.transparent is { IsOn: true, Alpha: > 0 }));
        string[] expected = done.Contains(BackendMove) ? ["Buy fail", "Country info response is empty!"] : ["Buy fail"];
        var errors = game.Host.Lines.Where(line => line.Level >= LogLevel.Error && !expected.Any(line.Text.Contains));
        Assert.True(!errors.Any(), string.Join('\n', errors.Select(line => line.Text)));
    }

    /// <summary>Goes to the place where the first tap will fall, and returns its name.</summary>
    static string Begin(RunningGame game, RandomSource random)
    {
        float dice = random.Value;
        if (dice < 0.25f)
        {
            PlayerStatus.Instance.SetLevel(random.Pick([4, 5, 11, 16, 17])); // at these levels, a tutorial or popup appears at home
            Loader.LoadScene(SceneName.MenuScene);
            game.Until(() => HomeManager.Existing is { IsShowing: true });
            return "the first moment at home";
        }
        if (dice < 0.5f && PlayerStatus.Instance.Level <= LevelFileManager.Instance.maxLevel)
        {
            Loader.LoadScene(SceneName.GameScene);
            game.Until(() => Loader.IsGameScene && UIManager.Existing is { UIShowCompleted: true });
            BoardPlay.WinByForce(game);
            return "a win";
        }
        Tutorials.tutData = MadeUpTutorials();
        game.GoHome();
        SeasonPassStatus.Instance.ApplyWin(new() { keyCollected = random.Pick([0, 4, 20, 740]) });
        return "home";
    }

    /// <param name="stages">The number of stages survived. Below 0, the battle is open, but the player hasn't joined.</param>
    static void EnterBattle(int stages)
    {
        var battle = SurvivalBattleStatus.Instance;
        battle.UnLockEvent();
        battle.StartFromCalendar();
        if (stages >= 0) battle.OnJoinSuccess(new());
        for (int stage = 1; stage <= stages; stage++) battle.Level = stage;
    }

    static void FillDailyThings(RandomSource random)
    {
        PiggyBankStatus.Instance.StartFromCalendar();
        PiggyBankStatus.Instance.CoinNum = random.Pick([0, 500, 1000]);
        DailyLoginStatus.Instance.StreakDayNum = random.Range(0, 6);
        if (random.Value < 0.5f) HomePlay.FinishTasks(winsInARow: random.Pick([2, 5]));
        else DailyTaskStatus.Instance.TaskProgresses = [3, 1, 500];
    }

    static string Move(RunningGame game, RandomSource random)
    {
        float dice = random.Value;
        if (dice < 0.03f && Loader.IsMenuScene)
        {
            Loader.LoadScene(SceneName.MenuScene);
            return "to home";
        }
        if (dice < 0.07f && !Loader.IsLoading && HomeManager.Existing is { IsShowing: true } home)
        {
            if (home.lifeInfo.Object.GetBelow<Button>() is { } plus && plus.Get<TutItem>() == null)
                plus.Object.Add(new TutItem { tutUI = TutUI.MoveDrag, needReparent = true, updateHand = true });
            Tutorials.ShowTut((TutID)random.Range(0, 2));
            return "a tutorial";
        }
        if (dice < 0.12f)
        {
            game.Press(Key.Escape);
            return "Escape";
        }
        if (dice > 0.98f)
        {
            if (game.Backend.IsRunning) game.Backend.Stop();
            else game.Backend.Start();
            return BackendMove;
        }
        return TapSomething(game, random, atRandom: dice < 0.25f);
    }

    static string TapSomething(RunningGame game, RandomSource random, bool atRandom)
    {
        if (random.Value < 0.3f && UIManager.Existing is { UIShowCompleted: true } && BoardPlay.FindFreeScrew() is { } screw)
        {
            game.Host.Tap(screw);
            return "a screw";
        }
        var buttons = game.Runtime.Scenes.Open.Append(game.Runtime.Scenes.Persistent).Distinct()
            .SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<Button>()).Where(BoardPlay.IsInReach).ToList();
        if (atRandom || buttons.Count == 0)
        {
            game.Host.Tap(new Vector2(random.Range(0, 539), random.Range(0, 959)));
            return "anywhere";
        }
        var button = random.Pick(buttons);
        string name = $"{button.Object.GetAbove<BasePopup>()?.Name}/{button.Object.GetBelow<Label>()?.Text}@{button.WindowCenter}";
        game.Tap(button);
        return name;
    }

    /// <summary>
    /// Gets back home with nothing but what a player has: patience, Escape, Skip, the home tab, and taps on whatever is in the way.
    /// </summary>
    static void FindTheWayBack(RunningGame game, RandomSource random, List<string> done)
    {
        for (int tap = 0; tap < MaxTapsBack; tap++)
        {
            game.Run(1);
            if (HomeManager.Existing is not { } home)
            {
                if (waysOut.Select(BoardPlay.FindButton).FirstOrDefault(button => button != null) is { } way) game.Tap(way);
                else if (tap % 3 < 2) game.Press(Key.Escape);
                else done.Add("back: " + TapSomething(game, random, atRandom: tap % 2 == 0));
                continue;
            }
            if (home.IsShowing && BoardPlay.IsInReach(home.Play()) && !Tutorials.IsShowing) return;

            if (BoardPlay.IsInReach(Tutorials.skipButton)) game.Tap(Tutorials.skipButton);
            else if (BoardPlay.IsInReach(home.Tab(MenuTabID.Home))) game.Tap(home.Tab(MenuTabID.Home));
            else if (tap % 3 < 2) game.Press(Key.Escape);
            else done.Add("back: " + TapSomething(game, random, atRandom: false));
        }
        Assert.Fail($"Play can't be reached. Open: {string.Join(", ", PopupManager.Instance!.popupStacks.Select(popup => popup.Name))}");
    }

    static TutData MadeUpTutorials()
    {
        TutStepData words = new() { skipable = true, showDialog = true, dialogText = "Hello", delayTime = 0.2f },
            onTarget = new() { tutItem = TutUI.MoveDrag, showHand = true, waitActive = true },
            passing = new() { hasDuration = true, duration = 1, showBlockImage = false, enableBlockRaycast = false },
            drag = new() { skipable = true, customHand = true, handDrag = true, dragPosition = new(200), hasFocusRange = true };
        List<TutStepData>[] tutorials = [[words, onTarget], [passing, drag, words], [onTarget, passing]];
        return new() { dataList = [.. tutorials.Select((steps, i) => new TutorialData { tutID = (TutID)i, steps = steps })] };
    }
}
