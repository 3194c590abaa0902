using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>After each login the side with the higher level, device or server, gives its progress to the other.</summary>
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
        DataPersistent.RunInTransaction(Keeper.ForgetLosses); // the server learns nothing that isn't on disk
        foreach (var record in CloudRecords) ErrorReporting.Guard(() => record.PushServer());
    });

    /// <summary>Makes the player a new one on this device. The accounts stay, and the server hears nothing of it.</summary>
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

    /// <summary>All is kept together: half of it under the new level would be pushed over the server's whole.</summary>
    void Restore(I_ServerData[] records)
    {
        RunAsOneSave("LoadServer", () => DataPersistent.RunInTransaction(() =>
        {
            if (records.Contains(PlayerStatus.Instance)) PlayerStatus.Instance.Level = ServerDataSave.ServerLevel; // events open by it
            foreach (var record in records) ErrorReporting.Guard(() => record.ReadServer());
            Keeper.ForgetLosses();
            SceneLoader.IsLevelAtStake = false; // it ends here, through no fault of the player's
        }));
        StartRoutine(ReloadScene());
    }

    /// <summary>It was damaged or has gone, and the server's part is better. A player who has got farther since then keeps that.</summary>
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

    /// <summary>What the records push during the work travels in one piece after it.</summary>
    static void RunAsOneSave(string blocker, Action work)
    {
        ServerDataSave.BlockServerData(blocker);
        try { work(); }
        finally { ServerDataSave.UnblockServerData(blocker); }
        ServerDataSave.PushServerData();
    }

    /// <summary>A server on this machine answers while the first scene is still loading, when no other load can begin.</summary>
    static IEnumerator ReloadScene()
    {
        var loader = SceneLoader.Instance!;
        while (loader.realLoading) yield return null;
        loader.LoadScene(loader.curScene == SceneName.GameScene && HasLevelToPlay ? SceneName.GameScene : SceneName.MenuScene);
    }
}
