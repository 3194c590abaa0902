using System.Text.Json;

namespace Velkora.Game.Player;

/// <summary>
/// The player's accounts on all servers that the game has connected to. They survive a reset of all other records. As they are also
/// stored in a file of their own, they even survive the loss of game.db, so that the server can restore what it has of the player.
/// </summary>
public sealed class BackendAccounts : I_DataSave
{
    const string OwnFile = $"{DataFolder.Game}.accounts";

    public Dictionary<string, BackendAccount> byServer = [];

    public static void Save()
    {
        DataSave<BackendAccounts>.Instance.WriteOwnFile();
        DataSave<BackendAccounts>.Save();
    }

    public void OnLoaded()
    {
        if (ReadOwnFile() is { } own) byServer = own.byServer;
        else if (byServer.Count > 0) WriteOwnFile();
    }

    static BackendAccounts? ReadOwnFile()
    {
        try { return DataFiles.ReadBytes(OwnFile) is { } text && ChecksummedJson.IsIntact(text) ? Json.Read<BackendAccounts>(text) : null; }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException) { return null; }
    }

    void WriteOwnFile()
    {
        if (Runtime.Current.DataFolder == null) return;
        try { DataFiles.Write(OwnFile, ChecksummedJson.Bytes(this)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Runtime.Current.Log.Warning($"{OwnFile} can't be written. {error.Message}");
        }
    }
}
