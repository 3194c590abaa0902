namespace Velkora.Game.App;

public static class CoroutineUtils
{
    /// <summary>Runs the steps on their owner. When one of them fails, the routine ends and onError runs.</summary>
    public static Routine? StartThrowingCoroutine(Component owner, IEnumerator routine, Action? onError = null) =>
        owner.StartRoutine(routine, onError);
}
