using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>A join request that the player has sent, with the button to withdraw it.</summary>
public sealed class ClanRequestItem : WQItemBase
{
    public required Image iconSprite;
    public required Label nameTxt, timeTxt;

    /// <summary>Called when the request no longer exists on the backend.</summary>
    public Action<ClanRequestItemData>? onRemoveRequest;

    public static ClanRequestItem Build()
    {
        var row = new TeamRow();
        var item = new ClanRequestItem
        {
            iconSprite = row.Front.AddImage(TeamRow.PictureSize),
            nameTxt = row.Name,
            timeTxt = row.Details.AddLabel("", TeamRow.Detail),
        };
        row.End.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(92)).Clicked.Add(item.OnRemoveRequest);
        return row.Root.FinishRow(item);
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var request = data.Cast<ClanRequestItemData>();
        iconSprite.Picture = MenuSpriteManager.Instance!.GetClanIconSprite(request.icon);
        nameTxt.Text = PlainName.Sanitize(request.name, PlainName.MaxTeamLength);
        timeTxt.WriteTime(DateTimeUtils.FormatElapsedTime(request.time));
    }

    public void OnRemoveRequest()
    {
        var request = data!.Cast<ClanRequestItemData>();
        RequestGate.Send(this, new CancelJoinClanReq(request.recordId), reply =>
        {
            if (!ClanStatus.IsRequestGone(reply.State)) Connection.ShowErrorText(reply.State);
            else
            {
                ClanStatus.Instance.DeleteSentRequest(request.clanId);
                onRemoveRequest?.Invoke(request);
            }
        });
    }
}

public sealed class ClanRequestItemManager : RequestList
{
    public static ClanRequestItemManager Build(RectTransform parent, Place? place = null)
    {
        var list = parent.AddList(new ClanRequestItemManager { itemTemplate = ClanRequestItem.Build }, place);
        list.emptyRequestInfo = list.AddEmptyInfo("mail", "team_text_norequests");
        return list;
    }

    public override WQItemBase GetCellView(RowList? scroller, int dataIndex, int cellIndex)
    {
        var row = (ClanRequestItem)base.GetCellView(scroller, dataIndex, cellIndex);
        row.onRemoveRequest = Remove;
        return row;
    }
}
