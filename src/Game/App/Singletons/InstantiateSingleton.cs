namespace Velkora.Game.App;

/// <summary>A manager that is made when it is first needed, in the active scene, unless one is there already.</summary>
public abstract class InstantiateSingleton<T> : SingletonBase<T> where T : InstantiateSingleton<T>, new()
{
    /// <summary>Null only once the game has ended; what cleans up then asks for <see cref="SingletonBase{T}.Existing"/>.</summary>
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
