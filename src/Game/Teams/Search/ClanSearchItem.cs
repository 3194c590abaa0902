using Velkora.Protocol;

namespace Velkora.Game.Teams;

public sealed class ClanSearchItemData : WQItemDataBase
{
    public int iconId;
    public string clanName = "";
    public int clanId;
    public int memberNum, clanSize;
    public int score;
    public bool isPublic;

    /// <summary>The minimum level to join.</summary>
    public int level;

    /// <summary>Whether a request about this team is waiting for its reply.</summary>
    public bool isBusy;

    /// <summary>The key of the reason why the player can't join, or null if they can.</summary>
    public string? Obstacle =>
        PlayerStatus.Instance.Level < level ? "text_popup_text_noteligible" : memberNum >= clanSize ? "text_popup_text_clanfull" : null;

    public static ClanSearchItemData From(ClanItemDataRes team) => new()
    {
        iconId = team.Icon,
        clanName = team.Name,
        clanId = team.ClanId,
        memberNum = team.Count,
        clanSize = team.Size,
        score = team.Score,
        isPublic = team.IsPublic,
        level = team.Level,
    };
}

/// <summary>A team in the search results, with the button to request to join it or to withdraw that request.</summary>
public sealed class ClanSearchItem : WQItemBase
{
    const int CanJoin = 0, RequestSent = 1;

    public required Image clanIcon;
    public required Label clanNameTxt, memberNumTxt, scoreTxt, joinTxt;
    public required SceneObject objClosed;
    public required Button btnJoin, btnCancel;
    public required GameObjectChange buttonState;

    public ClanSearchItemData ClanData => data!.Cast<ClanSearchItemData>();

    static ClanStatus Clan => ClanStatus.Instance;

    bool IsOwnTeam => Clan.ClanJoined && Clan.Id == ClanData.clanId;

    ClanSearchManager List => Object.GetAbove<ClanSearchManager>()!;

    public static ClanSearchItem Build()
    {
        var row = new TeamRow();
        var emblem = row.Front.Add(Place.Middle(TeamRow.PictureSize, TeamRow.PictureSize), new SingleTouchButton());
        var join = row.End.AddButton(ButtonLook.Green, size: ButtonSize.Small);
        join.Get<Sizing>()!.MinWidth = 220;
        var sent = row.End.AddRow(16);
        sent.AddText("team_text_requestsent", Lettering.Faint(32));
        var item = new ClanSearchItem
        {
            clanIcon = emblem.Rect.AddImage(TeamRow.PictureSize),
            objClosed = emblem.Rect.AddLock(52, Place.On(Spot.BottomRight, 52, 52, -10, -2)).Object,
            clanNameTxt = row.Name,
            memberNumTxt = Detail("people"),
            scoreTxt = Detail("trophy"),
            btnJoin = join,
            joinTxt = join.AddText("team_button_join"),
            btnCancel = sent.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(92)),
            buttonState = row.End.Object.Add(new GameObjectChange { gameObjects = [join.Object, sent.Object] }),
        };
        emblem.Clicked.Add(item.OnViewTeamClick);
        join.Clicked.Add(item.OnJoinButtonClick);
        item.btnCancel.Clicked.Add(item.OnCancelRequest);
        return row.Root.FinishRow(item);

        Label Detail(string icon)
        {
            row.Details.AddPicture(icon, 44);
            var value = row.Details.AddWord("", TeamRow.Detail);
            row.Details.Add(new Sizing { Width = 12 });
            return value;
        }
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var team = ClanData;
        clanIcon.Picture = MenuSpriteManager.Instance!.GetClanIconSprite(team.iconId);
        objClosed.Active = !team.isPublic;
        clanNameTxt.Text = PlainName.Sanitize(team.clanName, PlainName.MaxTeamLength);
        memberNumTxt.Text = $"{team.memberNum}/{team.clanSize}";
        scoreTxt.WriteNumber(team.score);
        joinTxt.Write(IsOwnTeam ? "team_tab_myteam" : "team_button_join");
        btnJoin.Face().Look = IsOwnTeam ? ButtonLook.Plain : ButtonLook.Green;
        buttonState.ChangeState(Clan.FindRequestSentRecordId(team.clanId) == null ? CanJoin : RequestSent);
    }

    /// <summary>Opens the team's popup. That reads the player's open join requests, so the rows are refreshed when it closes.</summary>
    public void OnViewTeamClick()
    {
        var popup = TeamMemberPopup.Create();
        popup.Show(ClanData.clanId);
        popup.RegisterEvent(null, List.Refresh);
    }

    public void OnJoinButtonClick()
    {
        if (IsOwnTeam) OnViewTeamClick();
        else if (!Clan.ClanJoined) AskJoinClan();
        else if (Clan.IsLeader) TellLeader();
        else AskToLeave();
    }

    public void AskJoinClan()
    {
        var list = List; // by the time of the reply, another row may show the team
        Send(new AskJoinClanReq(ClanData.clanId), "ClanSearchItem ClanSearchAskJoin", (team, reply) =>
        {
            if (reply.State == ResponeState.SUCCESS) ShowOnceKnown(team, list);
            else if (Clan.Id == team.clanId) TextPopup.Show("text_popup_text_alreadyamember", Transform);
            else if (reply.State is ResponeState.UNSUCCESS or ResponeState.REACHED_LIMIT && team.Obstacle is { } obstacle)
                TextPopup.Show(obstacle);
            else Connection.ShowErrorText(reply.State);
        });
    }

    public void OnCancelRequest()
    {
        var request = new CancelJoinClanReq(Clan.FindRequestSentRecordId(ClanData.clanId) ?? "");
        Send(request, "ClanSearchItem ClanSearchCancel", (team, reply) =>
        {
            if (!ClanStatus.IsRequestGone(reply.State)) Connection.ShowErrorText(reply.State);
            else
            {
                Clan.DeleteSentRequest(team.clanId);
                Refresh();
            }
        });
    }

    /// <summary>
    /// Updates the list once it is known whether the player has joined or has to wait. Until then the team is marked as busy,
    /// so that a second tap doesn't send another request.
    /// </summary>
    static void ShowOnceKnown(ClanSearchItemData team, ClanSearchManager list)
    {
        team.isBusy = true;
        Clan.OnJoinClan(onKnown: () =>
        {
            team.isBusy = false;
            list.Refresh();
        });
    }

    /// <summary>
    /// Tells a leader what to do before joining another team. The only member of a team has nobody to hand the lead over to.
    /// </summary>
    static void TellLeader() =>
        TextPopup.Show(Clan.MemberNum > 1 ? "text_popup_text_alreadyinclan" : "text_popup_text_leavebeforejoinother");

    /// <summary>
    /// Asks players whether they want to leave their team for this one. Reads this team first, because the row may be out of
    /// date and the team may no longer accept them.
    /// </summary>
    void AskToLeave()
    {
        var finder = Object.GetAbove<TeamFinder>()!;
        Send(new ReadClanInfoReq(ClanData.clanId), "ClanSearchItem ChangeClan", (_, reply) =>
        {
            if (reply.State != ResponeState.SUCCESS) Connection.ShowErrorText(reply.State);
            else if (ClanSearchItemData.From(((ReadClanInfoRes)reply).d.ClanInfo).Obstacle is { } obstacle) TextPopup.Show(obstacle);
            else if (finder.IsVisible) TeamQuestion.Ask("changeclan", LeaveForAnother);
        });
    }

    /// <summary>Leaves the player's team. This doesn't send a request to join the other one.</summary>
    void LeaveForAnother() => Send(new LeaveClanReq(), "ClanSearchItem ChangeClan", (_, reply) =>
    {
        if (reply.State == ResponeState.SUCCESS) Clan.ClanJoined = false;
        else Clan.ReadClanInfo(_ => // the leader may have removed the player, or handed over the lead
        {
            if (Clan.IsLeader) TellLeader();
            else if (Clan.ClanJoined) Connection.ShowErrorText(reply.State);
        });
    });

    /// <summary>
    /// Sends a request about this row's team. The team is passed to the handler, because the row may show another by then.
    /// </summary>
    void Send(RequestBase request, string fault, Action<ClanSearchItemData, ResponseBase> handle)
    {
        var team = ClanData;
        if (team.isBusy) return;
        team.isBusy = true;
        RequestGate.Send(this, request, reply =>
        {
            team.isBusy = false;
            ErrorReporting.Guard(() => handle(team, reply), fault);
        });
    }
}
