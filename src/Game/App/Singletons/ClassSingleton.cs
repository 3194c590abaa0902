namespace Velkora.Game.App;

/// <summary>A plain object that exists once, from its first use to the end of the game.</summary>
public abstract class ClassSingleton<T> where T : ClassSingleton<T>, new()
{
    public static T Instance => Runtime.Current.Get<T>();
}
