namespace Velkora.Game.LevelFlow;

/// <summary>A simple popup for the end of a level, for modes that keep a score. The game shows <see cref="WinPopup"/> instead.</summary>
public sealed class LevelCompletePopup : InstantiateSingletonPopup<LevelCompletePopup>
{
    public required Label txtScore;
    public required SceneObject petIcon;
    public required Button btnHome, btnPlayAgain, btnSettings;
    public Result? result;

    public static LevelCompletePopup Build()
    {
        var frame = new Dialog("win_popup_text_title_plain");
        var pet = frame.Body.AddShowcase("guide", ShowcaseLook.Offer).Picture;
        var score = frame.Body.AddRow().AddScore("star", "0");
        var ways = frame.Body.AddRow(spreads: true);
        return frame.Finish(new LevelCompletePopup
        {
            txtScore = score,
            petIcon = pet.Object,
            btnHome = ways.AddButton(ButtonLook.Blue, icon: "home"),
            btnPlayAgain = ways.AddButton(ButtonLook.Green, icon: "again"),
            btnSettings = ways.AddButton(ButtonLook.Violet, icon: "gear"),
        });
    }

    /// <summary>Does nothing, because no result has a score.</summary>
    public void Show(Result result) { }
}
