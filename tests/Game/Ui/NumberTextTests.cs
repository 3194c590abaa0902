namespace Velkora.Game.Tests.Ui;

public sealed class NumberTextTests
{
    [Fact]
    public void Thousands_are_separated_as_readers_of_the_language_expect()
    {
        using var game = RunningGame.Launch();
        var screen = game.Host.AddScreen();
        Label coins = screen.AddLabel(), hidden = screen.AddLabel(), other = screen.AddLabel();
        hidden.Object.Active = false;
        foreach (var label in new[] { coins, hidden, other }) label.WriteNumber(1_002_500);
        other.Text = "";
        Assert.Equal("1,002,500", coins.Text);

        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.German);
        hidden.Object.Active = true;
        Assert.Equal(["1\u202F002\u202F500", "1\u202F002\u202F500", ""], [coins.Text, hidden.Text, other.Text]);
        Assert.Equal(("2.5", 2.5), ($"{2.5}", Json.Read<double>("2.5"))); // everything else stays as it was

        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.Japanese);
        Assert.Equal("1,002,500", coins.Text);
    }
}
