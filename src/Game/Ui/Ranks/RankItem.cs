namespace Velkora.Game.Ui;

/// <summary>A row of a ranking with prizes. Tapping its chest shows what is in it, or claims it if the player has won it.</summary>
public class RankItem : WQItemBase
{
    const float PrizeSize = 92;

    public AvatarIcon? avatarIcon;
    public Image? clanIcon, prizeIcon;
    public Label? playerNameTxt, clanNameTxt, rankTxt, txtScore, prizeNumTxt, coinPrizeNumTxt;
    public TextChange? rankTxtState;
    public GameObjectChange? prizeState;
    public PrizeStateHelper? prizeStateHelper;
    public ChestItem? chestItem;
    public SpriteChange? rankIcon, rankItemBG;
    public StateChange[] itemStates = [];
    public ClaimPrizeSpawner? chestPrizeSpawner;

    /// <summary>Whether tapping the chest claims the prize, if this is the player's row.</summary>
    public bool waitingClaim;

    public Event OnClaimPrize { get; } = new();

    RankItemData Entry => data!.Cast<RankItemData>();

    public static RankItem Build() => Build(new RankItem(), "trophy");

    /// <summary>Builds a row of a derived class, or one with another icon before the score.</summary>
    public static T Build<T>(T item, string scoreIcon) where T : RankItem
    {
        var row = new RankRow(scoreIcon);
        (item.avatarIcon, item.playerNameTxt, item.clanNameTxt, item.txtScore) = (row.Avatar, row.Name, row.Detail, row.Score);
        (item.rankTxt, item.rankIcon, item.rankItemBG, item.itemStates) = (row.Rank, row.Medal, row.Background, row.States);
        var prize = row.Extra.Add(Place.Middle(PrizeSize, PrizeSize), "Prize");
        var coins = prize.AddPicture("coins-pile", PrizeSize);
        item.prizeIcon = prize.AddImage(PrizeSize);
        item.chestItem = prize.AddChest(PrizeSize);
        (item.coinPrizeNumTxt, item.prizeNumTxt) = (AddAmount(coins), AddAmount(item.prizeIcon));
        item.prizeState = prize.Object.Add(new GameObjectChange { gameObjects = [.. prize.Children.Select(look => look.Object)] });
        item.chestPrizeSpawner = row.Root.AddClaimSpawner(Place.Fill(200, 0, 200, 0));
        row.Finish(item);
        item.prizeStateHelper = item.Object.Add(new PrizeStateHelper { prizeState = item.prizeState, chestItem = item.chestItem });
        return item;

        static Label AddAmount(Image icon) => icon.Rect.AddLabel("", Lettering.Tiny, Place.Bottom(40, -12, -12, -12));
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var entry = Entry;
        avatarIcon?.SetAvatar(entry.avatarId);
        clanIcon?.Picture = MenuSpriteManager.Instance!.GetClanIconSprite(entry.clanIconId);
        playerNameTxt?.Text = PlainName.Of(entry.playerName);
        clanNameTxt?.ShowIfAny(PlainName.Sanitize(entry.clanName, PlainName.MaxTeamLength));
        txtScore?.WriteNumber(entry.score);
        RankRow.ShowRank(entry.rank, rankTxt, rankIcon);
        int look = RankRow.LookOf(entry.rank, entry.IsCurrentUser);
        rankItemBG?.ChangeState(look);
        rankTxtState?.ChangeState(look);
        foreach (var state in itemStates) state.ChangeState(look);
        ShowPrize(entry);
        SetDefaultBG(entry.IsCurrentUser ? 1 : 0);
    }

    public void SetUserPrizeReady()
    {
        waitingClaim = true;
        chestItem?.SetChestAnimReady();
    }

    public void OnChestClick()
    {
        if (waitingClaim && Entry.IsCurrentUser)
        {
            prizeStateHelper?.BlockNextAutoShow(); // it gets the same tap next
            ClaimPrize();
        }
        else if (prizeStateHelper == null) PrizeStateHelper.ShowChestPopup(Entry.prizeData, chestItem?.Transform, Vector3.Zero);
    }

    /// <summary>Gives the player the prize, and then shows it.</summary>
    public PrizeData[]? ClaimPrize()
    {
        waitingClaim = false;
        var entry = Entry; // a listener may refill the list
        if (entry.prizeData is not { Length: > 0 } prizes)
        {
            Runtime.Log.Error("Không có phần thưởng để nhận!");
            OnClaimPrize.SafeInvoke();
            return null;
        }
        UserAssistant.ClaimPrizes(prizes, $"{Name}_Prize");
        OnClaimPrize.SafeInvoke();
        chestItem?.ResetPose();
        if (SceneLoader.Instance!.curScene == SceneName.MenuScene)
        {
            var spawner = SpawnerManager.Instance!.GetSpawnerInstance<PrizeSpawner>();
            spawner.SetTitleText(PrizeSpawner.Congratulations);
            spawner.SpawnChestPrize(prizes, entry.Chest);
        }
        else chestPrizeSpawner?.SpawnClaimPrize(prizes, null);
        return prizes;
    }

    protected override void OnCreate()
    {
        prizeStateHelper ??= Get<PrizeStateHelper>();
        prizeStateHelper?.prizeState = prizeState;
        if (chestItem != null) Listen(chestItem.OnChestClick, OnChestClick);
    }

    void ShowPrize(RankItemData entry)
    {
        if (prizeState == null) chestItem?.Object.Active = entry.hasPrize;
        else if (prizeStateHelper != null) prizeStateHelper.Apply(entry.hasPrize, entry.prizeData);
        else PrizeStateHelper.ApplyTo(prizeState, entry.hasPrize, entry.prizeData);
        if (!entry.hasPrize) return;
        if (entry.prizeData is [var prize])
        {
            prizeIcon?.Picture = ItemIDtoSprite.Instance.GetSprite(prize.itemID);
            prizeNumTxt?.WriteTime(prize.GetPrizeNumber());
            coinPrizeNumTxt?.WriteTime(prize.GetPrizeNumber());
            return;
        }
        chestItem?.ChangeChestType(entry.Chest);
        chestItem?.ResetPose();
    }
}
