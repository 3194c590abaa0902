using Velkora.Game.Board;
using Velkora.Game.Board.Shapes;

namespace Velkora.Game.Tests.Board.Shapes;

public sealed class RecipeTests
{
    static Recipe Tower(int shells) => new()
    {
        Colors = [MyColor.RED, MyColor.BLUE, MyColor.YELLOW, MyColor.PINK],
        Parts =
        [
            new Prism { Corners = Polygon.Rectangle(1.3f, 0.84f), Depth = 1.06f, Skin = new() { Tints = [Tint.Rose, Tint.Sky], Shells = shells }, Faces = { [0] = null } },
            new Lathe
            {
                Outline = [new(0.4f, 0), new(0.3f, 0.6f), new(0, 0.9f)], At = new(0, 0.42f, 0), Skin = new() { Shells = shells }, Faces = { [Part.Base] = null },
                Details = [new() { Corners = Polygon.Round(0.12f, 16, new(0, 0.3f)), Tint = Tint.White, Screws = 1, Color = MyColor.PINK }],
            },
        ],
    };

    [Fact]
    public void Screws_stand_on_their_plates_and_stand_out_from_them()
    {
        var toy = Tower(shells: 2).Build();
        for (int plate = 0; plate < toy.Plates.Count; plate++) Assert.Contains(toy.Screws, screw => screw.Plate == plate);
        foreach (var screw in toy.Screws)
        {
            var plate = toy.Plates[screw.Plate];
            var back = Quaternion.Inverse(plate.Rotation);
            var (place, up) = (Vector3.Transform(screw.Position - plate.Position, back), Vector3.Transform(screw.Up, back));
            var box = plate.Shape.Body.Bounds;
            Assert.True(place.X > box.Min.X && place.X < box.Max.X && place.Y > box.Min.Y && place.Y < box.Max.Y && up.Z > 0.5f, $"{screw} is beside {plate}");
            Assert.True(plate.Shell > 0 && screw.Color == MyColor.PINK || Tints.Contrast(plate.Tint, screw.Color) > 0.5f, $"{screw.Color} drowns in {plate.Tint}");
        }
        var counts = toy.Screws.GroupBy(screw => screw.Color).Select(group => group.Count()).ToArray();
        Assert.True(counts.Length == 4 && counts.Max() < 3 * counts.Min(), $"uneven colours: {string.Join(" ", counts)}");
    }

    [Fact]
    public void Outer_shells_leave_room_for_the_heads_below()
    {
        var wall = new Prism { Corners = Polygon.Rectangle(1.2f, 1), Skin = new() { Shells = 4, Gaps = 0.3f } };
        var toy = new Recipe { Parts = [wall] }.Build();
        foreach (var screw in toy.Screws)
            foreach (var plate in toy.Plates)
            {
                if (plate.Shell <= toy.Plates[screw.Plate].Shell) continue;
                var top = Vector3.Transform(screw.Position + screw.Up * 0.037f - plate.Position, Quaternion.Inverse(plate.Rotation));
                var box = plate.Shape.Body.Bounds;
                Assert.False(Vector3.Clamp(top, box.Min, box.Max) == top, "a head sticks in a plate");
            }
    }

    [Fact]
    public void The_same_recipe_gives_the_same_toy()
    {
        var (one, other) = (Tower(shells: 2).Build(), Tower(shells: 2).Build());
        Assert.Equal(one.Screws, other.Screws);
    }
}
