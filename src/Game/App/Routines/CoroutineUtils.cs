namespace Velkora.Game.App;

public static class CoroutineUtils
{
    /// <summary>Runs the coroutine on its owner. If it throws an exception, it ends and onError is called.</summary>
    public static Routine? StartThrowingCoroutine(Component owner, IEnumerator routine, Action? onError = null) =>
        owner.StartRoutine(routine, onError);
}
