namespace Velkora.Tests;

public sealed class PopupTests(Desktop desktop) : IClassFixture<Desktop>
{
    [DesktopFact]
    public void A_player_types_cancels_a_click_scrolls_and_closes()
    {
        using var player = Player.OfScenario(desktop.Name);
        player.Do("""
            sleep 1 windowfocus %1
            mousemove --window %1 270 226 click 1 sleep 1 type --args 1 Ann sleep 1
            mousemove --window %1 270 335 sleep 0.2 mousedown 1 sleep 0.2 mousemove --window %1 270 800 sleep 0.2 mouseup 1
            mousemove --window %1 270 335 sleep 0.2 click 1
            mousemove --window %1 270 435 sleep 0.2 click 1 sleep 0.2 click 5 sleep 1 click 1
            sleep 0.2 key Escape
            """);
        var (code, written) = player.WaitForExit();
        string told = string.Join(", ", written.Split('\n', StringSplitOptions.RemoveEmptyEntries));
        Assert.Equal((0, "sends Ann, row 0, row 1, closed"), (code, told));
    }
}
