using System.Diagnostics.CodeAnalysis;

namespace Velkora.Game.App;

/// <summary>
/// Loads assets by reference. Each asset is loaded once and shared by everything that uses it, until it is released. Assets
/// released during a scene change stay in memory until the new scene is in place, because it may need them again.
/// </summary>
public static class AddressableUtil
{
    static LoadedAssets Loaded => Runtime.Current.Get<LoadedAssets>();

    public static bool IsAddressableValid([NotNullWhen(true)] AssetReference? reference) => reference is { IsValid: true };

    /// <summary>Blocks until the asset is loaded. Returns null if the reference is empty or loading fails.</summary>
    public static T? LoadAsset<T>(AssetReference<T>? reference) where T : class =>
        IsAddressableValid(reference) ? Loaded.Load<T>(reference.key) : null;

    /// <summary>Loads the asset in a coroutine, then calls one of the two callbacks.</summary>
    public static IEnumerator LoadAssetAsync<T>(AssetReference<T>? reference, Action<T>? successAction, Action? failureAction = null)
        where T : class
    {
        if (IsAddressableValid(reference)) yield return Loaded.LoadAsync(reference.key, successAction, failureAction);
        else failureAction.SafeInvoke();
    }

    /// <summary>Releases the shared asset. Objects that still show it can keep doing so.</summary>
    public static void ReleaseAddressableIfNoUses(AssetReference? reference)
    {
        if (IsAddressableValid(reference)) Loaded.Release(reference.key);
    }

    /// <summary>Unloads the assets that were released during the scene change. Called once the new scene is in place.</summary>
    public static void ReleasePendingTrackers() => Loaded.ReleasePending();
}
