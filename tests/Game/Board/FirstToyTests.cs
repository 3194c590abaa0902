using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

public sealed class FirstToyTests : IDisposable
{
    readonly HeadlessHost host = new();

    public FirstToyTests()
    {
        host.Runtime.Scenes.Register("Toy", FirstToy.Build);
        host.Runtime.Scenes.Load("Toy");
        host.Run(4);
    }

    Transform Toy => host.Runtime.Scenes.Find<FirstToy>()!.Transform;

    public void Dispose() => host.Dispose();

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void A_drag_across_the_window_turns_it_by_half_a_turn(int framesPerSecond)
    {
        var before = Toy.Rotation;
        Point(PointerPhase.Down, new(0, 900));
        for (int i = 1; i <= framesPerSecond / 2; i++)
        {
            Point(PointerPhase.Move, new(540f * i / (framesPerSecond / 2), 900));
            host.Step(1f / framesPerSecond);
        }
        host.Run(1);
        float turned = 2 * MathF.Acos(Math.Abs(Quaternion.Dot(before, Toy.Rotation)));
        Assert.Equal(MathF.PI, turned, 0.01f);
    }

    [Fact]
    public void Tapped_screws_leave_and_let_their_plates_fall()
    {
        var camera = host.Runtime.Stage.Camera!;
        int plates = Count("Plate"), screws = Count("Screw");
        foreach (var screw in All("Screw").Where(screw => Vector3.Dot(screw.Transform.Up, Vector3.UnitZ) > 0.8f).ToArray())
        {
            var at = camera.ToScreen(screw.Transform.Position);
            Point(PointerPhase.Down, new(at.X, at.Y));
            Point(PointerPhase.Up, new(at.X, at.Y));
        }
        host.Run(3);
        Assert.InRange(screws - Count("Screw"), 5, 25);
        Assert.InRange(plates - Count("Plate"), 2, 15);
        Assert.DoesNotContain(host.Lines, line => line.Level >= LogLevel.Error);
    }

    void Point(PointerPhase phase, Vector2 at) => host.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, at));

    int Count(string name) => All(name).Count();

    IEnumerable<SceneObject> All(string name) =>
        host.Runtime.Scenes.Active.Roots.SelectMany(root => root.AllBelow<MeshRenderer>()).Select(shown => shown.Object).Where(shown => shown.Name == name).Distinct();
}
