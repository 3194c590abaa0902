using Velkora.Services.Remote;

namespace Velkora.Game.Config;

public sealed partial class FirebaseRemote
{
    readonly Event fetched = new();
    IRemoteValues? remoteConfig;
    bool isFetching, isFetched, hasAssigned;

    /// <summary>Whether the server's values have been fetched in this run.</summary>
    public static bool IsFetchSuccess => Existing?.isFetched ?? false;

    /// <summary>
    /// Raised when the server's values have been fetched. Code that starts later should check <see cref="IsFetchSuccess"/>.
    /// </summary>
    public static Event OnFetchSuccess => Instance.fetched;

    /// <summary>Sets the default values, and requests the server's.</summary>
    public void Init()
    {
        remoteConfig = ExternalServices.Instance.RemoteValues;
        FetchAfterInternetAvailable();
        MyGroupIDs(); // may create a new player, which needs the defaults
    }

    /// <summary>Fetches the server's values. Does nothing while a fetch is in progress, or after one has succeeded in this run.</summary>
    public void FetchAfterInternetAvailable()
    {
        if (isFetched || isFetching || remoteConfig == null) return;
        isFetching = true;
        remoteConfig.SetDefaults(KeyRemote.Defaults, () => FetchRemoteConfig(OnFetchedSuccess));
    }

    public void FetchRemoteConfig(Action onSuccess) => remoteConfig?.Fetch(() => ActivateRetrievedRemoteConfigValues(onSuccess));

    public void ActivateRetrievedRemoteConfigValues(Action onSuccess)
    {
        if (remoteConfig?.LastFetch == FetchStatus.Success) remoteConfig.Activate(() =>
        {
            isFetched = true;
            onSuccess();
        });
        else ContinueWithoutServer();
    }

    /// <summary>
    /// Updates everything that depends on the server's values, in the order of their dependencies. If one update fails, the
    /// rest are skipped.
    /// </summary>
    public void OnFetchedSuccess()
    {
        try
        {
            ReassignValues();
            UpdateCollectDataBlockConfig();
            UpdateRecords();
            fetched.SafeInvoke();
            PreloadLevels();
        }
        catch (Exception error) { Report(nameof(OnFetchedSuccess), error.Message, error); }
    }

    /// <summary>
    /// Called when the cloud save has restored the player's own A/B tests and progress. The values assigned to the new player
    /// no longer apply.
    /// </summary>
    public void OnPlayerRestored()
    {
        if (hasAssigned) UseAvailableValues(nameof(OnPlayerRestored));
    }

    /// <summary>
    /// Runs A/B tests and segments with the values available, and fetches the server's once there is a network connection.
    /// </summary>
    void ContinueWithoutServer()
    {
        isFetching = false;
        UseAvailableValues(nameof(ActivateRetrievedRemoteConfigValues));
        if (Connection.Instance is { } connection) Listen(connection.OnInternetReconnect, FetchAfterInternetAvailable);
    }

    void UseAvailableValues(string caller)
    {
        try
        {
            ReassignValues();
            UpdateRecords();
        }
        catch (Exception error) { Report(caller, error.Message, error); }
    }

    /// <summary>
    /// Reads these records again. All others stay as they were first read, unless the player is assigned a different one.
    /// </summary>
    void UpdateRecords()
    {
        UpdateDailyLoginConfig();
        levelRoutes.Update();
        levelChains.Update();
        hardMode.Update();
        adRules.Update();
        playtimes.Update();
        plusPlaytimes.Update();
        bonusPlaytimes.Update();
        remainTimeAdds.Update();
        testPlaytimes.Update();
        earlyWins.Update();
        hardThresholds.UpdateOrReport();
        boosters.Update();
        redeemCodes.Update();
    }

    void ReassignValues()
    {
        hasAssigned = true;
        AssignConfigHandler.Instance.InitVariableMap();
        AllDataAbTest.Instance.RunAllRemoteABTests();
        SegmentConfigVariable.Instance.InitVariableMap();
        AllSegment.Instance.RunSegmentRemote();
    }
}
