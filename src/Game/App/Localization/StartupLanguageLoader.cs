namespace Velkora.Game.App;

/// <summary>
/// Loads the texts for a scene that shows some before anything else has asked for them. Accessing the manager is enough to
/// create it.
/// </summary>
public sealed class StartupLanguageLoader : Component
{
    protected override void OnStart() => StartRoutine(Load());

    static IEnumerator Load()
    {
        while (!LocalizationManager.Instance.isReady) yield return null;
    }
}
