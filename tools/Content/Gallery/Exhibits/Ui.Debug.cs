namespace Velkora.Content.Gallery;

static class DebugExhibits
{
    [Exhibit("debug")]
    public static void Categories(Stand stand) => Open(stand);

    [Exhibit("debug-level")]
    public static void Level(Stand stand)
    {
        var panel = Open(stand, "Level");
        var target = panel.Shown!.Entries.OfType<DebugButton>().Last();
        panel.Run(target, target.Press);
    }

    [Exhibit("debug-ads")]
    public static void Ads(Stand stand) => Open(stand, "Ads");

    [Exhibit("debug-vibration")]
    public static void Vibration(Stand stand) => Open(stand, "Vibration");

    [Exhibit("debug-missing")]
    public static void WithoutItsScene(Stand stand)
    {
        Open(stand, "Control");
        stand.Game.GoHome();
    }

    static DebugPanel Open(Stand stand, string? category = null)
    {
        var game = stand.Start(level: 12, arrange: _ =>
        {
            DebugOptions.IsOn = true;
            GroupUserStore.SaveToFile("A0B0"); // without these files, the options log warnings
            GroupUserStore.SaveToFileCountry("de");
        });
        game.Press(Key.F1);
        var panel = game.Runtime.Scenes.Find<DebugPanel>()!;
        panel.Show(panel.Categories.Find(each => each.Name == category));
        return panel;
    }
}
