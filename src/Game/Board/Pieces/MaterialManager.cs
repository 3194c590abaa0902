namespace Velkora.Game.Board;

/// <summary>The see-through twins of the pieces' materials.</summary>
public static class MaterialManager
{
    /// <summary>For pieces through which the player looks. So thin, they leave the screws behind them their colours.</summary>
    public static readonly Material transparentMaterial = ToyMaterials.Plastic with { Opacity = 0.15f };

    /// <summary>Pieces that fade begin as they looked before.</summary>
    static readonly (Material Default, Material Transparent)[] objectTransparentMaterial =
        [(ToyMaterials.Plastic, ToyMaterials.Plastic with { Surface = Surface.Transparent })];

    public static Material? GetTransparentMaterial(Material? material)
    {
        if (material == null) return null;
        foreach (var (solid, transparent) in objectTransparentMaterial)
            if (solid == material) return transparent;
        return transparentMaterial;
    }

    public static Material?[] GetTransparentMaterial(Material?[] materials) =>
        [.. materials.Select(material => GetTransparentMaterial(material))];
}
