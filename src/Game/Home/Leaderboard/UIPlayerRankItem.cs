namespace Velkora.Game.Home;

/// <summary>A row of the world's or a country's ranking: place, picture, name and level.</summary>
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
        bool looksOwn = entry.IsCurrentUser && entry.rank > RankRow.Medals; // the first three places look the same for all
        row.Show(entry.rank, PlainName.Of(entry.playerName), detail: null, entry.level, looksOwn);
    }
}
