using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The requests to join the team that the player leads. They are read each time the popup opens.</summary>
public sealed class JoinRequestsPopup : InstantiateSingletonPopup<JoinRequestsPopup>
{
    public required PlayerJoinRequestItemManager joinRequestItemManager;

    public static JoinRequestsPopup Build()
    {
        var frame = new ListDialog("team_button_requests", height: 1060);
        var list = frame.Body.AddList(new PlayerJoinRequestItemManager { itemTemplate = PlayerJoinRequestItem.Build });
        list.emptyRequestInfo = list.AddEmptyInfo("mail", "team_text_norequests");
        return frame.Finish(new JoinRequestsPopup { joinRequestItemManager = list });
    }

    public static JoinRequestsPopup Create() => GetOrBuild(Build);

    public void Show(Action onHidden)
    {
        Show(overlay: true, hideCompletedCallback: onHidden);
        Read();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        this.RefreshAtLogin(Read);
        Listen(Connection.Instance!.OnPingSuccess, joinRequestItemManager.Refresh); // updates how long ago they were sent
    }

    void Read()
    {
        joinRequestItemManager.emptyRequestInfo?.Active = false;
        joinRequestItemManager.ShowLoading(true);
        RequestGate.Send(this, new FetchAskJoinClanReq(0, ClanStatus.MaxRequests), reply =>
            ErrorReporting.Guard(() => OnRead(reply), "ClanSearchItem MyTeamJoin"));
    }

    void OnRead(ResponseBase reply)
    {
        if (!isShowed) return;
        if (reply is FetchAskJoinClanRes { d.ItemDatas: var requests })
            joinRequestItemManager.SetData([.. requests.Select(PlayerJoinRequestItemData.From)]);
        else Hide(() => Connection.ShowErrorText(reply.State));
    }
}
