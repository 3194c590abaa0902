using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// Holds the cloud save, and decides when it may travel: not before the server's level is known, not while the server knows of
/// more progress than this device, and not during a reset.
/// </summary>
public static class ServerDataSave
{
    const string ReadFault = "ServerDataSave ServerSave_Read";

    /// <summary>Null until the server has said what it holds.</summary>
    public static ServerData? ServerData { get => Current.Document; set => Current.Document = value; }

    /// <summary>The player's profile as it was at the last login.</summary>
    public static ReadProfileResData? ProfileServerData { get => Current.Profile; set => Current.Profile = value; }

    /// <summary>The level that the server holds: 0 while it is unknown, and -1 when it shall not count.</summary>
    public static int ServerLevel { get => Current.Level; set => Current.Level = value; }

    public static bool EnableServerData { get => Current.IsEnabled; set => Current.IsEnabled = value; }

    /// <summary>Raised each time the server has said what it holds.</summary>
    public static Event OnServerDataLoaded => Current.Loaded;

    /// <summary>The server knows of more progress. Levels that this edition of the game doesn't have can't be caught up with.</summary>
    public static bool IsServerAhead => PlayerStatus.Instance.Level < Math.Min(ServerLevel, PlayerStatus.HighestLevel);

    /// <summary>A record asks this before it fills its section, and then calls <see cref="PushServerData"/>.</summary>
    public static bool CanPushServer =>
        ServerData != null && EnableServerData && ServerLevel != 0 && !IsServerAhead && !Keeper.HasLosses;

    static RecordKeeper Keeper => Runtime.Current.Get<RecordKeeper>();

    static State Current => Runtime.Current.Get<State>();

    /// <summary>Holds the sending back. The records go on filling their sections.</summary>
    public static void BlockServerData(string key)
    {
        if (!Current.Blockers.Contains(key)) Current.Blockers.Add(key);
    }

    public static void UnblockServerData(string key) => Current.Blockers.Remove(key);

    public static void PrintBlockList() => WQLogger.Log($"BlockList: {string.Join(' ', Current.Blockers)}");

    /// <summary>Sends the whole document, if it may travel. A save that is lost is made up for by the next.</summary>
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
            Keeper.ForgetLosses(); // nothing can make up for them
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
