namespace Velkora.Engine.Drawing;

/// <summary>Everything that can be seen now. Whoever draws the picture reads it from here.</summary>
public sealed class Stage
{
    public List<MeshRenderer> Meshes { get; } = [];
    public List<ILayer> Layers { get; } = [];
    public List<Camera> Cameras { get; } = [];

    public Camera? Camera => Cameras.Count > 0 ? Cameras[^1] : null;

    /// <summary>The colours behind everything, from the upper edge (0) to the lower one (1).</summary>
    public (float At, Color Color)[] Background { get; set; } = [(0, Color.Black)];
}
