namespace Velkora.Game.Ui;

/// <summary>A pulsing rim light. The space bar switches it on and off.</summary>
public sealed class Highlight : Component, IUpdate
{
    public EffectMaterial[] mat = [];
    public float minValue, maxValue = 1, freq = 0.5f, scale;

    public void Update()
    {
        if (Runtime.Input.WentDown(Key.Space))
            foreach (var material in mat) material[EffectMaterial.EnableRimLight] = 1 - material[EffectMaterial.EnableRimLight];
        scale = EffectMaterial.Swing(minValue, maxValue, freq * Runtime.Clock.Time);
        EffectMaterial.SetAll(mat, EffectMaterial.RimLightScale, scale);
    }

    protected override void OnStart()
    {
        EffectMaterial.SetAll(mat, EffectMaterial.RimLightScale, scale);
        Listen(Runtime.Application.Quitting, () => EffectMaterial.SetAll(mat, EffectMaterial.EnableRimLight, 0));
    }
}
