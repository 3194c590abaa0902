namespace Velkora.Game.Board;

/// <summary>
/// A wooden body with the plates that cover it. It is an outline that is extruded along an axis or revolved around it, or a hose.
/// </summary>
public class PartRecipe
{
    /// <summary>The corners of an extruded part, or the (radius, height) points of a revolved one, from the bottom up.</summary>
    public Vector2[] outline = [];

    /// <summary>How far the outline is extruded. If 0, it is revolved.</summary>
    public float depth;

    /// <summary>The size of an extruded part's far end, relative to its near end.</summary>
    public Vector2 taper = Vector2.One;

    /// <summary>The scale of a revolved part in each direction.</summary>
    public Vector3 squash = Vector3.One;

    /// <summary>The points that a hose curves through, and its radius at both ends. A hose has no outline.</summary>
    public Vector3[] path = [];
    public Vector2 girth;

    /// <summary>The position of an extruded part's centre, or of a revolved part's bottom.</summary>
    public Vector3 at;

    public Axis axis = Axis.Up;

    /// <summary>The rotation in degrees: around x, then z, then y.</summary>
    public Vector3 turn;

    public Tint tint;
    public PlateRecipe[] plates = [];
    public PrintRecipe[] prints = [];

    public Solid Shape() =>
        path.Length > 0 ? new Hose(path, girth)
        : depth > 0 ? new Prism(outline, depth, taper)
        : new Lathe(outline, squash);

    public ToyCore Wood() => Shape().Core(tint, Place());

    /// <summary>Returns the patches of the chosen prints that show on a plate, in the coordinates of the plate's flat drawing.</summary>
    public IEnumerable<Patch> PatchesOn(PlateRecipe plate, Solid solid, Func<PrintRecipe, bool>? isChosen = null) => prints
        .Where(print => print.face == plate.face && print.ShowsOn(plate.shell) && isChosen?.Invoke(print) != false)
        .SelectMany(print => print.On(solid, plate.angle, Polygon.Middle(plate.Outline()).Y, plate.shell));

    /// <summary>Returns the wood with its prints, so that a toy keeps its face when the plates are gone.</summary>
    public ToyCore PrintedWood()
    {
        var (solid, place) = (Shape(), Place());
        return solid.Core(tint, place) with { Prints = [.. prints.Where(print => print.ShowsOn(-1)).SelectMany(Lay)] };

        IEnumerable<PrintShape> Lay(PrintRecipe print)
        {
            var face = solid.Face(print.face, float.DegreesToRadians(print.angle), print.at.Y)!;
            var patches = print.On(solid, print.angle, print.at.Y, 0);
            return PrintShape.Build(patches, (face as FlatFace)?.Corners, face is FlatFace, point => face.At(point) * place);
        }
    }

    /// <summary>Returns the transform from the part's own space to the toy's.</summary>
    public Matrix4x4 Place()
    {
        const float Degree = MathF.PI / 180;
        var along = axis switch
        {
            Axis.Right => Matrix4x4.CreateRotationY(MathF.PI / 2),
            Axis.Up => Matrix4x4.CreateRotationX(-MathF.PI / 2),
            _ => Matrix4x4.Identity,
        };
        // Extruded parts are modelled along z, and revolved ones upright.
        return Matrix4x4.CreateRotationX(depth > 0 ? 0 : MathF.PI / 2)
            * along
            * Matrix4x4.CreateRotationX(turn.X * Degree)
            * Matrix4x4.CreateRotationZ(turn.Z * Degree)
            * Matrix4x4.CreateRotationY(turn.Y * Degree)
            * Matrix4x4.CreateTranslation(at);
    }
}

public enum Axis { Right, Up, Front }
