namespace Velkora.Game.Tests.Analytics;

public sealed class TextPieceTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(250, 3, 50)]
    [InlineData(2500, 18, 100)]
    public void The_lifetime_counters_are_sent_in_18_pieces(int length, int filled, int last)
    {
        host.Runtime.Preferences.Set("LifetimeResourceBuffer", new string('1', length));
        var pieces = WQAnalytic.GetDetailGamestate();
        Assert.Equal("0123456789abcdefgh".Select(name => $"prArray_{name}"), pieces.Select(piece => piece.name));
        Assert.Equal(filled, pieces.Count(piece => piece.value != ""));
        Assert.Equal(last, pieces[Math.Max(filled, 1) - 1].value.Length);
    }

    [Fact]
    public void Texts_are_packed_into_chunks_without_being_split()
    {
        string[] names = [.. Enumerable.Repeat("abc", 25), new string('x', 200), .. Enumerable.Repeat(new string('y', 50), 20)];
        var chunks = WQAnalytic.GetConcatenatedStringsList(names);
        Assert.Equal([95, 3, 200, .. Enumerable.Repeat(50, 7)], chunks.Values.Select(chunk => chunk.Length));
        Assert.Equal("", WQAnalytic.GetConcatenatedStringsList([new string('x', 96)])[0]);
        Assert.Equal("1_-2_30", WQAnalytic.GetConcatenatedStrings([1, -2, 30])[0]);
    }
}
