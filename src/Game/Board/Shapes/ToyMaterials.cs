namespace Velkora.Game.Board;

/// <summary>How the pieces of a toy are shaded.</summary>
public static class ToyMaterials
{
    public static readonly Material Plastic = new("matcaps/plastic");
    public static readonly Material Wood = new("matcaps/wood");
    public static readonly Material Screw = new("matcaps/screw");
    public static readonly Material Hole = new();
    public static readonly Color HoleTint = Color.Hex("#4A3428");
    public static readonly Material PlateShadow = new(Surface: Surface.Shadow) { Strength = 0.6f };
    public static readonly Material ScrewShadow = new(Surface: Surface.Shadow) { Strength = 0.5f };
}
