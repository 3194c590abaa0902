namespace Velkora.Game.LevelFlow;

public enum SlotState { Selected, Unselected, Locked }

/// <summary>The slot of a booster on the screen before a level. It is display-only: a tap selects nothing.</summary>
public sealed class SlotStateCtrl : Component
{
    const float Size = 172;

    public required Image icon;
    public required StateChangeManager stateManager;
    public required Button btnSlot;
    public int slotIndex;

    public SlotState CurrentState
    {
        get;
        set
        {
            field = value;
            stateManager.ChangeState($"{value}");
        }
    }

    public ItemID CurrentBooster
    {
        get;
        set
        {
            field = value;
            CurrentState = value == ItemID.None ? SlotState.Unselected : SlotState.Selected;
        }
    }

    public static SlotStateCtrl Build(RectTransform parent, string picture, int index)
    {
        var cell = parent.AddCell(picture, Size);
        var icon = cell.Object.GetBelow<Image>(includeInactive: true)!;
        var padlock = cell.Button.Rect.AddLock(110, Place.Middle(110, 110));
        var states = cell.Object.Add<StateChangeManager>();
        states.When("Selected").Show(icon, cell.Tick).Hide(padlock).Picture(cell.Plate, Plates.ChosenCell);
        states.When("Unselected").Show(icon).Hide(padlock, cell.Tick).Picture(cell.Plate, Plates.Cell);
        states.When("Locked").Show(padlock).Hide(icon, cell.Tick).Picture(cell.Plate, Plates.Locked with { Radius = Plates.Cell.Radius });
        var slot = cell.Object.Add(new SlotStateCtrl { icon = icon, stateManager = states, btnSlot = cell.Button, slotIndex = index });
        slot.CurrentState = SlotState.Unselected;
        return slot;
    }

    public void SetBooster(ItemID booster) => CurrentBooster = booster;

    public void OnSlotClick() { }

    protected override void OnCreate() => btnSlot.Clicked.Add(OnSlotClick);
}
