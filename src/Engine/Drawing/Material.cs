namespace Velkora.Engine.Drawing;

public enum Surface
{
    /// <summary>Opaque. Drawn first, and hides what is behind it.</summary>
    Solid,
    /// <summary>
    /// A soft contact shadow, drawn after all solid meshes. It darkens what is beneath it according to the mesh's shade.
    /// </summary>
    Shadow,
    /// <summary>Drawn after the shadows, from the farthest to the nearest.</summary>
    Transparent,
    /// <summary>Sparks and trails in their plain tint, drawn last. The mesh's shade is their opacity.</summary>
    Glow,
}

/// <summary>How meshes are shaded: by a matcap, a picture of a lit ball that is looked up by the normal as seen from the camera.</summary>
/// <param name="Matcap">
/// The name of the matcap in the game's art, such as "matcaps/plastic". Without one, a mesh shows its plain tint.
/// </param>
public sealed record Material(string? Matcap = null, Surface Surface = Surface.Solid)
{
    public float Opacity { get; init; } = 1;

    /// <summary>The opacity of a shadow where the mesh's shade is 1.</summary>
    public float ShadowStrength { get; init; } = 0.6f;

    /// <summary>What a shadow at full strength multiplies the colours beneath it by.</summary>
    public Color ShadowColor { get; init; } = new(0.26f, 0.16f, 0.22f);
}
