using Velkora.Game.Board;

namespace Velkora.Content.Gallery;

static class BoardExhibits
{
    [Exhibit("play")]
    public static void Play(Stand stand)
    {
        var game = StartKnowing(stand, level: 14);
        (BoosterStatus.Instance[ItemID.DrillBooster], BoosterStatus.Instance[ItemID.MagnetBooster]) = (3, 0);
        UIManager.Instance!.RefreshBoosterButton();
        TakeOut(fitting: 2, others: 2);
        game.Run(2);
        TakeOut(fitting: 1);
        stand.Delay = 0.55f;
    }

    [Exhibit("play-warning")]
    public static void Warning(Stand stand)
    {
        stand.Start(level: 11);
        TakeOut(others: 1);
    }

    [Exhibit("play-hint")]
    public static void Hint(Stand stand)
    {
        stand.Start(level: 11);
        UIManager.Instance!.ButtonOf(ItemID.DrillBooster).HighLight();
        stand.Delay = 2.4f;
    }

    [Exhibit("lesson")]
    public static void Lesson(Stand stand) => stand.Start(lessons: true);

    [Exhibit("lesson-turn")]
    public static void LessonTurn(Stand stand) => stand.Start(lessons: true).Host.Tap(TutorialManager.Instance!.HandPosition!.Value);

    [Exhibit("lesson-booster")]
    public static void LessonBooster(Stand stand) => stand.Start(level: 6, lessons: true).Tap("unlock_popup_button_try");

    [Exhibit("drill")]
    public static void Drill(Stand stand) => Use(stand, ItemID.DrillBooster, seconds: 1.1f);

    [Exhibit("broom")]
    public static void Broom(Stand stand) => Use(stand, ItemID.BroomBooster, seconds: 0.8f);

    [Exhibit("magnet-choice")]
    public static void MagnetChoice(Stand stand) => Use(stand, ItemID.MagnetBooster, seconds: 1);

    [Exhibit("magnet")]
    public static void Magnet(Stand stand)
    {
        Use(stand, ItemID.MagnetBooster, seconds: 0.65f);
        Board.boxes[0].SelectBox();
    }

    [Exhibit("hammer")]
    public static void Hammer(Stand stand)
    {
        Use(stand, ItemID.HammerBooster, seconds: 1.12f);
        var eye = stand.Game.Runtime.Stage.Camera!.Transform.Position;
        Board.UseHammer(Board.activeLevelObjects.MinBy(piece => Vector3.Distance(piece.Middle, eye))!);
    }

    [Exhibit("colours")]
    public static void Colors(Stand stand)
    {
        const float ScrewRadius = 27;
        var page = stand.AddPage();
        var boxes = Grid(Place.Fill(0, 60, 0, 0), 2, new(500, 230));
        var screws = Grid(Place.Fill(0, 1440, 0, 0), 5, new(130));
        foreach (var color in Enum.GetValues<MyColor>())
        {
            var pair = boxes.AddColumn(10);
            var row = pair.AddRow(16);
            pair.AddLabel($"{color}".ToUpperInvariant(), Lettering.Tiny);
            var face = row.AddShape(new BoxFace(color), Place.Middle(BoxLook.Width, BoxLook.Height)).Rect;
            for (int i = 0; i < (int)color % 4; i++)
            {
                var corner = BoxLook.HoleAt(i) - new Vector2(ScrewRadius);
                face.AddShape(new ScrewHead(ScrewColors.Of(color)), Place.At(corner.X, corner.Y, 2 * ScrewRadius, 2 * ScrewRadius));
            }
            row.AddShape(new BoxLid(color), Place.Middle(BoxLook.Width, BoxLook.Height));
            screws.AddShape(new ScrewHead(ScrewColors.Of(color)));
        }

        RectTransform Grid(Place place, int columns, Vector2 cell) => (RectTransform)page
            .Add(place, new Grid { Columns = columns, Cell = cell, Spacing = new(40, 30), Alignment = Spot.Top }).Transform;
    }

    static ScrewGameManager Board => ScrewGameManager.Instance!;

    /// <summary>Starts a level for a player who no longer gets warnings or hints.</summary>
    static RunningGame StartKnowing(Stand stand, int level)
    {
        var game = stand.Start(level);
        (PlayerStatus.Instance.EarlyWarningShowed, PlayerStatus.Instance.WarningShowed) = (1, 3);
        return game;
    }

    static void Use(Stand stand, ItemID booster, float seconds)
    {
        var game = StartKnowing(stand, level: 16);
        TakeOut(fitting: 1, others: 3);
        game.Run(2);
        game.Tap(UIManager.Instance!.ButtonOf(booster).Button);
        stand.Delay = seconds;
    }

    static void TakeOut(int fitting = 0, int others = 0)
    {
        var free = Board.activeScrews.Where(screw => screw.CanRemove())
            .ToLookup(screw => Board.GetMatchingColorBox(screw.ScrewColor) != null);
        foreach (var screw in free[true].Take(fitting).Concat(free[false].Take(others))) screw.RemoveScrew();
    }
}
