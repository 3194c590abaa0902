namespace Velkora.Game.Board;

// Keeps what is left of the model in the middle of the picture.
public sealed partial class ScrewGameManager
{
    Routine? recenterCoroutine;

    /// <summary>Does nothing while it is already at it.</summary>
    public void WaitAndRecenter()
    {
        if (recenterCoroutine is not { IsDone: false }) recenterCoroutine = StartRoutine(RecenterObjects());
    }

    IEnumerator RecenterObjects()
    {
        yield break;
    }
}
