using Velkora.Game.Board;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;

namespace Velkora.Game.Tests.Home;

// Whoever stays for an evening wins level after level, and can't keep still while the next screen comes.
partial class RandomTapTests
{
    static void SpendEvening(ulong seed, List<string> done)
    {
        var chance = new RandomSource(seed);
        using var game = RunningGame.Start(level: chance.Pick([17, 18, 30, 38, 41]), arrange: host =>
        {
            host.Runtime.Random.Seed(seed);
            OutsideServices.Instance.Ads = new HouseAds();
        });
        game.Host.Pace = chance.PickPace();
        game.JoinBattle(stages: chance.Range(0, 5));
        var evening = new Evening(game, chance, done);
        for (int wins = 0; wins < 3; wins++) evening.WinLevel();
        End(game, chance, done);
    }

    sealed class Evening(RunningGame game, RandomSource chance, List<string> done)
    {
        /// <summary>So long after each change of the screen the player taps on and on.</summary>
        const int RestlessFrames = 40;

        const int MostFrames = 60 * 40;

        object? sight;
        int framesSeen, nextTouch;

        static bool IsHome => HomeManager.Existing is { IsShowing: true };

        static bool CanPlay => ScrewGameManager.Existing is { IsGameEnd: false } && UIManager.Existing is { UIShowCompleted: true }
            && !Loader.IsLoading && PopupManager.Instance!.CurrentPopupNumber == 0 && Runtime.Current.Clock.Scale > 0;

        public void WinLevel()
        {
            PlayerStatus.Instance.lifeInfo.Number = 5;
            AdsDataManager.Instance[AdLocation.InterstitalAds].NextShowTime = AsynDateTime.GoogleNow;
            if (!CanPlay)
            {
                FindTheWayBack(game, chance, done);
                game.Tap(HomeManager.Instance!.Play());
                game.Until(() => CanPlay);
            }
            Pupil.WinByForce(game);
            done.Add("a win");
            HurryOn();
        }

        void HurryOn()
        {
            for (int frame = 0; frame < MostFrames && !(framesSeen > RestlessFrames && (IsHome || CanPlay)); frame++)
            {
                game.Step();
                Look();
                if (framesSeen++ < nextTouch) continue;
                nextTouch = framesSeen + (framesSeen < RestlessFrames ? chance.Range(0, 12) : RestlessFrames);
                done.Add($"{Touch()} after {framesSeen}");
            }
        }

        void Look()
        {
            var ads = AdsManager.Instance!;
            var now = (Loader.curScene, Loader.IsLoading, PopupManager.Instance!.popupStacks.LastOrDefault(), ads.IsLoading, ads.IsPause);
            if (now.Equals(sight)) return;
            (sight, framesSeen, nextTouch) = (now, 0, chance.Range(0, 12));
            done.Add($"[{now}]");
        }

        string Touch()
        {
            if (chance.Value < 0.8f && Pupil.FindButton("win_popup_button_continue") is { } onward)
            {
                game.Tap(onward);
                return "Continue";
            }
            if (chance.Value < 0.5f) return TapSomething(game, chance, atRandom: false);
            game.Press(Key.Escape);
            return "Escape";
        }
    }
}
