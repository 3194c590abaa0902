namespace Velkora.Game.Tests.Content;

public sealed class LayoutCheckTests
{
    /// <summary>The key of "Settings", which is 150 units wide, and of "Einstellungen", which is 250.</summary>
    const string Word = "setting_popup_text_title";

    [Theory]
    [InlineData(TextFit.Shrink, 200, null)]
    [InlineData(TextFit.Shrink, 160, "doesn't fit")]
    [InlineData(TextFit.Wrap, 200, "has a word that is too long for its line")]
    [InlineData(TextFit.Line, 200, "sticks out of its box")]
    [InlineData(TextFit.Line, 600, "overlaps a picture")]
    [InlineData(TextFit.Line, 600, null, true)]
    public void A_word_that_outgrows_its_place_in_another_language_is_reported(
        TextFit fit, float width, string? fault, bool hasPlateOverMark = false)
    {
        using var game = RunningGame.Start(level: 3);
        var screen = new RectTransform();
        new SceneObject("Screen", transform: screen).Add(new Canvas { Order = 900 });
        game.Runtime.Scenes.Active.Add(screen.Object);
        var box = screen.Add(Place.Middle(width, 200));
        if (hasPlateOverMark)
        {
            AddMark();
            box.AddShape(Plates.Card, Place.Fill());
        }
        box.AddText(Word, Lettering.Plain(40), Place.Fill()).Fit = fit;
        if (!hasPlateOverMark) AddMark();
        game.Step();

        var faults = LayoutCheck.FaultsIn(game, [LanguageSetting.German]).ToList();

        if (fault == null) Assert.Empty(faults);
        else Assert.Contains($"texts/German: {Word} {fault}", faults);

        void AddMark() => box.AddShape(new Oval(Palette.Gold), Place.Middle(60, 60, x: 135));
    }
}
