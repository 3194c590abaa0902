namespace Velkora.Game.Tests.Ui;

public sealed class TimeLabelTests
{
    [Fact]
    public void A_label_shows_a_time_in_the_language_of_the_game()
    {
        using var game = RunningGame.Launch();
        var screen = game.Host.AddScreen();
        string[] times = ["2d 5h", "15m", "1.5h", "2d ago", "3h ago", "4m ago", "-5s ago", "05:09", "x3", "250"];
        var labels = times.Select(time =>
        {
            var label = screen.AddLabel();
            label.WriteTime(time);
            return label;
        }).ToArray();
        Assert.Equal(times, labels.Select(label => label.Text));

        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.Russian);
        Assert.Equal(
            ["2д 5ч", "15м", "1.5ч", "2 дн. назад", "3 ч назад", "4 мин назад", "-5 с назад", "05:09", "x3", "250"],
            labels.Select(label => label.Text));

        labels[0].WriteTime("23:59:59");
        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.English);
        Assert.Equal("23:59:59", labels[0].Text);
    }
}
