using Velkora.Game.Home;

namespace Velkora.Game.Ui;

partial class PrizeSpawner
{
    /// <summary>Where prizes land on the home screen; nowhere while that isn't in sight.</summary>
    static (CoinInfo? Coins, LifeInfo? Lives, Transform? Play) HomeTargets =>
        HomeManager.Instance is { IsShowing: true } home ? (home.coinInfo, home.lifeInfo, home.transPlay) : default;

    static LifeInfo? HomeLives => HomeManager.Instance?.lifeInfo;
}
