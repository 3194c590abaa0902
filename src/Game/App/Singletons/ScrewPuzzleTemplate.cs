namespace Velkora.Game.App;

public static class ScrewPuzzleTemplate
{
    /// <summary>A manager of the board. It is known from its creation on; a second one goes with its whole object.</summary>
    public abstract class Singleton<T> : SingletonBase<T> where T : Singleton<T>
    {
        public static T? Instance => Existing;

        private protected override void RemoveDuplicate()
        {
            Object.Active = false;
            Object.Destroy();
        }
    }
}
