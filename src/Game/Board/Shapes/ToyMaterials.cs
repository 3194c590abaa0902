namespace Velkora.Game.Board;

/// <summary>The materials that toys are made of.</summary>
public static class ToyMaterials
{
    public static readonly Material Plastic = new("matcaps/plastic");
    public static readonly Material Wood = new("matcaps/wood");
    public static readonly Material Screw = new("matcaps/screw");
    public static readonly Material Hole = new();
    public static readonly Color HoleTint = Color.Hex("#4A3428");
    public static readonly Material PlateShadow = new(Surface: Surface.Shadow) { ShadowStrength = 0.6f };
    public static readonly Material ScrewShadow = new(Surface: Surface.Shadow) { ShadowStrength = 0.5f };
}
