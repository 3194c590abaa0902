namespace Velkora.Engine.Drawing;

public enum Surface
{
    /// <summary>Drawn first, hides what is behind it.</summary>
    Solid,
    /// <summary>A soft contact shadow: darkens what is there by the mesh's shade, after all solid meshes.</summary>
    Shadow,
    /// <summary>Drawn last, from the farthest to the nearest.</summary>
    Transparent,
}

/// <summary>How meshes are shaded: one look-up into a picture of a lit ball by the normal that the camera sees.</summary>
/// <param name="Matcap">The asset key of that picture; not needed for shadows.</param>
public sealed record Material(string Matcap, Surface Surface = Surface.Solid)
{
    /// <summary>How dark a shadow gets where its shade is 1.</summary>
    public float Strength { get; init; } = 0.6f;
}
