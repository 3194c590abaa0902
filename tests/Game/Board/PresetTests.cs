using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

public sealed class PresetTests
{
    /// <summary>The colours of the screws for some seeds. There is no screw 9.</summary>
    [Theory]
    [InlineData(false, "0Y 1Y 2R 9R", "YYRB RRYB")]
    [InlineData(false, "0P 1P 2P", "PPPB")]
    [InlineData(true, "0Y 1Y 2R", "BBBB")]
    public void A_preset_rotates_its_colours(bool forced, string preset, string outcomes)
    {
        var pairs = preset.Split(' ').Select(pair => new IntColorPair(pair[0] - '0', BoardGame.ColorOf(pair[1]))).ToList();
        var seen = new SortedSet<string>();
        for (ulong seed = 1; seed < 9; seed++)
        {
            var data = new LevelData { forcePreset = forced, levelPresets = [new() { screwColors = pairs }] };
            using var game = new BoardGame("B B B B", "BB", seed: seed, data: data);
            seen.Add(string.Concat(game.Screws.Select(BoardGame.Say)));
            bool isReported = game.Host.Messages().Exists(text => text.StartsWith("Screw index 9 not found"));
            Assert.Equal(!forced && preset.Contains('9'), isReported);
        }
        Assert.Equal(outcomes.Split(' ').Order(StringComparer.Ordinal), seen);
    }
}
