namespace Velkora.Game.Board.Shapes;

/// <summary>How a face of a part is covered with plates.</summary>
public sealed class Skin
{
    public Tint[] Tints = [Tint.Cream];
    public int Shells = 1;

    /// <summary>About as wide as a plate of the innermost shell gets.</summary>
    public float Size = 0.5f;

    /// <summary>The share of plates that the outer shells leave out.</summary>
    public float Gaps = 0.4f;

    /// <summary>True for one tint a row.</summary>
    public bool Striped;
}
