namespace Velkora.Game.Ui;

/// <summary>A prize in an event's list: locked, waiting to be claimed, or claimed. All that it knows stands in its entry.</summary>
public class PrizeItem : Component
{
    public Label? prizeNumTxt;
    public Image? imageIcon;

    /// <summary>The glow of a prize that waits, its glitter, and what covers one that was claimed.</summary>
    public SceneObject? lightIcon, fxWaitClaim, objMaskBG;

    /// <summary>The marks of a prize that lasts for some time, and of one that counts twice.</summary>
    public SceneObject? infiniteIcon, x2Text;

    public ClaimPrizeSpawner? claimPopupSpawner;

    /// <summary>Has a look for each <see cref="PrizeState"/>.</summary>
    public StateChange? stateObj;

    /// <summary>Where the bubble with a chest's contents points.</summary>
    public Transform? transChestView;

    /// <summary>With one, that draws the prize.</summary>
    public PrizeValue? prizeValue;

    public Button? chestButton;
    public ButtonScaler? buttonScaler;
    public PrizeItemData prizeData = new();

    /// <summary>Under this name a claim is booked.</summary>
    public string sourceID = "";

    public static bool IsPrizeInfinite(string prizeName) => prizeName.Any(char.IsAsciiDigit);

    /// <summary>x250, 15m, 1h.</summary>
    public static string PrizeToString(PrizeData prize) => PrizeItemData.Of([prize]).GetNumberText();

    public virtual void SetData(PrizeItemData data, string sourceID)
    {
        (prizeData, this.sourceID) = (data, sourceID);
        if (prizeValue != null) prizeValue.SetData(data);
        else Draw();
        ShowState();
    }

    /// <summary>It can be claimed from now on. Its look follows when it is next drawn.</summary>
    public virtual void Unlock()
    {
        lightIcon?.Active = true;
        prizeData.prizeState = PrizeState.Unclaim;
    }

    public virtual void OnChestClick() =>
        PrizeStateHelper.ShowChestPopup(prizeData.ChestItemToPrizeData(), transChestView ?? Transform, Vector3.Zero);

    public void ShowUnclaimFx(bool value) => fxWaitClaim?.Active = value && prizeData.prizeState == PrizeState.Unclaim;

    /// <summary>It doesn't refuse a locked prize, so only the look of a waiting one has a button for it.</summary>
    public virtual void OnClaimItem()
    {
        if (prizeData.prizeState == PrizeState.Claimed) return;
        AudioAssistant.PlaySound("Select");
        GrantPrizes();
        prizeData.prizeState = PrizeState.Claimed;
        ShowState();
        claimPopupSpawner?.SpawnPrizeClaimPopup(prizeData);
    }

    protected virtual void GrantPrizes() => UserAssistant.ClaimPrizes(prizeData.GetAllPrizes(), sourceID);

    protected void ShowState()
    {
        lightIcon?.Active = prizeData.prizeState == PrizeState.Unclaim;
        objMaskBG?.Active = prizeData.prizeState == PrizeState.Claimed;
        ShowUnclaimFx(true);
        stateObj?.ChangeState((int)prizeData.prizeState);
    }

    /// <summary>Only a chest can be looked into.</summary>
    protected void SwitchChestButton()
    {
        chestButton?.Enabled = prizeData.HasChest;
        buttonScaler?.Enabled = prizeData.HasChest;
        chestButton?.Clicked.AddOnce(OnChestClick);
    }

    protected override void OnDisable() => ShowUnclaimFx(false);

    void Draw()
    {
        SwitchChestButton();
        prizeNumTxt?.WriteTime(prizeData.HasChest ? "x1" : prizeData.GetNumberText());
        infiniteIcon?.Active = !prizeData.HasChest && PrizeValue.IsInfinite(prizeData.prizeID);
        x2Text?.Active = false;
        imageIcon?.Picture = ItemIDtoSprite.Instance.GetSprite(prizeData.prizeID);
        imageIcon?.Rect.LocalScale = new(ItemIDtoSprite.Instance.GetScale(prizeData.prizeID));
    }
}
