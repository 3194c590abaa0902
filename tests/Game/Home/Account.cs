namespace Velkora.Game.Tests.Home;

static class Account
{
    /// <summary>The keys of the toasts that are to be seen.</summary>
    public static string[] Toasts(this RunningGame game) =>
        [.. game.Texts().Where(text => text.Object.GetAbove<TextPopup>() != null).Select(text => text.key)];

    /// <summary>Waits until the popup has come completely, and so takes taps where its parts lie.</summary>
    public static T Await<T>(this RunningGame game) where T : InstantiateSingletonPopup<T>
    {
        game.Until(() => InstantiateSingletonPopup<T>.Existing is { isShowed: true, DoneShow: true }, what: typeof(T).Name);
        return InstantiateSingletonPopup<T>.Existing!;
    }

    public static void Paste(this RunningGame game, string text)
    {
        game.Runtime.TextInput.Clipboard = text;
        game.Runtime.Input.Feed(new KeyEvent(Key.V, WithControl: true));
        game.Step();
    }
}
