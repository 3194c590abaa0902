namespace Velkora.Game.Ui;

/// <summary>Burns down a bomb's fuse when Q is pressed. The bomb explodes and dissolves, then everything is restored.</summary>
public sealed class BombController : Component, IUpdate
{
    float fuseProgress, dissolveProgress;

    public required ParticleEmitter explosionPS;
    public required EffectMaterial fuseMat, plateMat, mainMat;
    public float fuseStartingValue = 1.6f, fuseTargetValue = 0.88f, fuseDuration = 5;
    public float dissolveStartingValue = -0.15f, dissolveTargetValue = 1.6f, dissolveDuration = 0.5f;

    /// <summary>How long the bomb stays gone, in seconds.</summary>
    public float waitTime;

    /// <summary>The range of the rim light's strength, and of its pulse rate, which rises as the fuse burns down.</summary>
    public float minRimlightScale, maxRimlightScale = 0.4f, minFreq = 2, maxFreq = 8;

    public bool running { get; private set; }

    float FuseLength => Math.Abs(fuseTargetValue - fuseStartingValue);
    float DissolveStep => Runtime.Clock.Delta * Math.Abs(dissolveTargetValue - dissolveStartingValue) / dissolveDuration;

    public void Update()
    {
        if (!running && Runtime.Input.WentDown(Key.Q)) StartRoutine(Loop());
    }

    protected override void OnStart()
    {
        (fuseProgress, dissolveProgress) = (fuseStartingValue, dissolveStartingValue);
        Listen(Runtime.Application.Quitting, Restore);
    }

    IEnumerator Loop()
    {
        running = true;
        double start = Runtime.Clock.Time;
        while (fuseProgress > fuseTargetValue)
        {
            MoveFuse(-Runtime.Clock.Delta * FuseLength / fuseDuration);
            Pulse(Runtime.Clock.Time - start);
            yield return Wait.EndOfFrame;
        }
        explosionPS.Play();
        mainMat[EffectMaterial.RimLightScale] = maxRimlightScale;
        while (dissolveProgress < dissolveTargetValue)
        {
            Dissolve(DissolveStep);
            yield return Wait.EndOfFrame;
        }
        yield return Wait.Seconds(waitTime);
        mainMat[EffectMaterial.RimLightScale] = minRimlightScale;
        while (dissolveProgress > dissolveStartingValue)
        {
            Dissolve(-DissolveStep);
            yield return Wait.EndOfFrame;
        }
        while (fuseProgress < fuseStartingValue)
        {
            MoveFuse(Runtime.Clock.Delta * FuseLength / (fuseDuration / 10));
            yield return Wait.EndOfFrame;
        }
        running = false;
    }

    void Pulse(double seconds)
    {
        float burnt = 1 - Math.Abs(fuseProgress - fuseTargetValue) / FuseLength;
        float wave = (float)Math.Sin(seconds * float.Lerp(minFreq, maxFreq, burnt));
        mainMat[EffectMaterial.RimLightScale] = minRimlightScale + Math.Abs(maxRimlightScale - minRimlightScale) / 2 * wave;
    }

    void MoveFuse(float by) =>
        fuseMat[EffectMaterial.Fill] = fuseProgress = Math.Clamp(fuseProgress + by, fuseTargetValue, fuseStartingValue);

    void Dissolve(float by)
    {
        dissolveProgress = Math.Clamp(dissolveProgress + by, dissolveStartingValue, dissolveTargetValue);
        plateMat[EffectMaterial.Fill] = mainMat[EffectMaterial.Fill] = dissolveProgress;
    }

    void Restore()
    {
        fuseMat[EffectMaterial.Fill] = fuseStartingValue;
        plateMat[EffectMaterial.Fill] = mainMat[EffectMaterial.Fill] = dissolveStartingValue;
        mainMat[EffectMaterial.RimLightScale] = minRimlightScale;
    }
}
