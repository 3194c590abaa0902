using Velkora.Protocol;

namespace Velkora.Game.Player;

// Syncs the player's progress after each login. The side with the higher level, device or server, overwrites the other.
partial class UserAssistant
{
    static RecordKeeper Keeper => Runtime.Current.Get<RecordKeeper>();

    public void OnLoginSuccess()
    {
        string id = PlayerStatus.Instance.Id;
        RequestGate.SendWithRetries(this, new ReadProfileReq(id), reply => ErrorReporting.Guard(() =>
        {
            if (id != PlayerStatus.Instance.Id) return;
            if (reply is ReadProfileRes { d: var profile } && profile.Id == id) LoadSaveOf(profile);
            else WQLogger.LogError($"Lỗi trong quá trình cập nhật dữ liệu người chơi - {reply.State}");
        }));
    }

    public void OnServerLoaded()
    {
        if (!FeatureUnlockConfig.Instance.IsFeatureUnlocked(FeatureUnlockId.SyncData)) return;
        I_ServerData[] lost = [.. CloudRecords.Where(IsLost)];
        if (ServerDataSave.IsServerAhead) LoadDataFromServer();
        else
        {
            if (lost.Length > 0) Restore(lost);
            PushDataToServer();
        }
    }

    public void LoadDataFromServer() => Restore([.. CloudRecords]);

    public void PushDataToServer() => RunAsOneSave("PushServer", () =>
    {
        DataPersistent.RunInTransaction(Keeper.ForgetLosses); // the server only gets what is on disk
        foreach (var record in CloudRecords) ErrorReporting.Guard(() => record.PushServer());
    });

    /// <summary>Turns the player into a new one on this device. The accounts are kept, and the server isn't told.</summary>
    public static void ClearAll()
    {
        ServerDataSave.EnableServerData = false;
        try { DataPersistent.RunInTransaction(ResetPlayer); }
        finally { ServerDataSave.EnableServerData = true; }
        GroupUserStore.DeleteFiles();
    }

    public static void SaveAll()
    {
        ErrorReporting.Guard(User.Save, "UserAssistant SaveAll User");
        foreach (var status in EventStatuses.Prepend(BoosterStatus.Instance))
            ErrorReporting.Guard(status.Save, $"UserAssistant SaveAll {status.GetType().Name}");
    }

    /// <summary>
    /// Restores records from the server in a single transaction. If only half of them were saved with the new level, they would later
    /// overwrite the server's complete save.
    /// </summary>
    void Restore(I_ServerData[] records)
    {
        RunAsOneSave("LoadServer", () => DataPersistent.RunInTransaction(() =>
        {
            if (records.Contains(PlayerStatus.Instance)) PlayerStatus.Instance.Level = ServerDataSave.ServerLevel; // this unlocks events
            foreach (var record in records) ErrorReporting.Guard(() => record.ReadServer());
            Keeper.ForgetLosses();
            SceneLoader.IsLevelAtStake = false; // the level ends here, through no fault of the player
        }));
        StartRoutine(ReloadScene());
    }

    /// <summary>
    /// Returns whether a record was damaged or deleted, and the server has a better copy. Players who have passed the server's level
    /// since then keep their own record.
    /// </summary>
    static bool IsLost(I_ServerData record) =>
        Keeper.IsLost(record) && (record is not PlayerStatus player || player.Level <= ServerDataSave.ServerLevel);

    static void ResetPlayer()
    {
        var accounts = DataSave<BackendAccounts>.Instance.byServer;
        Runtime.Current.Preferences.DeleteAll();
        DataPersistent.ClearAll();
        DataSave<BackendAccounts>.Instance.byServer = accounts;
        BackendAccounts.Save();
        User.Instance.Clear();
        PlayerStatus.Clear();
        BackendAccount.Current.ApplyTo(PlayerStatus.Instance);
        DataSave<SettingOptions>.Clear();
        foreach (var status in EventStatuses.Prepend(BoosterStatus.Instance)) status.Clear();
    }

    static void LoadSaveOf(ReadProfileResData profile)
    {
        ServerDataSave.ProfileServerData = profile;
        ServerDataSave.ServerLevel = Math.Max(1, profile.Level);
        ServerDataSave.ReadServerData();
    }

    /// <summary>Runs the work, and then sends everything that the records have pushed during it as one save.</summary>
    static void RunAsOneSave(string blocker, Action work)
    {
        ServerDataSave.BlockServerData(blocker);
        try { work(); }
        finally { ServerDataSave.UnblockServerData(blocker); }
        ServerDataSave.PushServerData();
    }

    /// <summary>
    /// Reloads the scene. Waits for a running load first, because a server on this machine can answer while the first scene is still
    /// loading.
    /// </summary>
    static IEnumerator ReloadScene()
    {
        var loader = SceneLoader.Instance!;
        while (loader.realLoading) yield return null;
        loader.LoadScene(loader.curScene == SceneName.GameScene && HasLevelToPlay ? SceneName.GameScene : SceneName.MenuScene);
    }
}
