namespace Velkora.Engine.Drawing;

/// <summary>Everything that can currently be seen. Renderers read it from here.</summary>
public sealed class Stage
{
    public List<MeshRenderer> Meshes { get; } = [];
    public List<ParticleEmitter> Emitters { get; } = [];
    public List<ILayer> Layers { get; } = [];
    public List<Camera> Cameras { get; } = [];

    public Camera? Camera => Cameras.Count > 0 ? Cameras[^1] : null;

    /// <summary>The colours behind everything, from the top edge (0) to the bottom edge (1).</summary>
    public (float At, Color Color)[] Background { get; set; } = [(0, Color.Black)];

    /// <summary>Soft spots on top of the background colours. Later ones cover earlier ones.</summary>
    public Glow[] Glows { get; set; } = [];
}

/// <summary>
/// A soft ellipse of light or shadow, in layout units from the upper left corner of a 9:16 view in the middle of the window.
/// Its colours run from the centre (0) to the rim (1).
/// </summary>
public sealed record Glow(Vector2 Middle, Vector2 Radii, params (float At, Color Color)[] Colors);
