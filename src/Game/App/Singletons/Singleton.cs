namespace Velkora.Game.App;

/// <summary>A manager that is placed in a scene. If no scene has one, <see cref="Instance"/> is null.</summary>
public abstract class Singleton<T> : SingletonBase<T> where T : Singleton<T>
{
    public static T? Instance =>
        Existing ?? (Existing = FromSceneList() ?? Runtime.Current.Scenes.Find<T>(includeInactive: true));

    private protected override void RemoveDuplicate()
    {
        Runtime.Log.Error($"{Name} is being destroyed because a singelton reference was already set!");
        base.RemoveDuplicate();
    }
}
