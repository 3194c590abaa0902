namespace Velkora.Game.LevelFlow;

public delegate void ItemBuyEvent(ShopItemDataBase data);

public class ShopItemDataBase
{
    public int index;

    /// <summary>Whether the row stays hidden until the player asks for more.</summary>
    public bool isDisable;
}

public class ShopItemBase : Component
{
    public ItemBuyEvent? itemBuyListener;
    public ShopItemDataBase? data;

    public virtual void SetData(ShopItemDataBase data) => this.data = data;
    public void RegisterBuyListener(ItemBuyEvent listener) => itemBuyListener = listener;
    public void OnBuyButtonClick() => itemBuyListener?.Invoke(data!);
}

/// <summary>A simple list of things to buy, last entry first, for shops that don't need everything in <see cref="ShopHandler"/>.</summary>
public class ShopItemManagerBase : Component
{
    public required Func<ShopItemBase> shopItemTemplate;
    public required Button showMoreBtn;
    public required ScrollView scrollView;
    public ShopItemBase[] shopItems = [];
    public ShopItemDataBase[] shopItemDatas = [];

    public virtual void SetData(ShopItemDataBase[] datas)
    {
        shopItemDatas = datas;
        shopItems = Array.ConvertAll(datas, AddRow);
        showMoreBtn.Transform.SiblingIndex = 0;
    }

    public virtual void OnBuyButtonClick(ShopItemDataBase data) { }

    public void OnShowMoreClick()
    {
        foreach (var row in shopItems)
            if (row.data!.isDisable) row.Object.Active = true;
        scrollView.IsLocked = false;
        scrollView.Get<Row>()?.Enabled = false;
        scrollView.Get<SizeFitter>()?.Enabled = false;
        showMoreBtn.Object.Active = false;
    }

    ShopItemBase AddRow(ShopItemDataBase data)
    {
        var row = shopItemTemplate();
        row.Transform.SetParent(Transform, keepWorld: false);
        row.Transform.SiblingIndex = 0;
        row.RegisterBuyListener(OnBuyButtonClick);
        row.SetData(data);
        row.Object.Active = !data.isDisable;
        return row;
    }
}
