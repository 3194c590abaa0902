namespace Velkora.Game.Analytics;

/// <summary>
/// Receives push messages and ignores them, because the game has no use for them. Neither they nor the token are stored or sent.
/// </summary>
public sealed class FirebaseMessage : Singleton<FirebaseMessage>
{
    public void Init()
    {
        var push = ExternalServices.Instance.Push;
        Listen(push.TokenReceived, Ignore);
        Listen(push.MessageReceived, Ignore);
    }

    static void Ignore(string notice) { }
}
