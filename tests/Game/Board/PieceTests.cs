using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

public sealed class PieceTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_piece_may_swing_on_its_last_screw_and_falls_without_any(bool swings)
    {
        using var game = new BoardGame("BBB/RRR K K", "RK", swings);
        var piece = game.Board.activeLevelObjects[1];
        var start = piece.Transform.Rotation;
        float Turned() => MathF.Abs((Quaternion.Inverse(start) * piece.Transform.Rotation).Z);

        game.Tap("R", pause: 1);
        Assert.Equal((false, 2), (Turned() > 0.01f, piece.GetActiveScrewCount()));
        game.Tap("R", pause: 1);
        Assert.Equal((swings, true), (Turned() > 0.1f, piece.IsActive));
        Assert.Contains(game.Screws[..3], screw => !screw.CanRemove());

        game.Tap("R", pause: 0);
        Assert.All(game.Screws[..3], screw => Assert.True(screw.CanRemove()));
        Assert.Equal((false, 3), (piece.IsActive, game.Board.activeLevelObjects.Count));
        game.Host.Run(5.2f);
        Assert.True(piece.IsDestroyed);
    }

    [Fact]
    public void The_shadow_of_a_piece_fades_when_what_it_lies_on_has_dropped()
    {
        using var game = new BoardGame("B/RR Y/PP K", "RK");
        var pieces = game.Board.activeLevelObjects.ToArray();
        pieces[0].RemoveAllScrew(game.Board.freeSpotStorage);
        game.Host.Run(0.3f);
        Assert.Equal([0, 0, 1, 1, 1], pieces.Select(piece => piece.Shadow!.Tint.A));
    }

    [Fact]
    public void What_is_left_of_the_model_moves_towards_the_middle_together_with_what_swings_on_it()
    {
        using var game = new BoardGame("R R R R Y YY K", "RR", swings: true);
        game.Tap("Y");
        var (swinging, screw) = (game.Board.activeLevelObjects[4], game.Screws[6]);
        game.Tap("YRRRR", pause: 0);
        while (!game.Board.IsRecentering) game.Host.Step();
        swinging.Transform.Rotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitX, 1); // as if a collision had tilted it
        game.Host.Run(1);
        Assert.Equal(2, game.Board.activeLevelObjects.Count);
        Assert.True(game.Board.transRoot!.Position.X < -0.1f);
        Assert.InRange(Vector3.Distance(swinging.Transform.Position, screw.Transform.Position), 0.05f, 0.2f);
        Assert.InRange(Vector3.Dot(swinging.Transform.Front, screw.Transform.Up), 0.999f, 1.001f);
    }

    [Fact]
    public void The_hammer_strikes_even_while_the_model_is_gliding()
    {
        using var game = new BoardGame("R R B B G K Y", "RB", isWhole: true);
        game.Tap("RRBB", pause: 0);
        while (!game.Board.IsRecentering) game.Host.Step();
        game.Use(ItemID.HammerBooster);
        game.Host.Tap(BoardPlay.FindPiece()!.Value);
        Assert.True(game.Board.IsRecentering);
        game.Host.Run(3);
        Assert.Equal(("+", 2, false), (game.Uses, game.Board.activeScrews.Count, UserInteractions.Instance!.lockRotation));
    }

    [Fact]
    public void With_the_hammer_in_hand_a_model_that_shows_no_piece_can_be_turned_until_it_does()
    {
        using var game = RunningGame.Start(level: 52);
        var board = ScrewGameManager.Instance!;
        board.levelRigidBody!.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.PI / 2)); // seen from below
        game.Run(0.1f);
        game.Tap(UIManager.Instance!.ButtonOf(ItemID.HammerBooster).Button);
        Assert.Null(BoardPlay.FindPiece());
        game.Drag(new(270, 500), new(270, 700));
        game.Run(1);
        game.Host.Tap(BoardPlay.FindPiece()!.Value);
        Assert.False(board.IsUsingHammer);
    }

    [Fact]
    public void A_double_click_on_the_hammer_strikes_no_piece_behind_its_button()
    {
        using var game = RunningGame.Start(level: 110);
        CameraController.Instance!.SetZoom(1);
        game.Run(1);
        var place = UIManager.Instance!.ButtonOf(ItemID.HammerBooster).Button.WindowCenter;
        foreach (var (pause, isWaiting) in ((float, bool)[])[(0.15f, true), (0.5f, true), (0, false)])
        {
            game.Host.Tap(place);
            Assert.Equal(isWaiting, ScrewGameManager.Instance!.IsUsingHammer);
            game.Run(pause);
        }
    }

    [Theory, InlineData(0.4f, true), InlineData(1, false)]
    public void The_hammer_holds_the_model_still_only_while_a_piece_is_within_the_window(float zoom, bool isStill)
    {
        using var game = new BoardGame("R K K K K K K K B", "RK", isWhole: true);
        foreach (var piece in game.Board.activeLevelObjects.ToArray()[1..^1]) piece.RemoveAllScrew(game.Board.freeSpotStorage);
        CameraController.Instance!.SetZoom(zoom);
        game.Host.Run(6);
        game.Use(ItemID.HammerBooster);
        game.Host.Tap(new Vector2(270, 700));
        Assert.Equal((true, isStill), (game.Board.IsUsingHammer, UserInteractions.Instance!.lockRotation));
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void A_piece_that_begins_to_swing_on_a_spinning_model_hangs_exactly_on_its_screw(int frames)
    {
        using var game = new BoardGame("RR K K K", "RK", swings: true, isWhole: true);
        var (piece, last) = (game.Board.activeLevelObjects[0], game.Screws[1]);
        var seat = piece.Transform.ToLocal(last.Transform.Position);
        var (hand, resting) = (UserInteractions.Instance!, piece.Transform.Position);
        hand.hoveringRotationVelocity = new(0, 500, 0);
        game.Host.Run(4 + frames * HeadlessHost.Frame);
        Assert.NotEqual(resting, piece.Transform.Position);
        game.Tap(game.Screws[0]);
        hand.lockRotation = true;
        game.Host.Run(3);
        Assert.InRange(Vector3.Distance(seat, piece.Transform.ToLocal(last.Transform.Position)), 0, 0.01f);
        Assert.True(last.CanRemove());
    }

    [Fact]
    public void A_piece_blocks_every_screw_except_the_last_one_that_holds_it()
    {
        using var game = new BoardGame("RR K", "RK");
        var (piece, last) = (game.Board.activeLevelObjects[0], game.Screws[1]);
        piece.Transform.Position += 0.08f * piece.Transform.Front;
        Assert.False(last.CanRemove());
        game.Screws[0].RemoveScrew();
        Assert.True(last.CanRemove());
    }

    [Fact]
    public void The_model_glides_no_farther_than_the_room_around_it_and_not_at_all_after_its_last_piece()
    {
        using var game = new BoardGame("R R R K", "RK");
        game.Tap("RRR", pause: 0.8f);
        Assert.InRange(game.Board.transRoot!.LocalPosition.Length(), 0.05f, 0.13f); // the wall is 2.5 wide
        game.Tap("K");
        Assert.DoesNotContain(game.Host.Messages(), text => text.Contains("recentering"));
    }

    [Fact]
    public void A_decoration_turns_with_the_model_hangs_on_its_last_screw_and_falls()
    {
        DecorateObject flag = null!;
        using var game = new BoardGame("R R K", "RK", decorate: level =>
        {
            var place = new SceneObject("Flag", level.Transform) { Transform = { LocalPosition = new(-0.2f, 0, 0.3f) } };
            place.Add(Collider.Box(new(0.5f, 0.1f, 0.05f)));
            place.Add(new Body());
            flag = place.Add(new DecorateObject
            {
                HingeScrews = [.. level.AllBelow<Screw>().Take(2)],
                ColorVariants = [new("Red", place.Transform), new("Blue", place.Transform)],
            });
        });
        Assert.Single(flag.ColorVariants, variant => variant.Active);
        game.Board.levelRigidBody.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitY, 1));
        game.Host.Run(0.5f);
        Assert.Equal(MathF.Sin(1), flag.Transform.Front.X, 0.05f);

        game.Tap(game.Screws[1]);
        game.Host.Run(1);
        Assert.InRange(MathF.Abs(flag.Transform.Right.Y), 0.3f, 1);
        Assert.True(flag.Transform.Position.Y > -1);
        game.Tap(game.Screws[0]);
        game.Host.Run(0.1f);
        flag.PausePhysics(); // which doesn't hold up what is falling
        game.Host.Run(6);
        Assert.True(flag.IsDestroyed);
    }
}
