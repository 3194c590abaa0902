namespace Velkora.Game.Board;

/// <summary>What is left of a smashed piece: splinters in its colour that fly apart, tumble and shrink away.</summary>
static class Shards
{
    const int Count = 16;
    const float Life = 1, Gravity = 7;

    static readonly Mesh splinter =
        new Prism([new(-0.5f, -0.3f), new(0.55f, -0.4f), new(0.3f, 0.3f), new(-0.2f, 0.55f)], 0.3f, Vector2.One)
            .Core(default, Matrix4x4.Identity).Mesh;

    public static void Scatter(LevelObject piece, Transform holder)
    {
        var random = piece.Runtime.CosmeticRandom;
        var (look, middle) = (piece.MeshRenderer, piece.Middle);
        var toEye = piece.Runtime.Stage.Camera?.Transform.Front ?? Vector3.UnitZ;
        float size = Math.Clamp(0.22f * look.Mesh.Bounds.Size.Length(), 0.1f, 0.26f);
        for (int i = 0; i < Count; i++)
        {
            var from = Vector3.Lerp(middle, piece.Transform.ToWorld(random.Pick(look.Mesh.Vertices).Position), random.Range(0.3f, 0.9f));
            var speed = 3 * (from - middle) + 0.9f * RandomVector() + 1.2f * toEye + 1.8f * Vector3.UnitY;
            var shard = new SceneObject("Shard", holder);
            shard.Add(new MeshRenderer { Mesh = splinter, Material = ToyMaterials.Plastic, Tint = look.Tint });
            Throw(shard, from, speed, spin: 12 * RandomVector(), size * random.Range(0.5f, 1f));
        }

        Vector3 RandomVector() => new(random.Range(-1f, 1f), random.Range(-1f, 1f), random.Range(-1f, 1f));
    }

    static void Throw(SceneObject shard, Vector3 from, Vector3 speed, Vector3 spin, float size)
    {
        var place = shard.Transform;
        ShowAt(0);
        shard.Runtime.Tweens.Value(0, Life, Life, ShowAt, shard).Ease(Ease.Linear).Then(shard.Destroy);

        void ShowAt(float time)
        {
            place.Position = from + speed * time - Vector3.UnitY * (Gravity / 2 * time * time);
            place.LocalRotation = Quaternion.CreateFromYawPitchRoll(spin.X * time, spin.Y * time, spin.Z * (time + 1));
            place.LocalScale = new(size * (1.01f - Ease.InQuart.At(time / Life)));
        }
    }
}
