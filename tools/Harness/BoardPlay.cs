using Velkora.Game.Board;

namespace Velkora.Harness;

/// <summary>What a player sees of the running level and does to it, for tests and exhibits.</summary>
public static class BoardPlay
{
    static ScrewGameManager Board => ScrewGameManager.Instance!;

    public static bool Fits(Screw screw) => Board.GetMatchingColorBox(screw.ScrewColor) != null;

    /// <summary>Takes out screws that fit no box, blocked or not.</summary>
    public static void FillSpots(int count)
    {
        foreach (var screw in Board.activeScrews.Where(screw => !Fits(screw)).Take(count).ToArray()) screw.RemoveScrew();
    }

    /// <summary>Plays an easy level, up to the moment in which its last screw is out.</summary>
    public static void Win(RunningGame game)
    {
        while (!Board.IsGameEnd)
        {
            game.Until(() => !Board.IsBoxRecycling);
            Board.activeScrews.Where(screw => screw.CanRemove()).OrderByDescending(Fits).FirstOrDefault()?.RemoveScrew();
            if (!Board.IsGameEnd) game.Step();
        }
    }

    /// <summary>The same for a level of any hardness: it takes the screws that fit, blocked or not.</summary>
    public static void WinByForce(RunningGame game)
    {
        PlayByForce(game, left: 0);
        game.Until(() => Board.IsGameEnd);
    }

    /// <summary>Until so many screws are left on the toy, and all boxes are back.</summary>
    public static void PlayByForce(RunningGame game, int left)
    {
        for (; Board.activeScrews.Count > left; game.Until(() => !Board.IsBoxRecycling)) Board.activeScrews.Find(Fits)!.RemoveScrew();
    }

    /// <summary>Opens the boxes anew in a colour that no free screw has.</summary>
    public static void GetStuck()
    {
        var color = Enum.GetValues<MyColor>().First(color => Board.activeScrews.TrueForAll(screw => screw.ScrewColor != color));
        foreach (var box in Board.boxes.Where(box => box.CurrentState == BoxState.ACTIVE)) box.InitBox(BoxState.ACTIVE, color);
    }

    /// <summary>A point of the window at which a tap takes out a screw that fits a box.</summary>
    public static Vector2? FindFittingScrew() => FindScrew(Fits);

    /// <summary>The same for a screw of any colour.</summary>
    public static Vector2? FindFreeScrew() => FindScrew(_ => true);

    /// <summary>A point of the window at which a finger meets a piece.</summary>
    public static Vector2? FindPiece() =>
        Board.activeLevelObjects.Select(piece => PointOn(piece, piece.Middle, BoardLayer.Piece)).FirstOrDefault(point => point != null);

    /// <summary>A button with this text that a finger can reach.</summary>
    public static Button? FindButton(string textKey) =>
        Runtime.Current.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<LocalizedText>())
            .Where(text => text.key == textKey).Select(text => text.Object.GetAbove<Button>()).FirstOrDefault(IsInReach);

    /// <summary>Its middle lies within the window, and a finger there would press it.</summary>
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
