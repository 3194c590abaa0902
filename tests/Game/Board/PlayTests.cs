using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

/// <summary>Tests mouse and touch input on a wall with a red screw under a green piece, and a blue screw beside it.</summary>
public sealed class PlayTests : IDisposable
{
    readonly BoardGame game = new("R/G B", "RG", isWhole: true);

    Screw Blue => game.Screws[2];
    LevelObject BluePiece => game.Board.activeLevelObjects[2];
    Quaternion Turn => game.Board.levelRigidBody.Transform.Rotation;
    static CameraController Eye => CameraController.Instance!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 0, 0, true)]
    [InlineData(0, 10, 0.3f, true)] // a hand is never quite still
    [InlineData(0, 14, 0.1f, false)] // turns the model
    [InlineData(0, 0, 0.5f, false)] // looks through the piece
    [InlineData(20, 0, 0, true)] // near it is enough
    [InlineData(60, 0, 0, false)]
    public void A_short_press_takes_a_screw_out(float beside, float drift, float seconds, bool comesOut)
    {
        var at = On(Blue) + new Vector2(beside, 0);
        Point(PointerPhase.Down, at);
        game.Host.Run(seconds);
        Point(PointerPhase.Move, at + new Vector2(drift, 0));
        Point(PointerPhase.Move, at);
        Point(PointerPhase.Up, at);
        game.Host.Step();
        Assert.Equal(comesOut ? "R0 G0 x x|B....|" : "R0 G0 x x|.....|", game.State);
    }

    /// <summary>A mouse may report a thousand movements in a second.</summary>
    [Fact]
    public void A_trembling_tap_counts_and_does_not_turn_the_model()
    {
        var (before, at) = (Turn, On(Blue));
        Point(PointerPhase.Down, at);
        for (int report = 0; report < 200; report++)
        {
            Point(PointerPhase.Move, at + new Vector2(report % 3, report % 4));
            if (report % 17 == 0) game.Host.Step();
        }
        Assert.Equal(before, Turn);
        Point(PointerPhase.Up, at);
        game.Host.Step();
        Assert.Equal("R0 G0 x x|B....|", game.State);
    }

    [Fact]
    public void Taps_that_come_in_one_frame_all_count()
    {
        Vector2 green = On(game.Screws[1]), blue = On(Blue);
        foreach (var at in (Vector2[])[green, green + new Vector2(0, 8), blue])
        {
            Point(PointerPhase.Down, at);
            Point(PointerPhase.Up, at);
        }
        game.Host.Step();
        Assert.Equal("R1 G1 x x|B....|", game.State); // without the green screw, its piece uncovers the red one
    }

    [Fact]
    public void The_model_glides_to_the_middle_only_when_the_hand_rests_and_a_tap_counts_when_it_has_arrived()
    {
        game.Host.Tap(On(Blue));
        game.Host.Run(0.9f);
        game.Host.Tap(On(game.Screws[1]));
        Assert.Equal(("R0 G1 x x|B....|", Vector3.Zero), (game.State, game.Board.transRoot!.LocalPosition));

        game.Host.Run(0.9f);
        Point(PointerPhase.Move, On(game.Screws[0])); // the player aims
        game.Host.Run(1.2f);
        game.Host.Tap(On(game.Screws[0]));
        Assert.Equal("R0 G1 x x|B....|", game.State);
        game.Host.Run(0.5f);
        Assert.Equal("R1 G1 x x|B....|", game.State);
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void A_drag_across_the_window_turns_the_model_by_half_a_turn(int framesPerSecond)
    {
        var before = Turn;
        Point(PointerPhase.Down, new(0, 900));
        int frames = framesPerSecond / 2;
        for (int i = 1; i <= frames; i++)
        {
            Point(PointerPhase.Move, new(540f * i / frames, 900));
            game.Host.Step(1f / framesPerSecond);
        }
        Assert.Equal(180, DegreesSince(before), 20f); // it is close behind the hand
        game.Host.Run(1);
        Assert.Equal(180, DegreesSince(before), 6f);
    }

    [Theory, InlineData(60, 0), InlineData(0, 60)]
    public void The_side_of_the_model_that_the_player_sees_follows_the_hand(float right, float down)
    {
        var (before, way) = (On(Blue), new Vector2(right, down));
        Point(PointerPhase.Down, new(100, 800));
        Point(PointerPhase.Move, new Vector2(100, 800) + way);
        game.Host.Run(0.2f);
        Assert.True(Vector2.Dot(On(Blue) - before, way) > 0);
    }

    [Theory]
    [InlineData(InputState.Mouse, 20, 0.02f, 40, 90)] // a hand rests for an instant before it lets go
    [InlineData(0, 20, 0.02f, 40, 90)]
    [InlineData(InputState.Mouse, 20, 0.4f, 0, 1)]
    [InlineData(0, 20, 0.4f, 0, 1)]
    [InlineData(0, 0.8f, 0, 0, 1)] // a tap
    public void The_model_keeps_turning_when_it_is_released_in_motion(int pointer, float pace, float rest, float least, float most)
    {
        Touch(pointer, PointerPhase.Down, new(100, 900));
        for (int i = 1; i <= 10; i++)
        {
            Touch(pointer, PointerPhase.Move, new(100 + pace * i, 900));
            game.Host.Step();
        }
        game.Host.Run(rest);
        var held = Turn;
        Touch(pointer, PointerPhase.Move, new(102 + pace * 10, 900)); // it slips as it lets go
        Touch(pointer, PointerPhase.Up, new(102 + pace * 10, 900));
        game.Host.Run(3);
        Assert.InRange(DegreesSince(held), least, most);
    }

    /// <summary>On a busy computer, a quick drag is over before the next frame.</summary>
    [Theory, InlineData(200, 120, 180), InlineData(8, 0, 1)]
    public void A_drag_within_a_single_slow_frame_turns_the_model_too(float way, float least, float most)
    {
        var before = Turn;
        Point(PointerPhase.Down, new(100, 900));
        Point(PointerPhase.Move, new(100 + way, 900));
        Point(PointerPhase.Up, new(100 + way, 900));
        game.Host.Step(0.2f);
        game.Host.Run(2);
        Assert.InRange(DegreesSince(before), least, most);
    }

    [Fact]
    public void While_nobody_plays_the_model_turns_slowly()
    {
        var rest = Turn;
        game.Host.Run(1.5f);
        Assert.Equal(0, DegreesSince(rest), 1f);
        game.Host.Run(5);
        rest = Turn;
        game.Host.Run(2);
        Assert.Equal(3, DegreesSince(rest), 0.5f);

        Point(PointerPhase.Move, On(Blue)); // the player aims
        game.Host.Step();
        rest = Turn;
        game.Host.Run(4);
        Assert.Equal(0, DegreesSince(rest), 0.1f);

        game.Host.Tap(On(Blue));
        Assert.Equal("R0 G0 x x|B....|", game.State);
        rest = Turn;
        game.Host.Run(4);
        Assert.Equal(0, DegreesSince(rest), 1f);
    }

    [Fact]
    public void Wheel_and_two_fingers_bring_the_model_closer()
    {
        Assert.Equal(0.57f, Eye.GetZoom());
        game.Host.Runtime.Input.FeedWheel(2);
        game.Host.Run(1);
        Assert.Equal((0.77f, 23.05f), (Eye.GetZoom(), Eye.mainCamera.FieldOfView), Nearly);

        Touch(0, PointerPhase.Down, new(200, 600));
        Touch(1, PointerPhase.Down, new(300, 600));
        game.Host.Step();
        Touch(1, PointerPhase.Move, new(350, 600));
        game.Host.Step();
        Assert.Equal(0.87f, Eye.GetZoom(), 0.001f);

        // The finger that stays down neither turns the model nor taps.
        var before = Turn;
        Touch(1, PointerPhase.Up, new(350, 600));
        Touch(0, PointerPhase.Move, new(400, 600));
        game.Host.Run(0.2f);
        Touch(0, PointerPhase.Up, On(Blue));
        game.Host.Step();
        Assert.Equal((0, "R0 G0 x x|.....|"), ((int)DegreesSince(before), game.State));
    }

    [Fact]
    public void A_banner_below_the_model_moves_it_up_at_once_and_makes_it_smaller()
    {
        float fromMiddle = On(Blue).Y - 0.566f * 960;
        Eye.RepositionCamera(isShowingBanner: true);
        game.Host.Step();
        Assert.Equal(0.514f * 960 + fromMiddle / 1.26f, On(Blue).Y, 2f);
    }

    [Fact]
    public void A_press_whose_release_got_lost_does_not_count_as_a_second_finger()
    {
        Point(PointerPhase.Down, On(Blue) + new Vector2(0, 100));
        game.Host.Run(1);
        Point(PointerPhase.Move, On(Blue));
        game.Host.Tap(On(Blue));
        Assert.Equal((false, "R0 G0 x x|B....|"), (UserInteractions.Instance!.isZooming, game.State));
    }

    [Fact]
    public void A_press_whose_release_got_lost_removes_no_screw_later()
    {
        Point(PointerPhase.Down, On(Blue));
        game.Host.Step();
        game.Host.Tap(new Vector2(270, 800));
        Assert.Equal("R0 G0 x x|.....|", game.State);
    }

    [Fact]
    public void A_held_piece_can_be_seen_through_until_it_is_let_go()
    {
        var solid = BluePiece.MeshRenderer.Material;
        Point(PointerPhase.Down, On(Blue) + new Vector2(0, 25));
        game.Host.Run(0.5f);
        Assert.Equal((MaterialManager.transparentMaterial, true), (BluePiece.MeshRenderer.Material, Blue.Body.IsHighlighted));
        Assert.False(BluePiece.Shadow!.Enabled); // it would darken what lies behind
        Point(PointerPhase.Up, On(Blue));
        game.Host.Step();
        Assert.Equal((solid, false), (BluePiece.MeshRenderer.Material, Blue.Body.IsHighlighted));
        Assert.True(BluePiece.Shadow.Enabled);
    }

    [Fact]
    public void The_hammer_strikes_the_piece_that_is_pressed_and_until_it_has_gone_nothing_else_can_be_taken()
    {
        var piece = BluePiece;
        game.Use(ItemID.HammerBooster);
        game.Host.Tap(new Vector2(270, 800));
        Assert.Equal((true, true, false),
            (game.Board.IsUsingHammer, UserInteractions.Instance!.lockRotation, UIManager.Instance!.bottomPanel.Active));

        game.Host.Tap(On(Blue));
        game.Host.Run(0.9f);
        game.Host.Tap(On(game.Screws[1]));
        Assert.Equal("R0 G0 x x|.....|", game.State);
        game.Host.Run(0.15f);
        Assert.Equal(("R0 G0 x x|.....|B", true), (game.State, piece.IsDestroyed));

        game.Host.Run(0.7f);
        game.Host.Tap(On(game.Screws[1]));
        Assert.Equal(("R0 G1 x x|.....|B", true), (game.State, UIManager.Instance.bottomPanel.Active));
    }

    static bool Nearly((float, float) one, (float, float) other) =>
        MathF.Abs(one.Item1 - other.Item1) + MathF.Abs(one.Item2 - other.Item2) < 0.02f;

    float DegreesSince(Quaternion before) => float.RadiansToDegrees(2 * MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(before, Turn)))));

    static Vector2 On(Screw screw)
    {
        var at = Eye.mainCamera.ToScreen(screw.Transform.Position);
        return new(at.X, at.Y);
    }

    void Point(PointerPhase phase, Vector2 at) => Touch(InputState.Mouse, phase, at);
    void Touch(int pointer, PointerPhase phase, Vector2 at) => game.Host.Runtime.Input.Feed(new PointerEvent(pointer, phase, at));
}
