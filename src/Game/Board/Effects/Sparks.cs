namespace Velkora.Game.Board.Effects;

/// <summary>Little stars that spray up around the axis of a screw and go out.</summary>
public sealed class Sparks : Component, IUpdate
{
    const int Count = 7;
    const float Life = 0.45f, Reach = 0.3f, Size = 0.045f;

    static readonly Material light = new(Surface: Surface.Glow);
    static readonly Color[] tints = [Color.White, Color.Hex("#FFF2A8")];
    static readonly Mesh star = MakeStar();

    readonly MeshRenderer[] stars = new MeshRenderer[Count];
    float age;

    public static SceneObject Build()
    {
        var made = new SceneObject("Sparks");
        var sparks = made.Add(new Sparks());
        for (int i = 0; i < Count; i++)
            sparks.stars[i] = new SceneObject("Star", made.Transform).Add(new MeshRenderer { Mesh = star, Material = light, Tint = tints[i % tints.Length] });
        return made;
    }

    public void Begin(int order)
    {
        age = 0;
        foreach (var each in stars) each.Order = order;
        Update();
    }

    public void Update()
    {
        age += Runtime.Clock.Delta;
        float share = age / Life, way = Ease.OutCubic.At(Math.Min(share, 1));
        var camera = Runtime.Stage.Camera;
        for (int i = 0; i < Count; i++)
        {
            // Every other one flies less far, and the last ones of all go out latest.
            float reach = Reach * (i % 2 == 0 ? 1 : 0.65f), left = Math.Clamp(1.25f - share - 0.05f * (i % 3), 0, 1);
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            var place = stars[i].Transform;
            place.LocalPosition = new Vector3(cos, 0.5f, sin) * (reach * (0.3f + 0.7f * way));
            place.LocalScale = new(Size * Ease.OutQuad.At(left) * (i % 2 == 0 ? 1 : 0.7f));
            if (camera != null) place.Rotation = camera.Transform.Rotation;
        }
        if (share >= 1) Object.Despawn();
    }

    /// <summary>Four thin rays.</summary>
    static Mesh MakeStar()
    {
        var mesh = new MeshBuilder();
        int middle = mesh.Add(Vector3.Zero, Vector3.UnitZ);
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            mesh.Add(new Vector3(cos, sin, 0) * (i % 2 == 0 ? 1 : 0.3f), Vector3.UnitZ);
        }
        for (int i = 0; i < 8; i++) mesh.Triangle(middle, middle + 1 + i, middle + 1 + (i + 1) % 8);
        return mesh.Build();
    }
}
