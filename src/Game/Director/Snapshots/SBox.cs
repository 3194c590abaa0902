using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>A box on a copy of the board.</summary>
public sealed class SBox(MyColor color, int count, BoxState state) : IBoxPlace
{
    public MyColor boxColor { get; private set; } = color;
    public BoxState boxState { get; private set; } = state;
    public int containingCount { get; private set; } = count;

    public int remainingCount => boxState == BoxState.ACTIVE ? Box.Capacity - containingCount : 0;
    public bool IsFull => containingCount >= Box.Capacity;

    BoxState IBoxPlace.State => boxState;
    MyColor IBoxPlace.Color => boxColor;
    int IBoxPlace.Room => remainingCount;

    /// <summary>Adds a screw, and returns whether the box is full now.</summary>
    public bool AddToBox(SScrew screw) => AddFreeToBox(screw.screwColor);

    public bool AddFreeToBox(MyColor color)
    {
        if (color != boxColor || IsFull)
        {
            Runtime.Current.Log.Error(color != boxColor ? "Wrong screw. Diffrent color cant add to box" : "Box already full cant add");
            return false;
        }
        containingCount++;
        return IsFull;
    }

    public void InitBox(MyColor? newColor) =>
        (boxColor, boxState, containingCount) = (newColor ?? boxColor, newColor == null ? BoxState.EMPTY : BoxState.ACTIVE, 0);

    public void DisableBox() => (boxState, containingCount) = (BoxState.DISABLED, 0);
}
