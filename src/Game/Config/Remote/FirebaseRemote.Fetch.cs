using Velkora.Services.Remote;

namespace Velkora.Game.Config;

public sealed partial class FirebaseRemote
{
    readonly Event fetched = new();
    IRemoteValues? remoteConfig;
    bool isFetching, isFetched, hasAssigned;

    /// <summary>True once this run has the server's values.</summary>
    public static bool IsFetchSuccess => Existing?.isFetched ?? false;

    /// <summary>The server's values have come. Whoever comes later asks for <see cref="IsFetchSuccess"/>.</summary>
    public static Event OnFetchSuccess => Instance.fetched;

    /// <summary>Begins with the defaults, and asks the server for its values.</summary>
    public void Init()
    {
        remoteConfig = ExternalServices.Instance.RemoteValues;
        FetchAfterInternetAvailable();
        MyGroupIDs(); // may begin a new player, who needs the defaults
    }

    /// <summary>One success is enough for a run, and one attempt at a time.</summary>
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

    /// <summary>What hangs on the values is made anew, each after what it needs. A failure ends it there.</summary>
    public void OnFetchedSuccess()
    {
        try
        {
            ReassignValues();
            UpdateCollectDataBlockConfig();
            RenewRecords();
            fetched.SafeInvoke();
            PreloadLevels();
        }
        catch (Exception error) { Report(nameof(OnFetchedSuccess), error.Message, error); }
    }

    /// <summary>The cloud has brought the player's own tests and progress: what the newcomer was assigned no longer holds.</summary>
    public void OnPlayerRestored()
    {
        if (hasAssigned) UseValuesAtHand(nameof(OnPlayerRestored));
    }

    /// <summary>Tests and segments work with the values at hand, until there is a network.</summary>
    void ContinueWithoutServer()
    {
        isFetching = false;
        UseValuesAtHand(nameof(ActivateRetrievedRemoteConfigValues));
        if (Connection.Instance is { } connection) Listen(connection.OnInternetReconnect, FetchAfterInternetAvailable);
    }

    void UseValuesAtHand(string caller)
    {
        try
        {
            ReassignValues();
            RenewRecords();
        }
        catch (Exception error) { Report(caller, error.Message, error); }
    }

    /// <summary>All other records stay as they were first read, unless the player is assigned another.</summary>
    void RenewRecords()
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
