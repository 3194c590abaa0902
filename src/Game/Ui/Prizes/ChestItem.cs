namespace Velkora.Game.Ui;

/// <summary>A small chest that can be tapped, and that wiggles while it is ready to be opened.</summary>
public sealed class ChestItem : Component
{
    public required Animator animator;
    public required SpriteChange chestIcon;
    public SpriteChange? chestShadow;
    public SwitchGOStateChange? chestStateChange;

    public Event OnChestClick { get; } = new();

    public static ChestType TypeFromChestId(PrizeID id) => id == PrizeID.LegendChest ? ChestType.None : PrizeData.GetChestType(id);

    public void ChangeChestType(ChestType type)
    {
        chestIcon.ChangeState((int)type);
        chestShadow?.ChangeState((int)type);
        chestStateChange?.ChangeState($"{type}");
    }

    public void SetChestAnimReady()
    {
        LoopingAnimation.EnsureCanvas(chestIcon.Object);
        animator.Play(ChestMotions.Ready);
    }

    public void ResetPose()
    {
        AnimatorUtils.ResetState(animator);
        Transform.LocalRotation = Quaternion.Identity;
    }

    protected override void OnCreate()
    {
        if (Get<Button>() is not { } button) return;
        button.Clicked.Clear();
        button.Clicked.Add(OnChestClick.Invoke);
    }
}

public static class Chests
{
    public static ChestItem AddChest(this RectTransform parent, float size, Place? place = null)
    {
        var button = parent.Put(place ?? Place.Middle(size, size), new SingleTouchButton { btnID = ButtonID.ShowChest });
        var picture = button.Rect.AddPicture("chest-wood", size);
        button.Object.Add(new ButtonScaler { TargetTrans = picture.Transform });
        string[] byType = ["chest-gold", "chest-silver", "chest-wood", "chest-gold", "gift"];
        return button.Object.Add(new ChestItem
        {
            animator = button.Object.Add(new Animator(ChestMotions.Wiggle(picture.Rect))),
            chestIcon = picture.Object.Add(new SpriteChange { image = picture, sprites = [.. byType.Select(Art.Find)] }),
        });
    }
}
