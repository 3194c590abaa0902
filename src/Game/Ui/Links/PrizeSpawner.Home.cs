using Velkora.Game.Home;

namespace Velkora.Game.Ui;

partial class PrizeSpawner
{
    /// <summary>Where prizes land on the home screen. Null for places that can't be seen at the moment.</summary>
    static (CoinInfo? Coins, LifeInfo? Lives, Transform? Play) HomeTargets
    {
        get
        {
            if (HomeManager.Instance is not { IsShowing: true, HasTopBar: true } home) return default;
            return (home.coinInfo, home.lifeInfo, home.menuItem.ShowingTab == MenuTabID.Home ? home.transPlay : null);
        }
    }

    static LifeInfo? HomeLives => HomeManager.Instance?.lifeInfo;
}
