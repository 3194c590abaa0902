namespace Velkora.Engine.Tests.Drawing;

public class EdgeSmootherTests
{
    const int Size = 70;
    const uint Black = 0xFF000000, White = 0xFFFFFFFF;

    // The picture is black above a line that runs from the first height, on its left edge, to the last one, on its right edge.
    [Theory]
    [InlineData(20, 20)]
    [InlineData(20, 27)]
    [InlineData(40, 21)]
    public void A_slanting_edge_covers_each_pixel_by_its_share(float first, float last)
    {
        float Height(float x) => first + (last - first) * x / Size;
        foreach (bool upright in new[] { false, true })
        {
            var smooth = Smooth((x, y) => (upright ? x + 0.5f < Height(y + 0.5f) : y + 0.5f < Height(x + 0.5f)) ? Black : White);
            for (int along = 15; along < Size - 15; along++)
                for (int across = 0; across < Size; across++)
                {
                    float share = Math.Clamp(across + 1 - Height(along + 0.5f), 0, 1);
                    uint pixel = upright ? smooth[across + along * Size] : smooth[along + across * Size];
                    Assert.InRange((pixel & 0xFF) / 255f, share - 0.25f, share + 0.25f);
                }
        }
    }

    static uint[] Smooth(Func<int, int, uint> color)
    {
        var from = new uint[Size * Size + EdgeSmoother.Padding];
        for (int i = 0; i < Size * Size; i++) from[i] = color(i % Size, i / Size);
        var to = new uint[Size * Size];
        new EdgeSmoother().Smooth(from, to, Size, Size);
        return to;
    }
}
