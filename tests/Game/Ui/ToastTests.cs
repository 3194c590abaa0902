namespace Velkora.Game.Tests.Ui;

public sealed class ToastTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();

    public ToastTests() => game.Step();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("25", "+", "+25")]
    [InlineData("25", null, "25")]
    [InlineData("text_popup_text_collectatleast", "12", "Collect at least 12 coins first!")]
    public void Numbers_stay_and_keys_become_texts(string text, string? referen, string expected)
    {
        TextPopup.Show(text, 60, referen);
        Assert.Equal(expected, Toasts().Single().textInfo.Text);
    }

    [Fact]
    public void Each_part_of_the_screen_has_one_toast_that_starts_over_with_each_text()
    {
        game.Runtime.Clock.Scale = 0;
        var panel = PopupManager.Instance!.canvas.Rect.Add(Place.Fill());
        TextPopup.Show("1", panel);
        TextPopup.Show("2");
        game.Run(1);
        TextPopup.Show("3");
        Assert.Equal(["1", "3"], Toasts().Select(toast => toast.textInfo.Text));
        game.Run(1);
        Assert.Equal(["3"], Toasts().Select(toast => toast.textInfo.Text));
        game.Run(1);
        Assert.Empty(Toasts());

        TextPopup.Show("4", panel);
        panel.Object.Active = false;
        panel.Object.Active = true;
        game.Run(2);
        Assert.Empty(Toasts());
        Assert.Empty(game.Host.Lines);
    }

    static TextPopup[] Toasts() => [.. PopupManager.Instance!.Object.AllBelow<TextPopup>()];
}
