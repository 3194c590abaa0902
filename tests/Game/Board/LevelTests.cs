using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Game.Tests.Board;

public sealed class LevelTests : IDisposable
{
    readonly HeadlessHost host = new();

    public LevelTests()
    {
        AppScene.Build();
        host.Runtime.Scenes.Register(nameof(SceneName.GameScene), scene =>
        {
            scene.Add(new SceneObject("Camera") { Transform = { Position = new(0, 0, 6) } }).Add<Camera>();
            BoardScene.Build(scene);
        });
    }

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static PlayerStatus Player => PlayerStatus.Instance;

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_won_level_pays_and_leads_to_the_next()
    {
        Start(level: 1);
        int coins = Player.Coin;
        while (Board.activeScrews.Find(screw => screw.CanRemove() && Board.GetMatchingColorBox(screw.ScrewColor) != null) is { } next)
        {
            next.RemoveScrew();
            while (Board.IsBoxRecycling) host.Step();
        }
        host.Run(3);
        Assert.Equal((2, 1, coins), (Player.Level, Player.WinStreak, Player.Coin));

        GoOn();
        Assert.Equal((coins + WinRewardConfig.Instance[LevelMark.Normal], 30), (Player.Coin, Board.screwLeftCnt));
    }

    [Fact]
    public void A_lost_level_costs_a_life_and_starts_anew()
    {
        Start(level: 1);
        Player.lifeInfo.ClearInfiniteTime();
        foreach (var screw in Board.activeScrews.Where(screw => Board.GetMatchingColorBox(screw.ScrewColor) == null).ToArray()) screw.RemoveScrew();
        host.Run(2);
        Assert.Equal((4, 1, 1), (Player.lifeInfo.Number, Player.Level, Player.LoseStreak));

        GoOn();
        Assert.Equal((24, false), (Board.screwLeftCnt, Board.IsGameEnd));
    }

    [Fact]
    public void A_level_that_can_not_be_loaded_is_tried_for_a_while_and_again_on_demand()
    {
        Start(level: 999);
        host.Run(4.5f);
        Assert.Equal(0, PopupManager.Instance!.CurrentPopupNumber);
        host.Run(2);
        Assert.False(SceneLoader.Instance!.IsLoading);
        Player.SetLevel(LevelFileManager.Instance.maxLevel + 5);
        GoOn();
        Assert.True(Board.levelLoaded && Board.screwLeftCnt > 0);
    }

    [Fact]
    public void A_held_box_points_out_its_screws_and_a_locked_one_answers()
    {
        Start(level: 1);
        var first = Board.boxes[0].BoxColor;
        bool[] Lit() => [.. Board.activeScrews.Select(screw => screw.Body.IsHighlighted)];

        Point(PointerPhase.Down, 156, 284);
        Assert.Equal(Board.activeScrews.Select(screw => screw.ScrewColor == first), Lit());
        Point(PointerPhase.Up, 156, 284);
        Assert.DoesNotContain(true, Lit());

        Point(PointerPhase.Down, 668, 284);
        Point(PointerPhase.Up, 668, 284);
        Assert.Equal("Coming soon", host.Runtime.Scenes.Find<TextPopup>()!.textInfo.Text);
        Assert.Equal(BoxState.LOCKED, Board.boxes[2].CurrentState);
    }

    void Point(PointerPhase phase, float x, float y)
    {
        host.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, new Vector2(x, y) / 2));
        host.Run(0.1f);
    }

    void Start(int level)
    {
        Player.SetLevel(level);
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        host.Run(0.5f);
    }

    void GoOn()
    {
        var popup = (InfoPopup)PopupManager.Instance!.popupStacks.Single();
        popup.OnContinueClick();
        host.Run(1);
    }
}
