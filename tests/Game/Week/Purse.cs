namespace Velkora.Game.Tests.Week;

/// <summary>The player's own account of their coins. An amount enters it only if the screen has named it.</summary>
sealed class Purse(int coins)
{
    public int Coins { get; private set; } = coins;

    public void Earn(int amount, Component shownOn) => Coins += Seen(amount, shownOn);

    public void Pay(int amount, Component shownOn) => Coins -= Seen(amount, shownOn);

    public void Reset(int coins) => Coins = coins;

    /// <summary>The game has as many, and every counter in sight says so.</summary>
    public void Verify(RunningGame game)
    {
        game.Until(() => !SpawnerManager.Instance!.IsSpawning, what: "all that flies to land");
        Assert.Equal(Coins, PlayerStatus.Instance.Coin);
        var counters = game.Runtime.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<CoinInfo>());
        Assert.All(counters, counter => Assert.Equal($"{Coins:N0}", counter.coinNumTxt.Text));
    }

    /// <summary>As "1,500", "+1500" or "x1500".</summary>
    static int Seen(int amount, Component part)
    {
        Assert.Contains($"{amount}", part.Object.AllBelow<Label>().Select(label => label.Text.TrimStart('+', 'x').Replace(",", "")));
        return amount;
    }
}
