namespace Velkora.Game.Analytics;

/// <summary>Takes push messages. The game has no use for them, and keeps or sends none, nor the token.</summary>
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
