namespace Velkora.Game.Ui;

/// <summary>Sets how far a material has dissolved, from 0 to 1.</summary>
public sealed class DissolveControl : Component, IUpdate
{
    public required EffectMaterial mat;
    public float minValue, maxValue, fill;

    /// <summary>Whether the material follows <see cref="fill"/> in every frame.</summary>
    public bool autoUpdate;

    public void Update()
    {
        if (autoUpdate) setFill(fill);
    }

    public void setFill(float fillPercentage)
    {
        fill = Math.Clamp(fill, 0, 1);
        mat[EffectMaterial.Fill] = float.Lerp(minValue, maxValue, fillPercentage);
    }
}
