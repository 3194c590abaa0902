namespace Velkora.Game.Board;

/// <summary>Provides the transparent versions of the pieces' materials.</summary>
public static class MaterialManager
{
    /// <summary>The material of pieces that the player looks through, so faint that the screws behind them keep their colours.</summary>
    public static readonly Material transparentMaterial = ToyMaterials.Plastic with { Opacity = 0.15f };

    /// <summary>The materials of pieces and their versions for fading, which look the same at first.</summary>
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
