using SkiaSharp;
using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

/// <summary>Tests what players must see clearly, by looking at the pixels.</summary>
public sealed class VisibilityTests
{
    [DrawingTheory, InlineData("RP"), InlineData("NB")]
    public void A_dark_screw_in_its_box_stands_out_from_an_empty_hole(string colors)
    {
        using var game = new BoardGame($"{colors[0]} {colors[1]} Y", colors, isWhole: true);
        game.Tap(colors, pause: 2);
        using var picture = game.Host.Picture();
        foreach (var box in game.Board.boxes.Take(2))
            Assert.InRange(Brightness(box.Look.Holes[0]) / Brightness(box.Look.Holes[1]), 2.2, 100);

        double Brightness(RectTransform hole)
        {
            var middle = game.Host.Runtime.Stage.Camera!.ToScreen(hole.WorldCenter);
            var pixels =
                from x in Enumerable.Range(-9, 19)
                from y in Enumerable.Range(-9, 19)
                select picture.GetPixel((int)middle.X + x, (int)middle.Y + y);
            return pixels.Average(pixel => Math.Max(pixel.Red, Math.Max(pixel.Green, pixel.Blue)));
        }
    }

    [DrawingFact]
    public void A_screw_on_the_model_shows_in_the_colour_of_its_box()
    {
        using var game = new BoardGame("R B", "RB", isWhole: true);
        foreach (var (screw, box) in game.Screws.Zip(game.Board.boxes))
        {
            var head = game.Host.Runtime.Stage.Camera!.ToScreen(screw.Transform.Position).AsVector2();
            var belowHoles = box.Look.Face.WindowCenter + new Vector2(0, 28);
            Assert.InRange(MathF.IEEERemainder(HueAt(belowHoles) - HueAt(head), 360), -15, 15);
        }

        float HueAt(Vector2 point)
        {
            ColorAt(game.Host, point).ToHsv(out float hue, out _, out _);
            return hue;
        }
    }

    [DrawingFact]
    public void Nothing_shows_through_a_locked_box()
    {
        using var game = new BoardGame("R G", "RG", isWhole: true);
        var corner = game.Board.boxes[2].Look.Face.WindowCenter - new Vector2(42, 0);
        var before = ColorAt(game.Host, corner);
        game.Host.Runtime.Stage.Background = [(0, Color.Black), (1, Color.Black)];
        Assert.Equal(before, ColorAt(game.Host, corner));
    }

    [DrawingFact]
    public void Holes_and_paint_of_a_piece_that_fades_behind_the_model_stay_hidden()
    {
        using var game = new BoardGame("G R", "GR");
        var piece = game.Board.activeLevelObjects[0];
        game.Tap("G", pause: 0.3f);
        piece.Get<Body>()!.Kind = BodyKind.Kinematic;
        (piece.Transform.Position, piece.Transform.Rotation) = (new(0, 0, -0.5f), Quaternion.Identity);
        var hole = piece.Marks[^1];
        var body = piece.MeshRenderer;
        piece.Marks.Add(piece.Object.Add(new MeshRenderer { Mesh = body.Mesh, Material = body.Material, Tint = Color.Black }));
        var before = Colors();
        game.Host.Run(3.3f);
        Assert.InRange(hole.Tint.A, 0.5f, 0.9f);
        Assert.Equal(before, Colors());

        SKColor[] Colors() => [.. piece.Marks.Select(mark => ColorAt(game.Host, OnScreen(mark.Transform.Position)))];
        Vector2 OnScreen(Vector3 place) => game.Host.Runtime.Stage.Camera!.ToScreen(place).AsVector2();
    }

    [DrawingFact]
    public void Toys_are_lit_from_above()
    {
        using var game = new BoardGame("G R", "GR");
        var piece = game.Board.activeLevelObjects[0].Transform;
        piece.Position = new(0, 0, 1);
        Assert.True(Light(lean: -0.8f) > Light(lean: 0.8f), "It is lighter when it leans back");

        byte Light(float lean)
        {
            piece.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, lean);
            return ColorAt(game.Host, game.Host.Runtime.Stage.Camera!.ToScreen(piece.Position).AsVector2()).Red;
        }
    }

    [DrawingFact]
    public void The_sky_stays_from_one_level_to_the_next_and_is_not_painted_again()
    {
        using var game = RunningGame.Start(level: 2);
        var (stage, edge) = (game.Runtime.Stage, new Vector2(2, 120));
        var (before, glows) = (ColorAt(game.Host, edge), stage.Glows);
        ScrewGameManager.Instance!.RestartLevel();
        game.Step();
        var covered = ColorAt(game.Host, edge);
        Assert.True(SceneLoader.Instance!.IsLoading);
        Assert.InRange(Math.Abs(covered.Red - before.Red) + Math.Abs(covered.Green - before.Green), 0, 8);
        Assert.Same(glows, stage.Glows);
    }

    static SKColor ColorAt(HeadlessHost host, Vector2 point)
    {
        using var picture = host.Picture();
        return picture.GetPixel((int)point.X, (int)point.Y);
    }
}
