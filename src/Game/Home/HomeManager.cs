namespace Velkora.Game.Home;

/// <summary>The home screen. There is none yet, so nobody ever finds it.</summary>
public sealed class HomeManager : Singleton<HomeManager>
{
    /// <summary>Slides the home screen back in.</summary>
    public void PlayHomeInAnimation() { }
}
