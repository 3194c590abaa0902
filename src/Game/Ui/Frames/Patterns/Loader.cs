namespace Velkora.Game.Ui;

/// <summary>Asks the player to wait. It stays until the code that showed it hides it again.</summary>
public sealed class Loader : InstantiateSingletonPopup<Loader>
{
    public required Label message;

    public static Loader Build()
    {
        var frame = new Dialog("loading_text_wait", canClose: false);
        frame.Body.AddTurningScrews();
        return frame.Finish(new Loader { message = frame.AddText() });
    }

    public void Show(string message, bool overlay)
    {
        this.message.Text = message;
        Show(overlay);
    }
}
