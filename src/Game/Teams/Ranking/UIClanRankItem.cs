using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>A row in a ranking of teams: rank, emblem, name, members and score.</summary>
public sealed class UIClanRankItem(RankRow row) : WQItemBase
{
    public RankRow Parts => row;

    public static UIClanRankItem Build()
    {
        var row = new RankRow(isTeam: true);
        return row.Finish(new UIClanRankItem(row));
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var team = data.Cast<ClanRankItemData>();
        row.Emblem!.Picture = MenuSpriteManager.Instance!.GetClanIconSprite(team.clanImgId);
        string name = PlainName.Sanitize(team.clanName, PlainName.MaxTeamLength);
        row.Show(team.rank, name, $"{team.member}/{TeamEntry.MaxMembers}", team.score);
    }
}
