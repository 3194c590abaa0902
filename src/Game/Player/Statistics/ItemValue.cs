namespace Velkora.Game.Player;

/// <summary>An amount of an item, as a whole number.</summary>
public sealed class ItemValue
{
    public ItemID item;
    public int value;

    public ItemValue() { }
    public ItemValue(ItemID item, int value) => (this.item, this.value) = (item, value);

    public ItemValue Clone() => new(item, value);
}

/// <summary>An amount of an item, as a floating-point number.</summary>
public sealed class ItemValueFloat
{
    public ItemID item;
    public float value;

    public ItemValueFloat() { }
    public ItemValueFloat(ItemID item, float value) => (this.item, this.value) = (item, value);

    public ItemValueFloat Clone() => new(item, value);
}
