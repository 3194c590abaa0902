using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>Has the team read at each login, and again when a leader has let the player in, whatever is on the screen.</summary>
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
