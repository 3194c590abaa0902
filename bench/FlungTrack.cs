using Velkora.Game.Events;

namespace Velkora.Bench;

/// <summary>Measures the season's track while it is flung to its end and back, with every prize on it unclaimed and glittering.</summary>
static class FlungTrack
{
    public static void Measure()
    {
        using var game = LargestToy.Play();
        using var renderer = new OffscreenRenderer(game.Runtime);
        var season = SeasonPassStatus.Instance;
        season.UnLockEvent();
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Run(2);
        (season.AccquiredKey, season.GoldenPassActivated) = (230, true);
        season.SaveLastProgress();
        SeasonPassPopup.Instance!.ShowPopup(season, null, null);
        game.Run(1);
        renderer.Show("drawn, season's track flung", 810, () => FlungRanks.Fling(game, sideways: true));
    }
}
