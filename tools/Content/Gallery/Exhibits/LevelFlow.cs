using Velkora.Game.Board;

namespace Velkora.Content.Gallery;

static class LevelFlowExhibits
{
    [Exhibit("pause")]
    public static void Pause(Stand stand) => stand.Start(level: 11).Press(Key.Escape);

    [Exhibit("win", true)]
    public static void End(Stand stand, bool isWon)
    {
        var game = stand.Start(level: 3);
        GameManager.Instance!.OnGameResult(isWon);
        game.Until(game.Shows<InfoPopup>);
    }
}
