namespace Velkora.Game.Tests.Analytics;

public sealed class BitTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(0, 5, 2, 5, 20)]
    [InlineData(-1, 0, 4, 7, ~0xF0)]
    [InlineData(0, 19, 0, 3, 3)]
    [InlineData(0, -1, 8, 11, 0xF00)]
    [InlineData(7, long.MinValue + 1, 0, 63, long.MinValue + 1)]
    [InlineData(9, 1, 62, 65, 9, "ValidatePositions UpdateLong To Position 65 must be between 0 and 63")]
    [InlineData(9, 1, -1, 65, 9, "ValidatePositions UpdateLong From Position -1 must be between 0 and 63")]
    [InlineData(9, 1, 7, 5, 9, "ValidateRangeOrder UpdateLong From 7 must be less than or equal to To 5")]
    public void A_number_is_written_to_its_bits_or_changes_nothing(
        long word, long number, int from, int to, long expected, string? refusal = null)
    {
        Assert.Equal(expected, BitwiseOperations.UpdateLong(word, number, from, to));
        Assert.Equal(refusal, host.Lines.SingleOrDefault().Text);
    }

    [Fact]
    public void Single_bits_are_read_and_set_from_0_to_63()
    {
        Assert.Equal(long.MinValue, BitwiseOperations.SetBit(0, 63, true));
        Assert.Equal(0b101, BitwiseOperations.SetBit(0b111, 1, false));
        Assert.True(BitwiseOperations.IsBitSet(long.MinValue, 63));
        Assert.False(BitwiseOperations.IsBitSet(~1L, 0));

        Assert.Equal(5, BitwiseOperations.SetBit(5, -1, true));
        Assert.False(BitwiseOperations.IsBitSet(-1, 64));
        Assert.Equal([-1, 64], host.Lines.Select(line => int.Parse(line.Text.Split(' ')[^1])));
    }
}
