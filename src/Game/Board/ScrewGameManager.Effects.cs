namespace Velkora.Game.Board;

// What each booster does to the board, in sync with its tool and its sound. The public methods are routines.
public sealed partial class ScrewGameManager
{
    const float drillSoundDelay = 0.5f;
    const float delayBroomParticle = 0.3f, broomAnimLength = 2, broomAnimFinishDelay = 0.5f;
    const float delayBetweenScrew = 0.2f, finalDelay = 1;
    const float HammerSoundDelay = 0.2f, delayTillBreak = 1, delayTillEnd = 0.5f;

    /// <summary>The starting point of the magnet, relative to its box.</summary>
    static readonly Vector3 magnetOffset = new(-128, 210, 128.2f);

    /// <summary>True while the magnet still has screws to pull, so that the level can be won, but not lost.</summary>
    bool isMagnetPulling;

    public required BoosterTool drillAnimator { get; init; }
    public required BoosterTool broomAnim { get; init; }
    public required BoosterTool magnetAnim { get; init; }
    public required BoosterTool hammerAnimator { get; init; }

    public IEnumerator PlayDrillAnim(FreeSpot? spot, Action? onComplete)
    {
        if (spot is { IsDestroyed: false })
        {
            StartRoutine(PlayDrillHapticBurst());
            drillAnimator.Play("ani_drill_collect");
            Runtime.Tweens.After(drillSoundDelay, () => AudioAssistant.PlaySound("DrillSound"), this);
            while (drillAnimator.IsPlaying)
            {
                drillAnimator.Transform.Position = spot.Transform.Position; // the row moves to make room
                yield return null;
            }
            drillAnimator.Hide();
        }
        onComplete.SafeInvoke();
    }

    public static IEnumerator PlayDrillHapticBurst()
    {
        yield return Wait.Seconds(Drill.BiteTime);
        for (int pulse = 0; pulse < 3; pulse++)
        {
            VibrateManager.HapticVerySoft();
            yield return Wait.Seconds(0.08f);
        }
    }

    public IEnumerator PlayBroomAnim(Action? onComplete)
    {
        AudioAssistant.PlaySound("BroomSound");
        broomAnim.Transform.Position = freeSpotsController.Panel.Position;
        broomAnim.Play("on");
        var broomParticle = broomAnim.Object.GetBelow<ParticleEmitter>()!;
        yield return Wait.Seconds(delayBroomParticle);
        broomParticle.Play();
        StartRoutine(VibrateManager.HapticSoftForDuration(broomAnimLength, pulseInterval: 0.18f, startDelay: 0));
        yield return Wait.Seconds(broomAnimLength);
        broomParticle.Stop();
        yield return Wait.Seconds(broomAnimFinishDelay);
        broomAnim.Hide();
        onComplete.SafeInvoke();
    }

    /// <summary>Uses the magnet to fill the given box, or else the first open one, with screws of its colour, even blocked ones.</summary>
    public IEnumerator RemoveScrewFromBox(Box? box)
    {
        box ??= OpenBoxes.FirstOrDefault();
        if (!IsBoxRecycling && box != null)
        {
            AudioAssistant.PlaySound("MagnetSound");
            magnetAnim.Transform.Position = box.Transform.ToWorld(magnetOffset);
            magnetAnim.Play("magnet_collect");
            isMagnetPulling = true;
            while (NextScrewFor(box) is { } screw)
            {
                screw.RemoveScrew(box);
                yield return Wait.Seconds(delayBetweenScrew);
            }
            isMagnetPulling = false;
            CheckGameState();
            yield return magnetAnim.HideAfter(finalDelay);
        }
        EndBooster();
    }

    public IEnumerator PlayHammerAnim(LevelObject piece)
    {
        Runtime.Tweens.After(HammerSoundDelay, () => AudioAssistant.PlaySound("BoosterHammer"), this).InRealTime();
        hammerAnimator.Transform.LocalPosition = UIManager.Instance?.GetHammerPos(piece.Middle) ?? default;
        hammerAnimator.Play("ani_Hammer_Collect");
        yield return Wait.Seconds(delayTillBreak);

        if (!piece.IsDestroyed) Smash(piece);
        VibrateManager.HapticMedium();
        yield return Wait.Seconds(delayTillEnd);

        hammerAnimator.Hide();
        if (UserInteractions.Instance is { } interactions)
            interactions.lockClick = interactions.lockUnclick = interactions.lockRotation = false;
    }

    Screw? NextScrewFor(Box box) => box.GetRemainingEmptyCnt() > 0 ? activeScrews.Find(screw => screw.ScrewColor == box.BoxColor) : null;

    void Smash(LevelObject piece)
    {
        Shards.Scatter(piece, removedObjectHolder);
        piece.RemoveAllScrew(freeSpotStorage);
        piece.Object.Destroy();
        CameraController.Instance?.ShakeCamera();
    }
}
