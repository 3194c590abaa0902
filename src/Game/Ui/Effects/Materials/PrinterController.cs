namespace Velkora.Game.Ui;

/// <summary>Prints an object while a frame moves from one place to another, and erases it on the way back.</summary>
public sealed class PrinterController : Component
{
    public required Transform movingFrame, targetMin, targetMax;
    public required DissolveControl printDissolveControl;

    /// <summary>
    /// The seconds for each direction. If the places are more than one unit apart, the frame arrives sooner by that factor.
    /// </summary>
    public float printTime, eraseTime;
    public float waitTimeAfterPrinting, waitTimeAfterErasing;
    public float progress;

    protected override void OnStart()
    {
        movingFrame.Position = targetMin.Position;
        printDissolveControl.setFill(progress);
        StartRoutine(DoLoop(targetMax.Position - targetMin.Position));
    }

    IEnumerator DoLoop(Vector3 movementVector)
    {
        while (true)
        {
            yield return Wait.Seconds(waitTimeAfterErasing);
            yield return Move(printTime, 1);
            yield return Wait.Seconds(waitTimeAfterPrinting);
            yield return Move(eraseTime, -1);
        }

        IEnumerator Move(float seconds, int direction)
        {
            for (double start = Runtime.Clock.Time; Runtime.Clock.Time - start < seconds;)
            {
                progress = Math.Clamp(progress + direction * movementVector.Length() * Clock.Step / seconds, 0, 1);
                movingFrame.Position = targetMin.Position + movementVector * progress;
                printDissolveControl.setFill(progress);
                yield return Wait.PhysicsStep;
            }
        }
    }
}
