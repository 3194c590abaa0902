namespace Velkora.Game.Board;

/// <summary>Builds a playable level from the shapes of a toy.</summary>
public static class LevelModel
{
    /// <summary>
    /// The enlarged hit area of a screw: its width relative to the screw head, and its height, which lets the screw be hit from the
    /// side. It ends below the top of the next shell, so that a plate there covers it.
    /// </summary>
    const float WideArea = 2.2f, WideHeight = 0.08f;

    /// <summary>The name of the screw that the first lesson points at.</summary>
    public const string LessonScrew = "ScrewWrapper_tut";

    /// <summary>
    /// The height at which the check for blockers starts: just below the top of the screw's head, because the next shell begins right
    /// above it.
    /// </summary>
    const float ProbeStart = 0.037f;

    /// <summary>Builds the level. It isn't part of any scene yet.</summary>
    public static SceneObject Build(Toy toy, LevelData data)
    {
        var level = new SceneObject("Level");
        level.Add(data);
        level.Add(new Body { Kind = BodyKind.Kinematic });
        var model = new SceneObject("Model", level.Transform) { Transform = { LocalPosition = -toy.Middle } }.Transform;
        foreach (var core in toy.Cores) BuildCore(core, model);
        var screws = toy.Screws.Select((screw, index) => BuildScrew(screw, index, data.model.hasWideHeads, model)).ToArray();
        if (screws.ElementAtOrDefault(data.model.lessonScrew) is { } first) first.Object.Name = LessonScrew;
        for (int i = 0; i < toy.Plates.Count; i++)
            BuildPiece(toy.Plates[i], [.. screws.Where((_, screw) => toy.Screws[screw].Plate == i)], model);
        foreach (var decoration in toy.Decorations)
            BuildDecoration(decoration, [.. decoration.Screws.Select(screw => screws[screw])], model);
        return level;
    }

    /// <summary>Builds a wooden core. It stops taps and falling pieces, but blocks no screw.</summary>
    static void BuildCore(ToyCore core, Transform level)
    {
        var place = new SceneObject("Core", level) { Layer = BoardLayer.Piece };
        place.Add(new MeshRenderer
        {
            Mesh = core.Mesh,
            Material = core.Tint == Tint.Wood ? ToyMaterials.Wood : ToyMaterials.Plastic,
            Tint = Tints.Of(core.Tint),
        });
        BuildPrints(core.Prints, place);
        foreach (var hull in core.Hulls) place.Add(new Collider { Points = hull });
    }

    static Screw BuildScrew(ToyScrew shape, int index, bool isWide, Transform level)
    {
        var place = new SceneObject($"Screw {index}", level)
        {
            Tag = Screw.Tag,
            Layer = BoardLayer.Screw,
            Transform = { LocalPosition = shape.Position, LocalRotation = shape.Rotation },
        };
        const float Width = 2 * ScrewShape.HeadRadius, Height = ScrewShape.HeadHeight, WideWidth = Width * WideArea;
        var wide = new SceneObject("Wide", place.Transform) { Layer = BoardLayer.WideScrew };
        return place.Add(new Screw
        {
            screwIndex = index,
            Body = ScrewBody.Build(place.Transform, shape.HasShadow, isWide),
            ScrewColor = shape.Color,
            RayStartPos = new SceneObject("Probe", place.Transform) { Transform = { LocalPosition = new(0, ProbeStart, 0) } }.Transform,
            screwCollider = place.Add(Collider.Box(new(Width, Height, Width), new(0, Height / 2, 0), isSolid: false)),
            wideScrewCollider = wide.Add(Collider.Box(new(WideWidth, WideHeight, WideWidth), new(0, WideHeight / 2, 0), isSolid: false)),
        });
    }

    static void BuildPiece(ToyPlate shape, List<Screw> screws, Transform level)
    {
        var place = new SceneObject("Piece", level)
        {
            Layer = BoardLayer.Piece,
            Transform = { LocalPosition = shape.Position, LocalRotation = shape.Rotation },
        };
        foreach (var hull in shape.Shape.Hulls) place.Add(new Collider { Points = hull });
        Vector3? front = shape.Shape.IsFlat ? Vector3.UnitZ : null;
        place.Add(new LevelObject
        {
            RelevantScrews = screws,
            doesRotate = shape.DoesRotate,
            MeshRenderer = place.Add(new MeshRenderer
            {
                Mesh = shape.Shape.Body,
                Material = ToyMaterials.Plastic,
                Tint = Tints.Of(shape.Tint),
                VisibleSide = shape.Shell == 0 ? front : null, // a plate that lies flat on the core can't be seen from behind
            }),
            Marks = BuildPrints(shape.Prints, place),
            Shadow = place.Add(new MeshRenderer
            {
                Mesh = shape.Shape.ContactShadow,
                Material = ToyMaterials.PlateShadow,
                VisibleSide = front,
            }),
        });
    }

    static List<MeshRenderer> BuildPrints(IEnumerable<PrintShape> prints, SceneObject place)
    {
        return [.. prints.Select(Show)];

        MeshRenderer Show(PrintShape print) =>
            place.Add(new MeshRenderer { Mesh = print.Mesh, Material = ToyMaterials.Wood, Tint = Tints.Of(print.Tint) });
    }

    /// <summary>Builds a decoration. Its origin is its centre, and its z axis points along its screws, around which it swings.</summary>
    static void BuildDecoration(ToyDecoration shape, List<Screw> screws, Transform level)
    {
        Vector3[] corners = [.. shape.Parts.SelectMany(part => part.Hulls).SelectMany(hull => hull)];
        var middle = Bounds.Of(corners).Center;
        var turn = screws[0].Transform.LocalRotation * Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.PI / 2);
        var back = Quaternion.Conjugate(turn);
        var place = new SceneObject("Decoration", level) { Transform = { LocalPosition = middle, LocalRotation = turn } };
        place.Add(new Collider { Points = [.. corners.Select(corner => Vector3.Transform(corner - middle, back))] });
        place.Add(new Body { Kind = BodyKind.Kinematic });
        place.Add(new DecorateObject { HingeScrews = screws, ColorVariants = [.. shape.Tints.Select(BuildLook)] });

        SceneObject BuildLook(Tint tint)
        {
            var look = new SceneObject("Look", place.Transform)
            {
                Transform = { LocalPosition = Vector3.Transform(-middle, back), LocalRotation = back },
            };
            foreach (var part in shape.Parts)
            {
                look.Add(new MeshRenderer
                {
                    Mesh = part.Mesh,
                    Material = ToyMaterials.Plastic,
                    Tint = Tints.Of(part.Tint == Tint.Wood ? tint : part.Tint),
                });
                BuildPrints(part.Prints, look);
            }
            return look;
        }
    }
}
