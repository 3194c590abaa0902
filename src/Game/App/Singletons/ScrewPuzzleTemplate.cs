namespace Velkora.Game.App;

public static class ScrewPuzzleTemplate
{
    /// <summary>
    /// A manager of the board. It can be accessed as soon as it has been created. A second one is destroyed together with its
    /// object.
    /// </summary>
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
