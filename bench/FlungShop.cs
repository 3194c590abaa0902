using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Bench;

/// <summary>
/// Measures the whole shop while it is flung down and up again: as a popup over the largest toy, and on its page at home.
/// </summary>
static class FlungShop
{
    public static void Measure()
    {
        using var game = LargestToy.Play();
        using var renderer = new OffscreenRenderer(game.Runtime);
        ShopPopup.Open("ingame_booster");
        game.Run(1);
        renderer.Show("drawn, shop flung in a level", 540, () => FlungRanks.Fling(game));

        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Run(2);
        HomeManager.Instance!.ShowShop();
        game.Run(1);
        game.Runtime.Scenes.Find<ShopHandler>()!.LoadData(loadFull: true);
        game.Run(1);
        renderer.Show("drawn, shop flung at home", 540, () => FlungRanks.Fling(game));
    }
}
