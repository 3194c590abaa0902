namespace Velkora.Game.Events;

/// <summary>A prize on the season's track. It bursts out of its wrapping when unlocked, and tells the season when it is claimed.</summary>
public sealed class SeasonPassPrizeItem : PrizeItem
{
    public const float Width = 190, Height = 324;

    const float UnwrapSeconds = 0.1f;

    /// <summary>Whether the prize is in the golden lane.</summary>
    public required bool isSeasonPassVip;

    public Func<SceneObject> claimFx = Bursts.Stars, paperFx = Bursts.Paper;
    public string sfxPaper = "Paper", sfxUnlock = "Unlock";

    static SeasonPassStatus Season => SeasonPassStatus.Instance;

    public static SeasonPassPrizeItem Build(RectTransform row, Place place, bool isGolden)
    {
        var card = new SeasonPassPrizeCard(row, place);
        var chest = card.Contents.Add(Place.Fill(), new SingleTouchButton { btnID = ButtonID.ShowChest });
        var icon = card.Contents.AddImage(140, Place.On(Spot.Top, 140, 140, y: 36));
        var cell = card.Root.Object.Add(new SeasonPassPrizeItem
        {
            isSeasonPassVip = isGolden,
            imageIcon = icon,
            prizeNumTxt = card.Contents.AddLabel("", Lettering.Heading, Place.Top(60, 10, 174, 10)),
            chestButton = chest,
            buttonScaler = chest.Object.Add(new ButtonScaler { TargetTrans = icon.Transform }),
            transChestView = card.Root,
            stateObj = card.States,
            fxWaitClaim = card.Glitter,
            claimPopupSpawner = card.Spawner,
        });
        card.Claim.TrackedAs(isGolden ? ButtonID.ClaimVip : ButtonID.ClaimFree).Clicked.Add(cell.OnClaimItem);
        return cell;
    }

    public override void Unlock()
    {
        if (prizeData.prizeState != PrizeState.Locked) return;
        base.Unlock();
        Bursts.Play(paperFx, Transform);
        AudioAssistant.PlaySound(sfxPaper);
        AudioAssistant.PlaySound(sfxUnlock);
        Runtime.Tweens.After(UnwrapSeconds, Reveal, this);

        void Reveal()
        {
            ShowState();
            Bursts.Play(claimFx, Transform, scale: 1.5f);
        }
    }

    /// <summary>Claims the prize, but only if it is still unclaimed in the season's own data.</summary>
    public override void OnClaimItem()
    {
        if (Season.Track(isSeasonPassVip)[prizeData.itemIndex] == PrizeState.Unclaim) base.OnClaimItem();
    }

    protected override void GrantPrizes() => DataPersistent.RunInTransaction(() =>
    {
        base.GrantPrizes();
        Season.MarkClaimed(isSeasonPassVip, prizeData.itemIndex);
    });
}
