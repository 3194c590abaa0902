namespace Velkora.Content.Gallery;

static class LevelFlowExhibits
{
    [Exhibit("pause")]
    public static void Pause(Stand stand) => stand.Start(level: 11).Press(Key.Escape);
}
