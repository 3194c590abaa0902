using Velkora.Protocol;

namespace Velkora.Game.Teams;

// What the popup's button does, depending on the player's relation to the team.
partial class TeamMemberPopup
{
    bool joining, leaving, deleting, canceling;

    public void OnJoinButtonClick()
    {
        if (joining) return;
        if (clanDataRes is { } team && ClanSearchItemData.From(team).Obstacle is { } obstacle) TextPopup.Show(obstacle);
        else AskToJoin(currentClanId);
    }

    public void OnCancelRequestClick()
    {
        if (canceling) return;
        canceling = true;
        int clanId = currentClanId;
        RequestGate.Send(this, new CancelJoinClanReq(Clan.FindRequestSentRecordId(clanId) ?? ""), reply => ErrorReporting.Guard(() =>
        {
            canceling = false;
            if (!ClanStatus.IsRequestGone(reply.State)) return;
            if (Shows(clanId)) ShowOption(ClanStatusType.NoClan);
            Clan.DeleteSentRequest(clanId);
        }, "TeamMemberPopUp TeamCancel"));
    }

    public void OnLeaveButtonClick()
    {
        if (!leaving) TeamQuestion.Ask("leaveteam", LeaveTeam);
    }

    public void OnDeleteTeamClick()
    {
        if (deleting) return;
        deleting = true;
        Clan.DeleteClan(isDeleted =>
        {
            deleting = false;
            if (!isDeleted) TeamQuestion.ExplainDeleteFailure();
            else
            {
                TextPopup.Show("text_popup_text_deleteclansuccess");
                Hide();
            }
        });
    }

    public void OnJoinAnotherClick() => TextPopup.Show("text_popup_text_leavebeforejoinother", Transform);

    /// <summary>Does nothing, because the player hasn't unlocked teams yet.</summary>
    public void OnJoinLocked() { }

    void AskToJoin(int clanId)
    {
        joining = true;
        RequestGate.Send(this, new AskJoinClanReq(clanId), reply => ErrorReporting.Guard(() =>
        {
            joining = reply.State == ResponeState.SUCCESS; // ignore further taps until the button has changed
            if (joining) Clan.OnJoinClan(onKnown: () => OnAsked(clanId));
            else if (Clan.ClanJoined) TextPopup.Show("text_popup_text_joinedclan", Transform);
            else Connection.ShowErrorText(reply.State);
        }, "TeamMemberPopUp TeamJoin"));
    }

    void OnAsked(int clanId)
    {
        joining = false;
        if (!Clan.ClanJoined) Clan.OnClanChange.SafeInvoke(ClanChangeType.SendRequest);
        if (Shows(clanId)) ShowOption(Clan.CheckClan(clanId));
    }

    void LeaveTeam()
    {
        leaving = true;
        Clan.LeaveClan(hasLeft =>
        {
            leaving = false;
            if (hasLeft) ShowOption(ClanStatusType.NoClan);
        });
    }
}
