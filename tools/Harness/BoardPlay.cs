using Velkora.Game.Board;

namespace Velkora.Harness;

/// <summary>Sees and plays the running level as a player would, for tests and exhibits.</summary>
public static class BoardPlay
{
    static ScrewGameManager Board => ScrewGameManager.Instance!;

    public static bool Fits(Screw screw) => Board.GetMatchingColorBox(screw.ScrewColor) != null;

    /// <summary>Takes out screws that fit no box, blocked or not.</summary>
    public static void FillSpots(int count)
    {
        foreach (var screw in Board.activeScrews.Where(screw => !Fits(screw)).Take(count).ToArray()) screw.RemoveScrew();
    }

    /// <summary>Plays an easy level until its last screw is out.</summary>
    public static void Win(RunningGame game)
    {
        while (!Board.IsGameEnd)
        {
            game.Until(() => !Board.IsBoxRecycling);
            Board.activeScrews.Where(screw => screw.CanRemove()).OrderByDescending(Fits).FirstOrDefault()?.RemoveScrew();
            if (!Board.IsGameEnd) game.Step();
        }
    }

    /// <summary>Wins a level of any difficulty: takes the screws that fit a box, even if they are blocked.</summary>
    public static void WinByForce(RunningGame game)
    {
        PlayByForce(game, left: 0);
        game.Until(() => Board.IsGameEnd);
    }

    /// <summary>
    /// Takes screws that fit a box, even if they are blocked, until this many are left on the toy and all boxes are back.
    /// </summary>
    public static void PlayByForce(RunningGame game, int left)
    {
        for (; Board.activeScrews.Count > left; game.Until(() => !Board.IsBoxRecycling)) Board.activeScrews.Find(Fits)!.RemoveScrew();
    }

    /// <summary>Resets the open boxes to a colour that none of the remaining screws has.</summary>
    public static void GetStuck()
    {
        var color = Enum.GetValues<MyColor>().First(color => Board.activeScrews.TrueForAll(screw => screw.ScrewColor != color));
        foreach (var box in Board.boxes.Where(box => box.CurrentState == BoxState.ACTIVE)) box.InitBox(BoxState.ACTIVE, color);
    }

    /// <summary>Returns a point in the window where a tap takes out a screw that fits a box.</summary>
    public static Vector2? FindFittingScrew() => FindScrew(Fits);

    /// <summary>Returns a point in the window where a tap takes out a screw of any colour.</summary>
    public static Vector2? FindFreeScrew() => FindScrew(_ => true);

    /// <summary>Returns a point in the window where a tap hits a piece.</summary>
    public static Vector2? FindPiece() =>
        Board.activeLevelObjects.Select(piece => PointOn(piece, piece.Middle, BoardLayer.Piece)).FirstOrDefault(point => point != null);

    /// <summary>Returns a button with this text that a finger can reach.</summary>
    public static Button? FindButton(string textKey) =>
        Runtime.Current.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<LocalizedText>())
            .Where(text => text.key == textKey).Select(text => text.Object.GetAbove<Button>()).FirstOrDefault(IsInReach);

    /// <summary>Whether the button's centre is inside the window, and a tap there would press the button.</summary>
    public static bool IsInReach(Button? button)
    {
        if (button is not { IsInteractable: true }) return false;
        var (middle, screen) = (button.WindowCenter, button.Runtime.Screen);
        return middle.X >= 0 && middle.X < screen.Width && middle.Y >= 0 && middle.Y < screen.Height
            && button.Runtime.Pointers.At(middle) is [var top, ..] && top.Object.GetAbove<Button>() == button;
    }

    static Vector2? FindScrew(Func<Screw, bool> isWanted) => Board.activeScrews.Where(screw => isWanted(screw) && screw.CanRemove())
        .Select(screw => PointOn(screw, screw.Transform.Position, BoardLayer.Screw)).FirstOrDefault(point => point != null);

    static Vector2? PointOn(Component thing, Vector3 place, int layer)
    {
        var camera = CameraController.Instance!.mainCamera;
        var point = Vector2.Round(camera.ToScreen(place).AsVector2()); // a mouse points at whole pixels
        var (from, direction) = camera.Ray(point);
        bool isHit = thing.Runtime.Physics.Raycast(from, direction, out var hit, 20, BoardLayer.Mask(BoardLayer.Piece, layer));
        return isHit && hit.Collider.Object == thing.Object && !thing.Runtime.Pointers.BelongsToUi(point) ? point : null;
    }
}
