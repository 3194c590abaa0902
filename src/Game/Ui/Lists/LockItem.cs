namespace Velkora.Game.Ui;

public enum LockItemState { Unlocked, Lock }

/// <summary>A tile that shows something as unlocked, or as locked with the condition that unlocks it.</summary>
public sealed class LockItem : Component
{
    Action<int>? callbackListener;

    public required ButtonUX itemIcon;
    public SceneObject? disableObj, lockIcon, newIcon;
    public Label? itemName, itemConditionDes;

    public int itemIndex { get; private set; }

    public void RegisterCallback(Action<int>? callback) => callbackListener = callback;
    public void OnItemClick() => callbackListener?.Invoke(itemIndex);

    public void SetData(int itemIndex, string? itemName, string? itemConditionDes, Picture? iconSprite)
    {
        this.itemIndex = itemIndex;
        this.itemName?.ShowIfAny(itemName);
        this.itemConditionDes?.ShowIfAny(itemConditionDes);
        if (iconSprite != null) itemIcon.ChangeNormalSprite(iconSprite);
        else itemIcon.Object.Active = false;
    }

    public void SetState(LockItemState state)
    {
        bool isLocked = state == LockItemState.Lock;
        foreach (var mark in new[] { lockIcon, newIcon, disableObj, itemConditionDes?.Object }) mark?.Active = isLocked;
        if (disableObj != null) itemIcon.Object.Active = !isLocked;
        itemIcon.Interactable = !isLocked;
    }

    protected override void OnCreate() => Listen(itemIcon.OnButtonClick, OnItemClick);
}
