using Velkora.Services.Remote;

namespace Velkora.Game.Config.Remote;

public sealed partial class FirebaseRemote
{
    readonly Event fetched = new();
    IRemoteValues? remoteConfig;
    bool isFetched;

    /// <summary>True once this run has the server's values.</summary>
    public static bool IsFetchSuccess => Existing?.isFetched ?? false;

    /// <summary>The server's values have come. Whoever comes later asks for <see cref="IsFetchSuccess"/>.</summary>
    public static Event OnFetchSuccess => Instance.fetched;

    /// <summary>Registers the defaults, and asks the server for its values.</summary>
    public void Init()
    {
        remoteConfig = OutsideServices.Instance.RemoteValues;
        FetchAfterInternetAvailable();
    }

    /// <summary>One success is enough for a run.</summary>
    public void FetchAfterInternetAvailable()
    {
        if (!isFetched) remoteConfig?.SetDefaults(KeyRemote.Defaults, () => FetchRemoteConfig(OnFetchedSuccess));
    }

    public void FetchRemoteConfig(Action onSuccess) => remoteConfig?.Fetch(() => ActivateRetrievedRemoteConfigValues(onSuccess));

    public void ActivateRetrievedRemoteConfigValues(Action onSuccess)
    {
        if (remoteConfig?.LastFetch == FetchStatus.Success) remoteConfig.Activate(() =>
        {
            isFetched = true;
            onSuccess();
        });
    }

    public void OnFetchedSuccess()
    {
        AssignConfigHandler.Instance.InitVariableMap();
        SegmentConfigVariable.Instance.InitVariableMap();
        fetched.SafeInvoke();
    }
}
