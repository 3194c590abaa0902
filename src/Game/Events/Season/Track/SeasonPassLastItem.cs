namespace Velkora.Game.Events;

/// <summary>The coin bank at the end of the track.</summary>
public sealed class SeasonPassLastItem : WQItemBase
{
    public const float Width = 483;

    public required Label txtCoinNum;
    public required Button btnChest;
    public required StateChange stateObj;
    public required ClaimPrizeSpawner claimPopupSpawner;

    /// <summary>The text that explains how to fill the bank, and the glitter while it can be claimed.</summary>
    public required SceneObject hint, fxWaitClaim;

    public Func<SceneObject> claimFx = Bursts.Stars;

    SeasonPassLastItemData Bank => (SeasonPassLastItemData)data!;

    public static SeasonPassLastItem Build()
    {
        var row = Lists.NewRow(SeasonPassItemManager.Height, Width);
        var card = new SeasonPassPrizeCard(row, Place.Fill(20, 72, 30, 72), (ButtonSize.Medium, Place.Bottom(140, 46, 110, 46)));
        card.Contents.AddPicture("safe", 340, Place.On(Spot.Top, 340, 340, y: 110));
        var coins = card.Contents.AddRow(14, place: Place.Top(120, 16, 490, 16));
        coins.AddPicture("coin", 92);
        var hint = card.Contents.AddText("season_popup_text_bank", Lettering.Plain(38), Place.Bottom(270, 30, 40, 30));
        hint.Fit = TextFit.WrapEvenly;
        var bank = row.FinishRow(new SeasonPassLastItem
        {
            txtCoinNum = coins.AddLabel("", Lettering.Display.On(Palette.GoldEdge) with { Size = 96, FillLow = Palette.Gold }),
            btnChest = card.Claim.TrackedAs(ButtonID.Claim),
            stateObj = card.States,
            claimPopupSpawner = card.Spawner,
            hint = hint.Object,
            fxWaitClaim = card.Glitter,
        });
        bank.btnChest.Clicked.Add(bank.OnClaim);
        return bank;
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        txtCoinNum.WriteNumber(Bank.coinNum);
        var words = hint.Get<LocalizedText>()!;
        words.Show(words.key, $"{SeasonPassStatus.BankSize:N0}"); // the language may have changed since the row was last shown
        Show(Bank.prizeState);
    }

    public void Unlock()
    {
        Show(PrizeState.Unclaim);
        Bursts.Play(claimFx, Transform, scale: 3);
    }

    public void OnClaim()
    {
        if (!SeasonPassStatus.Instance.ClaimCoinBank()) return;
        claimPopupSpawner.SpawnClaimPrize(PrizeID.Coin, Bank.coinNum);
        Show(PrizeState.Claimed);
    }

    void Show(PrizeState state)
    {
        Bank.prizeState = state;
        stateObj.ChangeState((int)state);
        (hint.Active, fxWaitClaim.Active) = (state == PrizeState.Locked, state == PrizeState.Unclaim);
    }
}
