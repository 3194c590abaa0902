namespace Velkora.Game.Player;

/// <summary>Signs the player in at the game's server. There is none to ask yet, so nobody is signed in.</summary>
public sealed class SignInManager : Singleton<SignInManager>
{
    /// <summary>Raised after each sign-in, the first of a run and every one after the connection was lost.</summary>
    public Event OnLoginSuccess { get; } = new();

    public bool IsLoggedIn { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(OnLoginSuccess, () => IsLoggedIn = true);
    }
}
