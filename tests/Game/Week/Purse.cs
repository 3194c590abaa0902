namespace Velkora.Game.Tests.Week;

/// <summary>The player's own count of their coins. An amount is only counted if the screen has named it.</summary>
sealed class Purse(int coins)
{
    public int Coins { get; private set; } = coins;

    public void Earn(int amount, Component shownOn) => Coins += Seen(amount, shownOn);

    public void Pay(int amount, Component shownOn) => Coins -= Seen(amount, shownOn);

    public void Reset(int coins) => Coins = coins;

    /// <summary>Checks that the game has the same number of coins, and that every counter in sight says so.</summary>
    public void Verify(RunningGame game)
    {
        game.Until(() => !SpawnerManager.Instance!.IsSpawning, what: "all that flies to land");
        Assert.Equal(Coins, PlayerStatus.Instance.Coin);
        var counters = game.Runtime.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<CoinInfo>());
        Assert.All(counters, counter => Assert.Equal($"{Coins:N0}", counter.coinNumTxt.Text));
    }

    /// <summary>Checks that the amount is shown, as "1,500", "+1500" or "x1500", and returns it.</summary>
    static int Seen(int amount, Component part)
    {
        Assert.Contains($"{amount}", part.Object.AllBelow<Label>().Select(label => label.Text.TrimStart('+', 'x').Replace(",", "")));
        return amount;
    }
}
