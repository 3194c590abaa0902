namespace Velkora.Engine.Ui;

/// <summary>Nine points of a rectangle, for anchoring and aligning things.</summary>
public enum Spot { TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight }

public static class Spots
{
    /// <summary>Returns the point's position as fractions of the width (from the left) and the height (from the bottom).</summary>
    public static Vector2 ToFraction(this Spot spot) => new((int)spot % 3 / 2f, 1 - (int)spot / 3 / 2f);
}
