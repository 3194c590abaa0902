using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Lets bots play a level.</summary>
public static class Trials
{
    public const int Runs = 20;

    /// <summary>How many of the runs the bot wins.</summary>
    public static int Wins(Bot bot, Knots knots, IEnumerable<MyColor> screws, IEnumerable<MyColor> queue)
    {
        MyColor[] colors = [.. screws];
        int wins = 0;
        for (int run = 0; run < Runs; run++)
        {
            var random = new RandomSource((ulong)run);
            var boxes = new Queue<MyColor>(queue);
            var board = new PlainBoard(knots, colors, board => boxes.TryDequeue(out var next) ? next : ColorRule.Next(board, random));
            while (!board.IsWon && !board.IsLost) board.Take(bot(board, random));
            if (board.IsWon) wins++;
        }
        return wins;
    }
}
