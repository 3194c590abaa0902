namespace Velkora.Game.Ui;

/// <summary>
/// A material whose properties the effects in this folder set. Its meshes fade as they dissolve, and turn white in the rim light.
/// </summary>
public sealed class EffectMaterial(params MeshRenderer[] meshes)
{
    /// <summary>The property for how far the material has dissolved, from 0 to 1.</summary>
    public const string Fill = "_Fill";

    /// <summary>The properties for the strength of the rim light, and for whether it is on (1) or off (0).</summary>
    public const string RimLightScale = "_Rimlightscale", EnableRimLight = "_Enablerimlight";

    readonly Dictionary<string, float> values = [];
    readonly Color[] tints = [.. meshes.Select(mesh => mesh.Tint)];

    public float this[string property]
    {
        get => values.GetValueOrDefault(property);
        set
        {
            values[property] = value;
            float light = Math.Clamp(this[RimLightScale] * this[EnableRimLight], 0, 1), left = Math.Clamp(1 - this[Fill], 0, 1);
            for (int i = 0; i < meshes.Length; i++) meshes[i].Tint = tints[i].Mix(Color.White, light).WithAlpha(tints[i].A * left);
        }
    }

    public static void SetAll(EffectMaterial[] materials, string property, float value)
    {
        foreach (var material in materials) material[property] = value;
    }

    /// <summary>Returns a value that swings between two limits, with a period of 2π.</summary>
    public static float Swing(float min, float max, double angle) => float.Lerp(min, max, ((float)Math.Sin(angle) + 1) / 2);
}
