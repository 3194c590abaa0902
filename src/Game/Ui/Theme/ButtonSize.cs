namespace Velkora.Game.Ui;

/// <summary>The size of a button, and of whatever is on it.</summary>
public sealed record ButtonSize(float Height, float Radius, float Lip, float Edge, float Padding, TextStyle Text, float Icon)
{
    static readonly Color shine = Color.White.WithAlpha(0.8f);

    public static readonly ButtonSize Large = new(172, 58, 16, 6, 56, Lettering.Outlined(80, 10, 6, 2), 108)
    {
        Glint = new(34, 15, 10, 54, 96, shine),
        Gap = 20,
    };

    public static readonly ButtonSize Medium = new(140, 46, 13, 5, 56, Lettering.Outlined(58, 6, 4, 1.5f), 92)
    {
        Glint = new(34, 15, 10, 54, 96, shine),
        Gap = 20,
    };

    public static readonly ButtonSize Small = new(92, 34, 9, 4, 32, Lettering.Outlined(42, 5, 3, 1.5f), 56)
    {
        Glint = new(26, 10, 7, 32, 64, shine),
        Gap = 12,
    };

    /// <summary>For a single icon.</summary>
    public static readonly ButtonSize Square = new(116, 40, 11, 5, 0, Small.Text, 76)
    {
        Glint = new(24, 11, 8, 26, 56, shine),
        IsSquare = true,
    };

    /// <summary>
    /// Returns the size of a round button with an icon, such as 66 for a plus, 104 for a close button, or 184 for a booster.
    /// </summary>
    public static ButtonSize Round(float size)
    {
        float lip = MathF.Round(2.2f + size * 0.06f), edge = size < 90 ? 4 : 5, icon = MathF.Round(size * 0.68f);
        return new(size, size / 2, lip, edge, 0, Small.Text, icon) { IsSquare = true };
    }

    public Glint? Glint { get; init; }

    /// <summary>The gap between an icon and the text beside it.</summary>
    public float Gap { get; init; }

    public bool IsSquare { get; init; }
}
