using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// Holds the cloud save, and decides when it may be sent: not before the server's level is known, not while the server is ahead of this
/// device or still has to restore lost records, and not during a reset.
/// </summary>
public static class ServerDataSave
{
    const string ReadFault = "ServerDataSave ServerSave_Read";

    /// <summary>The cloud save, or null until it has been loaded from the server.</summary>
    public static ServerData? ServerData { get => Current.Document; set => Current.Document = value; }

    /// <summary>The player's profile as of the last login.</summary>
    public static ReadProfileResData? ProfileServerData { get => Current.Profile; set => Current.Profile = value; }

    /// <summary>The player's level on the server. 0 if it isn't known yet, -1 if it should be ignored.</summary>
    public static int ServerLevel { get => Current.Level; set => Current.Level = value; }

    public static bool EnableServerData { get => Current.IsEnabled; set => Current.IsEnabled = value; }

    /// <summary>Raised whenever the cloud save has been loaded from the server.</summary>
    public static Event OnServerDataLoaded => Current.Loaded;

    /// <summary>
    /// Whether the server has more progress than this device. Levels that this version of the game doesn't have don't count.
    /// </summary>
    public static bool IsServerAhead => PlayerStatus.Instance.Level < Math.Min(ServerLevel, PlayerStatus.HighestLevel);

    /// <summary>
    /// Whether the cloud save may be updated. Records check this before they fill their section and call <see cref="PushServerData"/>.
    /// </summary>
    public static bool CanPushServer =>
        ServerData != null && EnableServerData && ServerLevel != 0 && !IsServerAhead && !Keeper.HasLosses;

    static RecordKeeper Keeper => Runtime.Current.Get<RecordKeeper>();

    static State Current => Runtime.Current.Get<State>();

    /// <summary>
    /// Stops the cloud save from being sent until the key is unblocked. Records still fill their sections in the meantime.
    /// </summary>
    public static void BlockServerData(string key)
    {
        if (!Current.Blockers.Contains(key)) Current.Blockers.Add(key);
    }

    public static void UnblockServerData(string key) => Current.Blockers.Remove(key);

    public static void PrintBlockList() => WQLogger.Log($"BlockList: {string.Join(' ', Current.Blockers)}");

    /// <summary>Sends the whole cloud save, if it may be sent. If one gets lost, the next one makes up for it.</summary>
    public static void PushServerData() => DataPersistent.RunAfterCommit(() =>
    {
        if (CanPushServer && Current.Blockers.Count == 0) Connection.Existing?.SendRequest(null, new SaveGameReq(Json.Write(ServerData!)));
    });

    public static void ReadServerData() => RequestGate.SendWithRetries(null, new LoadGameReq(), OnLoadReply);

    static void OnLoadReply(ResponseBase reply)
    {
        if (reply is not LoadGameRes { d.Data: var text }) return;
        try { ServerData = text == "" ? new ServerData() : Json.Read<ServerData>(text); }
        catch (JsonException)
        {
            WQAnalytic.Error(ReadFault);
            return;
        }
        if (text == "")
        {
            ServerLevel = PlayerStatus.Instance.Level;
            Keeper.ForgetLosses(); // there is nothing to restore them from
        }
        OnServerDataLoaded.SafeInvoke();
    }

    sealed class State
    {
        public ServerData? Document { get; set; }
        public ReadProfileResData? Profile { get; set; }
        public int Level { get; set; }
        public bool IsEnabled { get; set; } = true;
        public List<string> Blockers { get; } = [];
        public Event Loaded { get; } = new();
    }
}
