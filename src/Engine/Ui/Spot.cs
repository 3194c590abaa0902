namespace Velkora.Engine.Ui;

/// <summary>Nine points of a rectangle, to hang things on and to align them by.</summary>
public enum Spot { TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight }

public static class Spots
{
    /// <summary>Its share of the width from the left and of the height from below.</summary>
    public static Vector2 ToFraction(this Spot spot) => new((int)spot % 3 / 2f, 1 - (int)spot / 3 / 2f);
}
