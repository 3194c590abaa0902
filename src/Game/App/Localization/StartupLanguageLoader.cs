namespace Velkora.Game.App;

/// <summary>For a scene that shows texts before anything else does. Asking for their manager is enough: that makes it.</summary>
public sealed class StartupLanguageLoader : Component
{
    protected override void OnStart() => StartRoutine(Load());

    static IEnumerator Load()
    {
        while (!LocalizationManager.Instance.isReady) yield return null;
    }
}
