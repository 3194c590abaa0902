namespace Velkora.Game.Tests.Ui;

public sealed class RewardTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly List<string> calls = [];
    readonly CoinInfo counter;

    public RewardTests()
    {
        game.Runtime.Scenes.Register(nameof(SceneName.MenuScene), _ => { });
        var root = game.Host.AddScreen();
        counter = CoinInfo.Build(root, Place.At(100, 50, Counter.Width, Counter.Height), autoSet: false);
        game.Step();
    }

    static SpawnerManager Manager => SpawnerManager.Instance!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(25, 2, 7)]
    [InlineData(30, 3, 3)]
    [InlineData(5, 0, 5)]
    [InlineData(0, 0, 0)]
    [InlineData(1000, 100, 100)]
    public void Ten_coins_bring_the_whole_sum_to_the_counter(int sum, int each, int last)
    {
        var values = new List<int>();
        var spawner = Take();
        spawner.OnCoinAnimationFinished.Add(values.Add);
        counter.StopUpdate = true;
        spawner.SpawnCoin(sum, counter, onAnimationFinishCallback: () => calls.Add($"{counter.coinNum}, {values.Count} told"));
        Assert.Equal((true, true), (Manager.IsSpawning, Manager.blockRaycastObj.Active));
        Assert.Equal($"+{sum:N0}", spawner.Object.GetBelow<TextPopup>()!.textInfo.Text);

        game.Run(3);
        Assert.Equal([.. Enumerable.Repeat(each, 9), last], values);
        Assert.Equal([$"{sum}, 9 told"], calls);
        Assert.Equal((false, false, false), (Manager.IsSpawning, Manager.blockRaycastObj.Active, counter.StopUpdate));
        Assert.Empty(game.Host.Lines);
    }

    [Fact]
    public void The_callback_at_the_end_can_start_the_next_reward()
    {
        void Next()
        {
            calls.Add("first");
            var next = Take();
            next.RegisterSpawnFinish(() => calls.Add("second"));
            next.SpawnCoin(10, counter);
        }

        var spawner = Take();
        spawner.RegisterSpawnFinish(Next);
        spawner.RegisterSpawnFinish(Next);
        spawner.SpawnCoin(10, counter);
        game.Run(3);
        Assert.Equal(["first"], calls);
        game.Run(3);
        Assert.Equal(["first", "second"], calls);
        Assert.Equal(20, counter.coinNum);
    }

    [Fact]
    public void A_change_of_scene_drops_what_is_on_its_way()
    {
        var spawner = Take();
        spawner.RegisterSpawnFinish(() => calls.Add("finished"));
        spawner.SpawnCoin(10, counter, onAnimationFinishCallback: () => calls.Add("landed"));
        game.Run(0.5f);
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Run(0.1f);
        Assert.Equal((false, false), (Manager.IsSpawning, Manager.blockRaycastObj.Active));

        Assert.Same(spawner, Take());
        Assert.Empty(spawner.Transform.Children);
        spawner.SpawnCoin(10, null, true, () => calls.Add("next"));
        game.Run(3);
        Assert.Equal(["next"], calls);
    }

    [Fact]
    public void Coins_land_even_when_their_counter_is_gone()
    {
        Take().SpawnCoin(10, counter, onAnimationFinishCallback: () => calls.Add("landed"));
        game.Run(0.3f);
        counter.Object.Destroy();
        game.Run(3);
        Assert.Equal(["landed"], calls);
        Assert.Empty(game.Host.Lines);
    }

    [Fact]
    public void The_piggy_bank_counts_four_coins_until_it_is_full()
    {
        var label = counter.coinNumTxt;
        label.Text = "980";
        var shown = new List<string> { label.Text };
        Take().SpawnCoinPiggy(30, label, null, fallDown: true, () => calls.Add(label.Text));
        for (int i = 0; i < 120; i++)
        {
            game.Step();
            if (label.Text != shown[^1]) shown.Add(label.Text);
        }
        Assert.Equal(["980", "987", "994", "1,000"], shown);
        Assert.Equal(["1,000"], calls);
    }

    [Fact]
    public void A_spawner_from_a_scene_returns_to_its_starting_point_when_its_item_has_landed_and_disappeared()
    {
        var spawner = new SceneObject("Spawner", transform: new RectTransform()) { Transform = { Position = new(1, 2, -3) } }
            .Add(new OneThing { spawnObj = () => new SceneObject("Thing", transform: new RectTransform()) });
        game.Runtime.Scenes.Active.Add(spawner.Object);
        var home = spawner.Transform.Position;
        spawner.SetPositionAndTarget(new(2, 2, -3), counter.coinSpawnTarget);
        spawner.RegisterSpawnFinish(() => calls.Add("finished"));
        spawner.Begin(calls);
        Assert.False(Manager.IsSpawning);
        game.Run(2);
        Assert.Equal(["appeared", "landed", "gone", "finished"], calls);
        Assert.Equal((true, Manager.Transform), (Vector3.Distance(home, spawner.Transform.Position) < 1e-3f, spawner.Transform.Parent));
    }

    [Theory]
    [InlineData(false, 2, 0, 4, 1)]
    [InlineData(true, 0, 1, 2, 2)]
    public void Rewards_fly_in_an_arc(bool reversed, float x1, float y1, float x2, float y2) =>
        Assert.Equal([new(4, 2, 8), new(x1, y1, 2), new(x2, y2, 6)], FlightPath.GetBezierCurve(Vector3.Zero, new(4, 2, 8), reversed));

    static CoinSpawner Take() => Manager.GetSpawnerInstance<CoinSpawner>();

    /// <summary>Shows one thing with all the motions that spawners share.</summary>
    sealed class OneThing : SpawnerBase
    {
        public void Begin(List<string> calls)
        {
            var thing = AddItem(spawnObj, Vector3.Zero, scale: 1);
            Appear(thing, 0.5f, 2, () =>
            {
                Assert.Equal((2, 1), (thing.Transform.LocalScale.X, thing.Get<CanvasGroup>()!.Alpha));
                calls.Add("appeared");
                MoveToPosition(thing, Land);
            });

            void Land()
            {
                Assert.Equal(targetPosition!.Position.X, thing.Transform.Position.X, 1e-3f);
                calls.Add("landed");
                HideObject(thing, Ease.Linear, 0.1f, 0.5f, () =>
                {
                    Assert.Equal((2, false), (thing.Transform.LocalScale.X, thing.Active));
                    calls.Add("gone");
                    OnFinishSpawn();
                });
            }
        }
    }
}
