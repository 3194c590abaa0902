namespace Velkora.Engine.Drawing;

public enum Surface
{
    /// <summary>Drawn first, hides what is behind it.</summary>
    Solid,
    /// <summary>A soft contact shadow: darkens what is there by the mesh's shade, after all solid meshes.</summary>
    Shadow,
    /// <summary>Drawn after those, from the farthest to the nearest.</summary>
    Transparent,
    /// <summary>Drawn last: sparks and trails in their plain tint, as clearly as the mesh's shade says.</summary>
    Glow,
}

/// <summary>How meshes are shaded: one look-up into a picture of a lit ball by the normal that the camera sees.</summary>
/// <param name="Matcap">That picture's place in the game's art: "matcaps/plastic". Without one a mesh shows its plain tint.</param>
public sealed record Material(string? Matcap = null, Surface Surface = Surface.Solid)
{
    /// <summary>How clearly it shows; below 1 one sees through it.</summary>
    public float Opacity { get; init; } = 1;

    /// <summary>How much of a shadow shows where its shade is 1.</summary>
    public float Strength { get; init; } = 0.6f;

    /// <summary>The light that is left where a shadow shows fully.</summary>
    public Color ShadowColor { get; init; } = new(0.26f, 0.16f, 0.22f);
}
