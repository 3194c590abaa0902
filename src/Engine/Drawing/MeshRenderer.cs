namespace Velkora.Engine.Drawing;

/// <summary>Draws a mesh at its object's position.</summary>
public class MeshRenderer : Component, ITinted
{
    public required Mesh Mesh { get; set; }
    public required Material Material { get; set; }

    /// <summary>The colour of this instance. An alpha below 1 makes a solid mesh transparent, and a shadow weaker.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>
    /// The z-order. Meshes with a higher one are drawn over everything with a lower one, including canvases. The
    /// models of a scene are at 0.
    /// </summary>
    public int Order { get; set; }

    /// <summary>
    /// The local direction that the mesh's only visible side faces, as for the head of a screw. The mesh isn't drawn
    /// while this clearly points away from the camera. Null if it can be seen from all sides.
    /// </summary>
    public Vector3? VisibleSide { get; set; }

    protected override void OnEnable() => Runtime.Stage.Meshes.Add(this);
    protected override void OnDisable() => Runtime.Stage.Meshes.Remove(this);
}
