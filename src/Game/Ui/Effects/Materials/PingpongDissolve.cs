namespace Velkora.Game.Ui;

/// <summary>Dissolves materials and brings them back, over and over.</summary>
public sealed class PingpongDissolve : Component, IUpdate
{
    public EffectMaterial[] mat = [];
    public float minValue, maxValue, freq, phase, fill;

    public void Update()
    {
        fill = EffectMaterial.Swing(minValue, maxValue, phase + freq * Runtime.Clock.Time);
        Show();
    }

    protected override void OnStart() => Show();

    void Show() => EffectMaterial.SetAll(mat, EffectMaterial.Fill, fill);
}
