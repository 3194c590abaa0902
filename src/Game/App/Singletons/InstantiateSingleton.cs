namespace Velkora.Game.App;

/// <summary>A manager that is created in the active scene on first use, unless there already is one.</summary>
public abstract class InstantiateSingleton<T> : SingletonBase<T> where T : InstantiateSingleton<T>, new()
{
    /// <summary>
    /// Creates the instance if there is none, so clean-up code should use <see cref="SingletonBase{T}.Existing"/>. Null only after the
    /// game has ended.
    /// </summary>
    public static T Instance =>
        Existing ?? (Existing = FromSceneList() ?? FromTemplates() ?? Runtime.Current.Scenes.Find<T>() ?? Make())!;

    static T? FromTemplates()
    {
        var made = SpawnSingletonManager.Instance?.GetInstance<T>();
        if (made != null) Runtime.Current.Scenes.Active.Add(made.Object);
        return made;
    }

    static T? Make()
    {
        var runtime = Runtime.Current;
        return runtime.Application.HasEnded ? null : runtime.Scenes.Active.Add(new SceneObject(typeof(T).Name)).Add<T>();
    }
}
