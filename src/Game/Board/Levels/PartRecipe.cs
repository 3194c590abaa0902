namespace Velkora.Game.Board;

/// <summary>A body of wood with the plates that cover it: an outline that is pulled along an axis, or turned round it.</summary>
public class PartRecipe
{
    /// <summary>Of a pulled part, the corners. Of a turned one, radius and height from its foot up.</summary>
    public Vector2[] outline = [];

    /// <summary>How far the outline is pulled. Without any, it is turned.</summary>
    public float depth;

    /// <summary>The size of a pulled part's far end against its near one.</summary>
    public Vector2 taper = Vector2.One;

    /// <summary>How much longer a turned part is in each direction.</summary>
    public Vector3 squash = Vector3.One;

    /// <summary>The points that a hose bends through, and its radius at both ends. A hose has no outline.</summary>
    public Vector3[] path = [];
    public Vector2 girth;

    /// <summary>The middle of a pulled part, the foot of a turned one.</summary>
    public Vector3 at;

    public Axis axis = Axis.Up;

    /// <summary>Degrees around x, then z, then y.</summary>
    public Vector3 turn;

    public Tint tint;
    public PlateRecipe[] plates = [];
    public PrintRecipe[] prints = [];

    public Solid Shape() =>
        path.Length > 0 ? new Hose(path, girth)
        : depth > 0 ? new Prism(outline, depth, taper)
        : new Lathe(outline, squash);

    public ToyCore Wood() => Shape().Core(tint, Place());

    /// <summary>What a plate carries of the prints that are chosen, in its own drawing.</summary>
    public IEnumerable<Patch> PatchesOn(PlateRecipe plate, Solid solid, Func<PrintRecipe, bool>? isChosen = null) => prints
        .Where(print => print.face == plate.face && print.ShowsOn(plate.shell) && isChosen?.Invoke(print) != false)
        .SelectMany(print => print.On(solid, plate.angle, Polygon.Middle(plate.Outline()).Y, plate.shell));

    /// <summary>The wood with its prints: a toy keeps its face when the plates are gone.</summary>
    public ToyCore PrintedWood()
    {
        var (solid, place) = (Shape(), Place());
        return solid.Core(tint, place) with { Prints = [.. prints.Where(print => print.ShowsOn(-1)).SelectMany(Lay)] };

        IEnumerable<PrintShape> Lay(PrintRecipe print)
        {
            var face = solid.Face(print.face, float.DegreesToRadians(print.angle), print.at.Y)!;
            var patches = print.On(solid, print.angle, print.at.Y, 0);
            return PrintShape.Lay(patches, (face as FlatFace)?.Corners, face is FlatFace, point => face.At(point) * place);
        }
    }

    /// <summary>From its own space to that of the toy.</summary>
    public Matrix4x4 Place()
    {
        const float Degree = MathF.PI / 180;
        var along = axis switch
        {
            Axis.Right => Matrix4x4.CreateRotationY(MathF.PI / 2),
            Axis.Up => Matrix4x4.CreateRotationX(-MathF.PI / 2),
            _ => Matrix4x4.Identity,
        };
        // Pulled parts are drawn along z, and turned ones upright.
        return Matrix4x4.CreateRotationX(depth > 0 ? 0 : MathF.PI / 2)
            * along
            * Matrix4x4.CreateRotationX(turn.X * Degree)
            * Matrix4x4.CreateRotationZ(turn.Z * Degree)
            * Matrix4x4.CreateRotationY(turn.Y * Degree)
            * Matrix4x4.CreateTranslation(at);
    }
}

public enum Axis { Right, Up, Front }
