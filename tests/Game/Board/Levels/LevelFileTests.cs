using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board.Levels;

public sealed class LevelFileTests
{
    /// <summary>The smallest level that can be played.</summary>
    public const string Level = """
        { "boxColorQueue": [2], "model": { "parts": [{
          "outline": [[-1, -1], [1, -1], [1, 1], [-1, 1]], "depth": 0.5, "tint": 1,
          "plates": [{ "face": -1, "corners": [[0, 0]], "rounding": 0.4, "screws": [[0, 0.1]], "colors": [3] }] }] } }
        """;

    [Theory]
    [InlineData("[3]", "[3]", null)]
    [InlineData("\"plates\"", "\"others\"", "no screws")]
    [InlineData("[3]", "[10]", "no colour 10")]
    [InlineData("[2]", "[-1]", "no colour -1")]
    [InlineData("[2]", "[], \"levelPresets\": [{ \"screwColors\": [{ \"colorValue\": 10 }] }]", "no colour 10")]
    [InlineData("[3]", "[]", "one colour for each")]
    [InlineData("\"tint\": 1", "\"tint\": 99", "no tint 99")]
    [InlineData("0.4", "1e7", "absurd")]
    [InlineData("0.5", "\"NaN\"", "absurd")]
    [InlineData("\"face\": -1", "\"face\": 9", "no face 9")]
    public void A_level_that_could_not_be_played_is_refused_with_its_file_and_fault(string sound, string wrong, string? fault)
    {
        using var folder = new TestFolder();
        folder.Write("levels/7.json", Level.Replace(sound, wrong));
        using var host = new HeadlessHost(content: folder);
        host.Runtime.Assets.AddTemplates("levels", LevelFile.Load);
        var level = AddressableUtil.LoadAsset(new AssetReference<Template>("levels/7.json"));
        Assert.Equal(fault == null, level != null);
        if (fault != null) Assert.Matches($"levels/7.json: .*{fault}", Assert.Single(host.Messages()));
    }
}
