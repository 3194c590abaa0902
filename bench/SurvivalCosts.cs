using Velkora.Game;
using Velkora.Game.Events;

namespace Velkora.Bench;

/// <summary>Measures what a frame of the survival battle's board costs, while a stage plays out and at rest.</summary>
static class SurvivalCosts
{
    public static void Measure()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        PlayerStatus.Instance.SetLevel(17);
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Run(5);
        var battle = SurvivalBattleStatus.Instance;
        battle.StartFromCalendar();
        battle.OnJoinSuccess(new());
        battle.Level = 1;
        using var renderer = new OffscreenRenderer(game.Runtime);
        SurvivalBattlePopup.Open(SurvivalBattlePopup.State.Win, "win_screen", "auto_show");
        renderer.Show("drawn, the board opens", 60, () => game.Step());
        renderer.Show("drawn, a stage is played", 270, () => game.Step());
        renderer.Show("drawn, at rest", 240, () => game.Step());
    }
}
