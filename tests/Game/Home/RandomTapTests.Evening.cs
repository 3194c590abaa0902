using Velkora.Game.Board;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;

namespace Velkora.Game.Tests.Home;

// A player who stays for an evening wins level after level, and can't keep still until the next screen appears.
partial class RandomTapTests
{
    const int WinsOfAnEvening = 3;

    static void SpendEvening(ulong seed, List<string> done)
    {
        var random = new RandomSource(seed);
        int level = random.Pick([17, 18, 37, 41]); // soon a win leads home; from 30 on there are ads
        using var game = RunningGame.Start(level, arrange: host =>
        {
            host.Runtime.Random.Seed(seed);
            ExternalServices.Instance.Ads = new HouseAds();
        });
        game.Host.Pace = random.PickPace();
        game.JoinBattle(stages: random.Range(0, 4));
        var evening = new Evening(game, random, done);
        for (int wins = 0; wins < WinsOfAnEvening; wins++) evening.WinLevel();
        End(game, random, done);
    }

    sealed class Evening(RunningGame game, RandomSource random, List<string> done)
    {
        /// <summary>
        /// For this many frames after each change on the screen, the player keeps on tapping. After that, they only tap now and then.
        /// </summary>
        const int RestlessFrames = 40;

        const int MaxFrames = 2400;

        /// <summary>The most frames from one touch to the next while the player is restless.</summary>
        readonly int maxPause = random.Pick([8, 30]);

        object? lastView;
        int framesSeen, nextTouch;

        static bool IsAtHome => HomeManager.Existing is { IsShowing: true };

        static bool CanPlay => Loader.IsGameScene && UIManager.Existing is { UIShowCompleted: true }
            && ScrewGameManager.Existing is { IsGameEnd: false }
            && PopupManager.Instance!.CurrentPopupNumber == 0 && Runtime.Current.Clock.Scale > 0;

        public void WinLevel()
        {
            if (!CanPlay) StartFromHome();
            AdsDataManager.Instance[AdLocation.InterstitalAds].NextShowTime = AsynDateTime.GoogleNow; // the last ad was long ago
            new BoardOptions().WinGame();
            done.Add("a win");
            HurryOn();
        }

        void StartFromHome()
        {
            FindTheWayBack(game, random, done);
            PlayerStatus.Instance.lifeInfo.Number = 5;
            game.Tap(HomeManager.Instance!.Play());
            game.Until(() => CanPlay);
        }

        /// <summary>Keeps tapping until home or the next level has appeared, and has been there for a moment.</summary>
        void HurryOn()
        {
            for (int frame = 0; frame < MaxFrames && !(framesSeen > RestlessFrames && (IsAtHome || CanPlay)); frame++)
            {
                game.Step();
                Look();
                if (framesSeen++ < nextTouch) continue;
                nextTouch = framesSeen + (framesSeen < RestlessFrames ? random.Range(1, maxPause) : RestlessFrames);
                done.Add($"{Touch()} after {framesSeen}");
            }
        }

        void Look()
        {
            var (ads, popup) = (AdsManager.Instance!, PopupManager.Instance!.popupStacks.LastOrDefault());
            var now = (Loader.curScene, Loader.IsLoading, popup, ads.IsLoading, ads.IsPause);
            if (now.Equals(lastView)) return;
            (lastView, framesSeen, nextTouch) = (now, 0, random.Range(0, maxPause));
            done.Add($"[{popup?.Name ?? $"{Loader.curScene}"}]");
        }

        string Touch()
        {
            if (game.Shows<WinPopup>() && random.Value < 0.9f)
            {
                game.Tap(WinPopup.Existing!.btnContinue);
                return "Continue";
            }
            float escapes = HomeManager.Existing == null ? 0.5f : 0.1f;
            if (random.Value > escapes) return TapSomething(game, random, atRandom: false);
            game.Press(Key.Escape);
            return "Escape";
        }
    }
}
