namespace Velkora.Game.LevelFlow;

/// <summary>A pack that can be bought once a day. After that it is hidden until midnight UTC.</summary>
public sealed class DailyOfferPack : OfferPack
{
    /// <summary>Adds the pack to a parent. The parent's layout sets its width; without a layout, it fills the parent.</summary>
    /// <param name="spawner">Must be outside the pack, which shrinks to nothing while its prizes are still on screen.</param>
    public static DailyOfferPack Build(RectTransform parent, PurchaseLocation location, ClaimPrizeSpawner spawner)
    {
        var root = parent.Add(Place.Fill(), "DailyOffer");
        root.Object.Add(new Sizing { Height = OfferCard.Height });
        var card = new OfferCard(root, PanelLook.Red, "calendar", "shop_text_dailyoffer");
        var pack = new DailyOfferPack { purchaseLocation = location, txtCost = card.Price, btnBuy = card.Buy, prizeSpawner = spawner };
        foreach (var reward in OfferPackConfig.Instance.GetContent(pack.packID).rewards) pack.AddDisplay(card, reward.PrizeID);
        root.Object.Add(pack);
        parent.Object.Add(new OfferRefresher(pack));
        return pack;
    }

    public override bool IsOffered => base.IsOffered && !IsBoughtToday();

    public bool IsBoughtToday() => DateTimeUtils.GetDate(PackSaveKey).Date == AsynDateTime.GoogleNow.Date;

    /// <summary>Shows the pack if it can be bought now, and otherwise hides it.</summary>
    public void Offer()
    {
        Object.Active = IsOffered;
        if (!IsOn) return;
        Transform.LocalScale = Vector3.One; // its screen may have closed while the pack was shrinking
        Refresh();
    }

    /// <summary>Buys the pack, or hides it if it was bought already, perhaps on another screen.</summary>
    public override void OnBuyClick()
    {
        if (IsBoughtToday()) PlayHideAnim(null);
        else base.OnBuyClick();
    }

    public void PlayHideAnim(Action? onComplete)
    {
        Runtime.Tweens.Kill(Object);
        Transform.LocalScale = Vector3.One;
        Runtime.Tweens.Sequence(Object)
            .Add(Transform.PunchScale(new(0.15f), 0.2f, vibrato: 1, elasticity: 1))
            .Add(Transform.ScaleTo(0, 0.4f).Ease(Ease.InBack))
            .InRealTime()
            .Then(() =>
            {
                (Transform.LocalScale, Object.Active) = (Vector3.One, false);
                onComplete?.Invoke();
            });
    }

    protected override void Grant(PrizeData[] prizes)
    {
        base.Grant(prizes);
        DateTimeUtils.SaveDate(PackSaveKey, AsynDateTime.GoogleNow);
    }

    protected override void OnSpawnPrizeDone() => PlayHideAnim(null);

    void AddDisplay(OfferCard card, PrizeID prize)
    {
        var label = Goods.AddTile(card.Tiles, "coin", OfferCard.TilePicture);
        label.Transform.Parent!.Object.GetBelow<Image>(includeInactive: true)!.Picture = ItemIDtoSprite.Instance.GetSprite(prize);
        if (prize.NameContains("Live")) localTextHealth = label.Object.Add<LocalizedText>();
        rewardDisplays.Add(new(prize, label));
    }

    /// <summary>
    /// Offers the pack again whenever its screen opens, because a new day may have begun. An inactive pack can't do that itself, so this
    /// component sits on its parent.
    /// </summary>
    sealed class OfferRefresher(DailyOfferPack pack) : Component
    {
        protected override void OnEnable() => pack.Offer();
    }
}
