using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>A request to join a team that the player has sent and that its leader hasn't answered yet.</summary>
public sealed class ClanRequestItemData : WQItemDataBase
{
    public int icon;
    public string recordId = "";
    public string name = "";

    /// <summary>When the request was sent, in seconds since 2023.</summary>
    public long time;
    public int clanId;

    public static ClanRequestItemData From(ClanRequestItemDataRes request) =>
        new() { icon = request.Icon, recordId = request.RecordId, name = request.Name, time = request.Time, clanId = request.ClanId };
}
