namespace Velkora.Game.Teams;

/// <summary>A member's row. The leader has a crown. Cups can only be won in the league, so most members have none.</summary>
public sealed class TeamMemberItem : WQItemBase
{
    const float NoCupsAlpha = 0.45f;

    public required RankRow look;
    public required LocalizedText levelTxt;
    public required SceneObject objLeader;
    public required CanvasGroup cups;

    public TeamMemberItemData MemberData => data!.Cast<TeamMemberItemData>();

    public static TeamMemberItem Build()
    {
        var row = new RankRow();
        return row.Finish(new TeamMemberItem
        {
            look = row,
            levelTxt = row.Detail.Object.Add<LocalizedText>(),
            objLeader = row.Extra.AddPicture("crown", 64).Object,
            cups = row.Score.Object.GetAbove<Shape>()!.Object.Add<CanvasGroup>(),
        });
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var member = MemberData;
        look.Show(member.rank, PlainName.Of(member.memName), $"{member.level}", member.cupNum, member.IsCurrentUser);
        look.Avatar!.SetAvatar(member.avatarId);
        levelTxt.Show("level_button_home", $"{member.level}");
        objLeader.Active = member.isLeader;
        cups.Alpha = member.cupNum > 0 ? 1 : NoCupsAlpha;
        SetDefaultBG(member.IsCurrentUser ? 1 : 0);
    }
}
