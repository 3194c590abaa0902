using Velkora.Content.Levels;
using Velkora.Game.Board;
using Velkora.Game.Tests.Board;

namespace Velkora.Game.Tests.Director;

/// <summary>A board without a scene, written as for <see cref="BoardGame"/>: "R BB/G" has a green screw over two blue ones.</summary>
static class PaperBoard
{
    public static PlainBoard Of(string level, string boxes, string taken = "")
    {
        var (held, blockers, colors, plate) = (new List<int>(), new List<int[]>(), new List<MyColor>(), 0);
        foreach (string[] stack in level.Split(' ').Select(place => place.Split('/')))
            for (int shell = 0; shell < stack.Length; shell++, plate++)
                foreach (char color in stack[shell])
                {
                    held.Add(plate);
                    blockers.Add(shell + 1 < stack.Length ? [plate + 1] : []);
                    colors.Add(BoardGame.ColorOf(color));
                }
        var board = new PlainBoard(new() { HeldPlates = [.. held], Blockers = [.. blockers] }, colors, new(seed: 1));
        board.Begin(boxes.Select(BoardGame.ColorOf));
        board.TakeAll(taken);
        return board;
    }

    public static void TakeAll(this PlainBoard board, string colors)
    {
        foreach (char color in colors) board.Take(Bots.Free(board).First(screw => screw.Color == BoardGame.ColorOf(color)));
    }

    public static string Say(MyColor? color) => color is { } known ? $"{"YGRPBANOKJ"[(int)known]}" : "-";

    public static string Layers(this IBoard board) => string.Concat(board.Screws.Select(screw => screw.Node.layer));
}
