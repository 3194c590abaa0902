using Velkora.Protocol;

namespace Velkora.Game.Teams;

public sealed class PlayerJoinRequestItemData : WQItemDataBase
{
    public int avatarId;
    public string name = "";

    /// <summary>When the request was sent, in milliseconds since 1970.</summary>
    public long time;
    public string recordId = "";

    /// <summary>Whether the leader's answer is on its way or has been processed. After an error, they can answer again.</summary>
    public bool isAnswered;

    public static PlayerJoinRequestItemData From(AskJoinClanItemDataRes request) =>
        new() { avatarId = request.AvatarId, name = request.Name, time = request.Time, recordId = request.RecordId };
}

/// <summary>A request to join the team, with the buttons to accept and to reject it.</summary>
public sealed class PlayerJoinRequestItem : WQItemBase
{
    public required AvatarIcon avatarIcon;
    public required Label nameTxt, timeTxt;
    public required Button btnApprove, btnReject;

    public static PlayerJoinRequestItem Build()
    {
        var row = new TeamRow();
        var item = new PlayerJoinRequestItem
        {
            avatarIcon = row.Front.AddAvatar(TeamRow.PictureSize),
            nameTxt = row.Name,
            timeTxt = row.Details.AddLabel("", TeamRow.Detail),
            btnApprove = row.End.AddButton(ButtonLook.Green, icon: "check", size: ButtonSize.Round(100)),
            btnReject = row.End.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(100)),
        };
        item.btnApprove.Clicked.Add(item.OnApproveRequest);
        item.btnReject.Clicked.Add(item.OnRejectRequest);
        return row.Root.FinishRow(item);
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var request = data.Cast<PlayerJoinRequestItemData>();
        avatarIcon.SetAvatar(request.avatarId);
        nameTxt.Text = PlainName.Of(request.name);
        timeTxt.WriteTime(MessageItem.ParseElapseTime(request.time));
    }

    public void OnApproveRequest() => Answer(approves: true);
    public void OnRejectRequest() => Answer(approves: false);

    void Answer(bool approves)
    {
        if (Runtime.Pointers.IsSecondClick) return; // by now this may be a different request
        Object.GetAbove<PlayerJoinRequestItemManager>()!.Answer(data!.Cast<PlayerJoinRequestItemData>(), approves);
    }
}

public sealed class PlayerJoinRequestItemManager : RequestList
{
    public void Answer(PlayerJoinRequestItemData request, bool approves)
    {
        if (request.isAnswered) return;
        request.isAnswered = true;
        RequestGate.Send(this, new ApproveRejectJoinReq(request.recordId, approves ? 1 : 0), reply =>
        {
            request.isAnswered = reply.State is ResponeState.SUCCESS or ResponeState.INVALID_PARAM;
            if (request.isAnswered) Remove(request);

            if (reply.State == ResponeState.INVALID_PARAM) TextPopup.Show("text_popup_text_othercanceledrequest");
            else if (reply.State != ResponeState.SUCCESS) Connection.ShowErrorText(reply.State);
            else if (approves) ClanStatus.Instance.OnApproveRequest();
        });
    }
}
