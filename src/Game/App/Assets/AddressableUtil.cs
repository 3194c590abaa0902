using System.Diagnostics.CodeAnalysis;

namespace Velkora.Game.App;

/// <summary>
/// Loads assets by their references. Each is loaded once and then there for all, until somebody releases it. What is
/// released while the scene changes stays until the new one stands, which may well need it again.
/// </summary>
public static class AddressableUtil
{
    static LoadedAssets Loaded => Runtime.Current.Get<LoadedAssets>();

    public static bool IsAddressableValid([NotNullWhen(true)] AssetReference? reference) => reference is { IsValid: true };

    /// <summary>Blocks until the asset is there. Null when the reference is empty or the load fails.</summary>
    public static T? LoadAsset<T>(AssetReference<T>? reference) where T : class =>
        IsAddressableValid(reference) ? Loaded.Load<T>(reference.key) : null;

    /// <summary>Steps for a routine that load the asset, and then call one of the two.</summary>
    public static IEnumerator LoadAssetAsync<T>(AssetReference<T>? reference, Action<T>? successAction, Action? failureAction = null)
        where T : class
    {
        if (IsAddressableValid(reference)) yield return Loaded.LoadAsync(reference.key, successAction, failureAction);
        else failureAction.SafeInvoke();
    }

    /// <summary>Releases the asset for all who got it from here. Whoever still shows it can go on doing so.</summary>
    public static void ReleaseAddressableIfNoUses(AssetReference? reference)
    {
        if (IsAddressableValid(reference)) Loaded.Release(reference.key);
    }

    /// <summary>The new scene stands: lets go of all that was released meanwhile.</summary>
    public static void ReleasePendingTrackers() => Loaded.ReleasePending();
}
