using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>Reads the player's team after each login, and again when a leader has accepted the player, whatever is on the screen.</summary>
sealed class ClanWatcher : Component
{
    protected override void OnStart()
    {
        _ = ClanStatus.Instance;
        Listen(Connection.Instance!.OnCallbackResponseEvent, OnCallbackResponse);
    }

    static void OnCallbackResponse(string command, ResponseBase reply)
    {
        if (command == WSCommand.NOTI_JOIN_CLAN) ClanStatus.Instance.OnApproveRequest();
    }
}
