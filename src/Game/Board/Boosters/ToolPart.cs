namespace Velkora.Game.Board;

/// <summary>A part of a tool, made of the same plastic as the toys. A length of 1 is 100 layout units.</summary>
sealed record ToolPart(Mesh Mesh, Color Color)
{
    public static readonly Color Steel = Color.Hex("#DDE5F4"), Red = Color.Hex("#F5404E"), Wood = Color.Hex("#DB9A55");

    /// <summary>Creates a part by revolving an outline around the vertical axis. Its points are (radius, height), bottom first.</summary>
    public static ToolPart Revolved(Color color, Vector2[] outline, float x = 0) =>
        new(new Lathe(outline, Vector3.One).Core(default, Matrix4x4.CreateTranslation(x, 0, 0)).Mesh, color);

    /// <summary>Creates a rod with rounded ends that runs through the given points.</summary>
    public static ToolPart Rod(Color color, float firstRadius, float lastRadius, params Vector3[] path) =>
        new(new Hose(path, new(firstRadius, lastRadius)).Core(default, Matrix4x4.Identity).Mesh, color);

    /// <summary>Returns the outline of a drum with bevelled edges.</summary>
    public static Vector2[] Drum(float radius, float foot, float top)
    {
        const float Soft = 0.07f;
        return [new(radius - Soft, foot), new(radius, foot + Soft), new(radius, top - Soft), new(radius - Soft, top)];
    }

    public static RectTransform Assemble(RectTransform parent, IEnumerable<ToolPart> parts)
    {
        var model = parent.Add(Place.Middle(), "Model");
        model.LocalScale = new(100);
        foreach (var (mesh, color) in parts)
            model.Object.Add(new MeshRenderer { Mesh = mesh, Material = ToyMaterials.Plastic, Tint = color, Order = BoardOrder.Tools });
        return model;
    }
}
