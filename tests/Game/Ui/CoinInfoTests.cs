namespace Velkora.Game.Tests.Ui;

public sealed class CoinInfoTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly CoinInfo coins;

    public CoinInfoTests()
    {
        coins = CoinInfo.Build(game.Host.AddScreen());
        game.Step();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_counter_follows_the_player_s_coins_except_while_some_are_on_their_way()
    {
        int before = PlayerStatus.Instance.Coin;
        PlayerStatus.Instance.EarnCoin("", 1200, "");
        Assert.Equal($"{before + 1200:N0}", coins.coinNumTxt.Text);

        coins.StopUpdate = true;
        PlayerStatus.Instance.EarnCoin("", 25, "");
        Assert.Equal(before + 1200, coins.coinNum);
        coins.IncreaseCoinNum(9);
        Assert.Equal(before + 1209, coins.coinNum);
        coins.OnAnimationFinished();
        PlayerStatus.Instance.EarnCoin("", 1, "");
        Assert.Equal(before + 1226, coins.coinNum);
    }

    [Fact]
    public void Every_landing_coin_bounces_the_counter_but_quick_ones_share_a_flash()
    {
        for (int i = 0; i < 3; i++)
        {
            coins.IncreaseCoinNum(1);
            game.Run(0.05f);
            Assert.True(coins.Transform.LocalScale.X > 1);
        }
        Assert.Single(Flashes());
        game.Run(1);
        Assert.Equal((1, 0), (coins.Transform.LocalScale.X, Flashes().Count()));
    }

    IEnumerable<ParticleEmitter> Flashes() => coins.Object.AllBelow<ParticleEmitter>();
}
