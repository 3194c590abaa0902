namespace Velkora.Game.Ui;

/// <summary>The curve along which things fly across the screen.</summary>
public static class FlightPath
{
    /// <summary>
    /// Returns the end point of the curve, followed by its two control points. The curve starts out horizontally and arrives
    /// vertically; a reversed one does the opposite.
    /// </summary>
    public static Vector3[] GetBezierCurve(Vector3 fromPos, Vector3 toPos, bool reverseCurve = false)
    {
        var corner = reverseCurve ? new Vector2(fromPos.X, toPos.Y) : new(toPos.X, fromPos.Y);
        return
        [
            toPos,
            new((fromPos.X + corner.X) / 2, (fromPos.Y + corner.Y) / 2, (3 * fromPos.Z + toPos.Z) / 4),
            new((toPos.X + corner.X) / 2, (toPos.Y + corner.Y) / 2, (fromPos.Z + 3 * toPos.Z) / 4),
        ];
    }

    /// <summary>Moves something to a position in the world along the curve.</summary>
    public static Tween FlyTo(this Transform thing, Vector3 place, float seconds, bool reverseCurve = false)
    {
        var curve = GetBezierCurve(thing.Position, place, reverseCurve);
        return thing.Follow(Curve.Bezier(thing.Position, curve[1], curve[2], curve[0]), seconds);
    }
}
