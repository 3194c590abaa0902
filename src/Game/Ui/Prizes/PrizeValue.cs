namespace Velkora.Game.Ui;

/// <summary>Shows one prize: its picture above its amount. Tapping a chest shows what is in it.</summary>
public class PrizeValue : Component
{
    public Image? imageIcon;
    public Label[] prizeNumTxts = [];
    public SceneObject? infiniteIcon;
    public Button? chestButton;
    public ButtonScaler? buttonScaler;

    /// <summary>Where the bubble with a chest's contents points.</summary>
    public Transform? transChestView;

    public bool useInfinityBanner;

    /// <summary>
    /// Receives the states "Default", the prize's name, "Infinity" and "Live" if they apply, and finally "Single" or "Multi".
    /// </summary>
    public StateChangeManager? stateChangeManager;

    /// <summary>Pictures that replace the usual ones here.</summary>
    public List<SpriteID> customSprites = [];

    public PrizeItemData? prizeData;

    /// <summary>Returns whether the prize gives something without limit for some time.</summary>
    public static bool IsInfinite(PrizeID id) => new PrizeData(id, 1) is { PrizeInfinite: true, ContainsX2Reward: false };

    /// <summary>Returns the amount or duration as text, such as "+500", "x3", "15m" or "1.5h".</summary>
    public static string GetPrizeNumText(PrizeID id, int value) =>
        PrizeIDType.IsChest(id) ? "x1"
        : id == PrizeID.Coin ? $"+{value:N0}"
        : new PrizeData(id, id.NameContains("Minute") || id.NameContains("Hour") ? Math.Max(1, value) : value).GetPrizeNumber();

    public void SetData(PrizeItemData itemData)
    {
        prizeData = itemData;
        SwitchButton(itemData.HasChest);
        SetData(itemData.prizeID, itemData.prizeNum, singleItem: !itemData.HasChest);
    }

    public virtual void SetData(PrizeID id, int value, bool singleItem = true)
    {
        foreach (var label in prizeNumTxts) label.WriteTime(GetPrizeNumText(id, value));
        bool infinite = IsInfinite(id);
        infiniteIcon?.Active = infinite;
        stateChangeManager?.ChangeState("Default");
        stateChangeManager?.ChangeState($"{id}");
        if (infinite && useInfinityBanner) stateChangeManager?.ChangeState("Infinity");
        if (id.NameContains("Live")) stateChangeManager?.ChangeState("Live");
        stateChangeManager?.ChangeState(singleItem ? "Single" : "Multi");
        if (imageIcon != null) ShowPicture(imageIcon, id);
        Object.Active = true;
    }

    public virtual void OnChestClick() =>
        PrizeStateHelper.ShowChestPopup(prizeData?.ChestItemToPrizeData(), transChestView ?? Transform, Vector3.Zero);

    /// <summary>Sets up the chest button, since the data may have been set before the component was created.</summary>
    protected override void OnCreate() => SwitchButton(prizeData is { HasChest: true });

    void SwitchButton(bool isOn)
    {
        if (chestButton == null || buttonScaler == null) return;
        chestButton.Enabled = buttonScaler.Enabled = isOn;
        chestButton.Clicked.Clear();
        chestButton.Clicked.Add(OnChestClick);
    }

    void ShowPicture(Image icon, PrizeID id)
    {
        var table = ItemIDtoSprite.Instance;
        var own = customSprites.Find(entry => entry.ItemID == id);
        icon.Picture = own != null ? ItemIDtoSprite.GetSprite(own) : table.GetSprite(id);
        icon.Rect.LocalScale = new(own?.scale ?? table.GetScale(id));
        icon.Rect.Pivot = own?.customPivot ?? table.GetPivot(id);
    }
}

public static class Prizes
{
    /// <summary>The height of a prize with its amount, relative to its width.</summary>
    public const float HeightToWidth = 1.26f;

    /// <param name="size">The size of the picture.</param>
    public static PrizeValue AddPrize(this RectTransform parent, float size, Place? place = null) =>
        parent.AddPrize(new PrizeValue(), size, place);

    /// <summary>Adds a prize of a derived class.</summary>
    public static T AddPrize<T>(this RectTransform parent, T prize, float size, Place? place = null) where T : PrizeValue
    {
        var root = (RectTransform)parent.Put(place ?? Place.Middle(size, size * HeightToWidth), new StateChangeManager()).Transform;
        float letters = MathF.Round(16 + size * 0.24f);
        var style = Lettering.Outlined(letters, MathF.Round(letters * 0.11f), MathF.Round(letters * 0.08f), 1.5f);
        var button = root.Add(Place.Fill(), new SingleTouchButton { btnID = ButtonID.ShowChest });
        var icon = root.AddImage(size, Place.On(Spot.Top, size, size));
        var corner = Place.On(Spot.TopRight, size * 0.5f, letters * 1.3f, -size * 0.06f, -size * 0.04f);
        Label endless = root.AddLabel("∞", style, corner), twice = root.AddLabel("x2", style, corner);
        (prize.imageIcon, prize.infiniteIcon, prize.transChestView) = (icon, endless.Object, root);
        prize.prizeNumTxts = [root.AddLabel("", style, Place.Bottom(letters * 1.25f, -size * 0.1f, 0, -size * 0.1f))];
        (prize.chestButton, prize.buttonScaler) = (button, button.Object.Add(new ButtonScaler { TargetTrans = icon.Transform }));
        var states = prize.stateChangeManager = root.Object.Get<StateChangeManager>()!;
        states.When("Default").Hide(twice);
        states.When("_15MinuteCoinDouble|_30MinuteCoinDouble|_1HourCoinDouble").Show(twice);
        states.When("Live").Hide(endless); // the picture of the heart has its own
        return root.Object.Add(prize);
    }
}
