namespace Velkora.Game.Home;

/// <summary>A row in the world or country ranking, with the player's rank, avatar, name and level.</summary>
public sealed class UIPlayerRankItem(RankRow row) : WQItemBase
{
    public RankRow Parts => row;

    public static UIPlayerRankItem Build()
    {
        var row = new RankRow(scoreIcon: "flag");
        return row.Finish(new UIPlayerRankItem(row));
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var entry = data.Cast<PlayerRankItemData>();
        row.Avatar!.SetAvatar(entry.playerAvatar);
        bool looksOwn = entry.IsCurrentUser && entry.rank > RankRow.Medals; // the first three places look the same for everyone
        row.Show(entry.rank, PlainName.Of(entry.playerName), detail: null, entry.level, looksOwn);
    }
}
