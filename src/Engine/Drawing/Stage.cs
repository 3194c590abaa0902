namespace Velkora.Engine.Drawing;

/// <summary>Everything that can be seen now. Whoever draws the picture reads it from here.</summary>
public sealed class Stage
{
    public List<MeshRenderer> Meshes { get; } = [];
    public List<ParticleEmitter> Emitters { get; } = [];
    public List<ILayer> Layers { get; } = [];
    public List<Camera> Cameras { get; } = [];

    public Camera? Camera => Cameras.Count > 0 ? Cameras[^1] : null;

    /// <summary>The colours behind everything, from the upper edge (0) to the lower one (1).</summary>
    public (float At, Color Color)[] Background { get; set; } = [(0, Color.Black)];

    /// <summary>Soft spots on those colours, the later ones over the others.</summary>
    public Glow[] Glows { get; set; } = [];
}

/// <summary>
/// A soft round spot of light or shadow in units of the portrait view; its colours run from the middle (0) to the rim (1).
/// </summary>
public sealed record Glow(Vector2 Middle, Vector2 Radii, params (float At, Color Color)[] Colors);
