namespace Velkora.Game.Tests.App;

public sealed class HelperTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("3,5,8", new[] { 3, 5, 8 })]
    [InlineData(" 12 ,-4", new[] { 12, -4 })]
    [InlineData("", null)]
    [InlineData(null, null)]
    [InlineData("3,,8", null)]
    [InlineData("3,5,", null)]
    [InlineData("99999999999", null)]
    public void A_list_of_numbers_is_parsed_completely_or_not_at_all(string? text, int[]? numbers) =>
        Assert.Equal(numbers, StringUtils.ToListInt(text, ','));

    [Theory]
    [InlineData(new[] { 70, 20, 10 }, new[] { 0.7, 0.2, 0.1 })]
    [InlineData(new[] { 1, 1 }, new[] { 0.5, 0.5 })]
    [InlineData(new[] { 0, 5 }, new[] { 0.0, 1.0 })]
    [InlineData(new[] { 0, 0 }, new[] { 1.0, 0.0 })]
    public void Elements_are_picked_in_proportion_to_their_weights(int[] weights, double[] shares)
    {
        List<int> list = [.. Enumerable.Range(0, weights.Length)];
        int[] drawn = new int[weights.Length];
        for (int i = 0; i < 10000; i++) drawn[ListUtil.GetRandom(list, [.. weights])]++;
        for (int i = 0; i < drawn.Length; i++) Assert.InRange(drawn[i] / 10000.0, shares[i] - 0.02, shares[i] + 0.02);
    }

    [Fact]
    public void Without_weights_all_keys_of_a_dictionary_have_the_same_chance()
    {
        var weights = new Dictionary<int, int> { [1] = 0, [2] = 0 };
        var drawn = Enumerable.Range(0, 100).Select(_ => DictionaryUtil.GetRandom(weights)).ToHashSet();
        Assert.Equal([1, 2], drawn.Order());
        Assert.Equal((2, 0), (DictionaryUtil.GetRandom(new Dictionary<int, int> { [1] = 0, [2] = 5 }), DictionaryUtil.GetRandom(null)));
    }
}
