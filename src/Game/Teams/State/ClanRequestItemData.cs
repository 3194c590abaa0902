using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The player's request to join a team, which its leader hasn't answered yet.</summary>
public sealed class ClanRequestItemData : WQItemDataBase
{
    public int icon;
    public string recordId = "";
    public string name = "";

    /// <summary>Seconds since 2023.</summary>
    public long time;
    public int clanId;

    public static ClanRequestItemData From(ClanRequestItemDataRes request) =>
        new() { icon = request.Icon, recordId = request.RecordId, name = request.Name, time = request.Time, clanId = request.ClanId };
}
