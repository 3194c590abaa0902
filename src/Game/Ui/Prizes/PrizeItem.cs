namespace Velkora.Game.Ui;

/// <summary>A prize in an event's list: locked, ready to be claimed, or claimed. Its data is all in <see cref="prizeData"/>.</summary>
public class PrizeItem : Component
{
    public Label? prizeNumTxt;
    public Image? imageIcon;

    /// <summary>The glow and the glitter of a prize that is ready to be claimed, and the mask over one that has been claimed.</summary>
    public SceneObject? lightIcon, fxWaitClaim, objMaskBG;

    /// <summary>The marks of a prize that is unlimited for some time, and of one that counts twice.</summary>
    public SceneObject? infiniteIcon, x2Text;

    public ClaimPrizeSpawner? claimPopupSpawner;

    /// <summary>Has one look for each <see cref="PrizeState"/>.</summary>
    public StateChange? stateObj;

    /// <summary>Where the bubble with a chest's contents points.</summary>
    public Transform? transChestView;

    /// <summary>Draws the prize. Without it, this component does so itself.</summary>
    public PrizeValue? prizeValue;

    public Button? chestButton;
    public ButtonScaler? buttonScaler;
    public PrizeItemData prizeData = new();

    /// <summary>The source that a claim is booked under.</summary>
    public string sourceID = "";

    public static bool IsPrizeInfinite(string prizeName) => prizeName.Any(char.IsAsciiDigit);

    /// <summary>Returns the amount or duration as text, such as "x250", "15m" or "1h".</summary>
    public static string PrizeToString(PrizeData prize) => PrizeItemData.Of([prize]).GetNumberText();

    public virtual void SetData(PrizeItemData data, string sourceID)
    {
        (prizeData, this.sourceID) = (data, sourceID);
        if (prizeValue != null) prizeValue.SetData(data);
        else Draw();
        ShowState();
    }

    /// <summary>
    /// Makes the prize ready to be claimed. Only its glow changes at once; the rest follows when the prize is next drawn.
    /// </summary>
    public virtual void Unlock()
    {
        lightIcon?.Active = true;
        prizeData.prizeState = PrizeState.Unclaim;
    }

    public virtual void OnChestClick() =>
        PrizeStateHelper.ShowChestPopup(prizeData.ChestItemToPrizeData(), transChestView ?? Transform, Vector3.Zero);

    public void ShowUnclaimFx(bool value) => fxWaitClaim?.Active = value && prizeData.prizeState == PrizeState.Unclaim;

    /// <summary>
    /// Claims the prize, even if it is locked. So only the look of a prize that is ready to be claimed may have a button for this.
    /// </summary>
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

    /// <summary>Enables the chest button if there is a chest to look into.</summary>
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
