namespace Velkora.Game.Home;

/// <summary>The home screen. There is none yet, so nobody ever finds it.</summary>
public sealed class HomeManager : Singleton<HomeManager>
{
    /// <summary>Where prizes land: coins, lives, and all others.</summary>
    public CoinInfo? coinInfo;
    public LifeInfo? lifeInfo;
    public Transform? transPlay;

    /// <summary>It is fully in sight.</summary>
    public bool IsShowing { get; set; }

    /// <summary>Slides the home screen back in.</summary>
    public void PlayHomeInAnimation() { }
}
