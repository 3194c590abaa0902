namespace Velkora.Game.Ui;

/// <summary>A frame moves from one place to another and prints an object; on its way back it erases it.</summary>
public sealed class PrinterController : Component
{
    public required Transform movingFrame, targetMin, targetMax;
    public required DissolveControl printDissolveControl;

    /// <summary>The seconds of each way. Places further than one unit apart are reached so much sooner.</summary>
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
