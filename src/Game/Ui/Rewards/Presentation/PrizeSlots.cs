namespace Velkora.Game.Ui;

/// <summary>Positions for any number of prizes. A few stand in an arch, more in rows, which shrink to fit.</summary>
public sealed class PrizeSlots : Component
{
    public const float PictureSize = 260;

    const float CellWidth = 320, CellHeight = 360, Width = 1020, Height = 660;

    /// <summary>
    /// How far the arch drops from its middle to the next prize: with exactly three prizes, and with any other number.
    /// </summary>
    const float Arch = 190, RowArch = 16;

    /// <summary>
    /// Returns the positions for this many prizes. Each count has a layout of its own, created on first use: the child at index count - 1.
    /// </summary>
    public IReadOnlyList<Transform> For(int count)
    {
        while (Transform.Children.Count < count) AddLayout(Transform.Children.Count + 1);
        return Transform.Children[count - 1].Children;
    }

    void AddLayout(int count)
    {
        int rows = count <= 3 ? 1 : Math.Max(2, (int)MathF.Round(MathF.Sqrt(count * 0.6f)));
        int columns = (count + rows - 1) / rows;
        float scale = Math.Min(1, Math.Min(Width / (columns * CellWidth), Height / (rows * CellHeight)));
        float arch = count == 3 ? Arch : RowArch;
        var layout = ((RectTransform)Transform).Add(Place.Middle(), $"Layout {count}");
        layout.LocalScale = new(scale);
        for (int row = 0; row < rows; row++)
        {
            int inRow = (count + row) / rows;
            for (int i = 0; i < inRow; i++)
            {
                float across = i - (inRow - 1) / 2f, down = row - (rows - 1) / 2f;
                layout.Add(Place.Middle(x: across * CellWidth, y: down * CellHeight + arch * (across * across - 0.5f)), "Holder");
            }
        }
    }
}
