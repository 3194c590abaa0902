namespace Velkora.Game.Teams;

/// <summary>
/// The members of a team. Everyone can view a member's profile. The team's leader can also remove a member, or make them the
/// new leader.
/// </summary>
public sealed class TeamMemberItemManager : PanelList
{
    const int ViewProfile = 2;
    const string Failed = "text_popup_text_erroroccured";

    public bool ViewingMyClan { get; set; }

    TeamMemberItemData? Selected => GetSelecting<TeamMemberItem>()?.MemberData;

    public static TeamMemberItemManager Build(RectTransform parent, Place? place = null)
    {
        var list = parent.AddList(new TeamMemberItemManager { itemTemplate = TeamMemberItem.Build }, place);
        list.AddPanel(
            new("team_button_makeleader", "crown", list.OnChangeLeaderClick),
            new("team_button_remove", "close", list.OnKickButtonClick) { Look = ButtonLook.Red },
            PanelButton.Player(list.OnViewPlayerInfo));
        list.viewBtn!.viewBtns[ViewProfile].Transform.SiblingIndex = 0;
        return list;
    }

    public void OnViewPlayerInfo() => WithSelected(member => PlayerInfoPopup.Create().Show(member.id));

    public void OnKickButtonClick() => WithSelected(member => TeamQuestion.Ask("kickmember", () => Kick(member)));

    public void OnChangeLeaderClick() => WithSelected(member => TeamQuestion.Ask("changeleader", () => MakeLeader(member)));

    protected override int[]? ButtonsFor(WQItemBase row) =>
        ClanStatus.Instance.IsLeader && ViewingMyClan && Selected is { IsCurrentUser: false } ? null : [ViewProfile];

    /// <summary>
    /// Runs an action on the selected member. The member is determined now, because the row may show another by the time the
    /// player has confirmed.
    /// </summary>
    void WithSelected(Action<TeamMemberItemData> act)
    {
        if (Selected is not { } member) return;
        viewBtn?.HideViewButton(immediate: false);
        act(member);
    }

    void Kick(TeamMemberItemData member)
    {
        if (member.IsCurrentUser)
        {
            Tell("text_popup_text_errorjoinclan");
            return;
        }
        ClanStatus.Instance.KickMember(member.id, isRemoved =>
        {
            bool hasLeftUnseen = !isRemoved && ClanStatus.Instance.FindMember(member.id) == null;
            if (isRemoved) Rows.FirstOrDefault(row => row.data == member)?.PlayHideAnimation();
            else if (!hasLeftUnseen) Tell(Failed);
        });
    }

    void MakeLeader(TeamMemberItemData member) =>
        ClanStatus.Instance.ChangeLeader(member.id, isDone => Tell(isDone ? "text_popup_text_changeleadersuccess" : Failed));

    void Tell(string key)
    {
        if (IsOn) TextPopup.Show(key, Transform);
    }
}
