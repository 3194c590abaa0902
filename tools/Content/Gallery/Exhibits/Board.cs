using Velkora.Game.Board;

namespace Velkora.Content.Gallery;

static class BoardExhibits
{
    [Exhibit("play")]
    public static void Play(Stand stand) => stand.Start(level: 11);

    [Exhibit("colours")]
    public static void Colors(Stand stand)
    {
        var page = stand.AddPage();
        var boxes = Grid(Place.Fill(0, 60, 0, 0), 2, new(500, 190));
        var screws = Grid(Place.Fill(0, 1380, 0, 0), 5, new(130));
        foreach (var color in Enum.GetValues<MyColor>())
        {
            var row = boxes.AddRow(16);
            row.AddShape(new BoxFace(color), Place.Middle(BoxLook.Width, BoxLook.Height));
            row.AddShape(new BoxLid(color), Place.Middle(BoxLook.Width, BoxLook.Height));
            screws.AddShape(new ScrewHead(ScrewColors.Of(color)));
        }

        RectTransform Grid(Place place, int columns, Vector2 cell) => (RectTransform)page
            .Add(place, new Grid { Columns = columns, Cell = cell, Spacing = new(40, 60), Alignment = Spot.Top }).Transform;
    }
}
