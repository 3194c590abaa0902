namespace Velkora.Engine.Drawing;

/// <summary>Shows a mesh at its object's place.</summary>
public class MeshRenderer : Component, ITinted
{
    public required Mesh Mesh { get; set; }
    public required Material Material { get; set; }

    /// <summary>The colour of this one; an alpha below 1 makes a solid one transparent while it lasts, and a shadow weaker.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>
    /// What has a higher order is drawn over all that has a lower one, canvases included. The models of a scene lie at 0.
    /// </summary>
    public int Order { get; set; }

    /// <summary>
    /// The local direction in which its only visible side looks, as a screw's head does. While that points away from the
    /// camera, it isn't drawn.
    /// </summary>
    public Vector3? VisibleSide { get; set; }

    protected override void OnEnable() => Runtime.Stage.Meshes.Add(this);
    protected override void OnDisable() => Runtime.Stage.Meshes.Remove(this);
}
