namespace Velkora.Content.Gallery;

// Rankings, and the small parts that many screens share.
static partial class UiExhibits
{
    [Exhibit("rank-rows")]
    public static void RankRows(Stand stand) => Ranking(stand, own: 57);

    [Exhibit("rank-rows-chest")]
    public static void RankChest(Stand stand) => stand.Game.Tap(((RankItem)Ranking(stand, own: 2).Items[0]!).chestItem!.Get<Button>()!);

    [Exhibit("rank-rows-panel")]
    public static void RankPanel(Stand stand) => stand.Game.Tap(Ranking(stand, own: 2).Items[6]!.Get<TouchArea>()!);

    [Exhibit("kit-more")]
    public static void MoreParts(Stand stand)
    {
        var column = stand.AddPage().AddColumn(56, place: Place.Fill(60));
        column.Object.Get<Column>()!.Stretches = true;
        var small = column.AddRow();
        foreach (int minutes in new[] { 3130, 69, 0 }) small.AddCountdown().CountTo(AsynDateTime.GoogleNow.AddMinutes(minutes));
        small.AddStruckPrice("$9.99");
        column.AddProgress(new ProgressControl(), 72).SetProgress(3, 5);
        var track = column.AddRow(104);
        for (int i = 1; i <= 5; i++)
            track.AddStage(new NumberItemBase(), spacing: 200).SetData(new()
            {
                number = i,
                unlocked = i < 4,
                isCurrentNumber = i == 3,
                isLastIndex = i == 5,
                keyNum = 1,
                keyNumRequire = 2,
            });
        var pager = column.AddPager(340);
        foreach (var three in prizes.Chunk(3))
        {
            var card = pager.AddPage().AddCard(340, place: Place.Fill());
            card.Object.Get<Row>()!.DividesEvenly = true;
            foreach (var prize in three) card.AddPrize(200).SetData(prize.itemID, prize.number);
        }
        pager.TurnTo(2);
    }

    static RankItemManager Ranking(Stand stand, int own)
    {
        var page = stand.AddPage();
        var list = page.AddRanking(new RankItemManager { itemTemplate = RankItem.Build }, Place.Fill(40, 340, 40, 220));
        stand.Game.Step();
        list.SetData([.. Enumerable.Range(1, 100).Select(rank => new RankItemData
        {
            rank = rank,
            id = $"{rank}",
            playerName = rank == own ? "You" : players[(rank - 1) % players.Length].Name,
            clanName = rank % 3 == 0 ? "" : "Night Owls",
            avatarId = rank % 4 * MenuSpriteManager.FrameStep + rank * 7 % 12,
            score = 4860 - 43 * rank,
            hasPrize = rank <= 6,
            prizeData = rank <= 3 ? prizes[..4] : [prizes[rank % 3]],
            isFocus = rank == own,
            pinned = rank == own,
        })]);
        stand.Game.Run(0.5f);
        return list;
    }
}
