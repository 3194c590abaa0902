namespace Velkora.Game.Events;

partial class SeasonPassItemManager
{
    public const float Height = 1092;

    const float LaneHeight = 468, HeadWidth = 108;

    /// <summary>Builds the track. The lanes stay in place, with their names on the left, and the stages scroll over them.</summary>
    /// <param name="y">How far the track is below the middle of the page.</param>
    public static SeasonPassItemManager Build(RectTransform page, float y)
    {
        var lanes = page.Add(Place.Middle(Screen.UnitsWide, Height, y: y), "Track");
        lanes.AddShape(Lanes.Border, Place.Fill(0, -6, 0, -6));
        lanes.AddShape(Lanes.Golden, Place.Top(LaneHeight));
        lanes.AddShape(Lanes.Stages, Place.Fill(0, LaneHeight, 0, LaneHeight));
        lanes.AddShape(Lanes.Free, Place.Bottom(LaneHeight));
        var track = lanes.AddList(new SeasonPassItemManager { itemTemplate = SeasonPassItem.Build }, Place.Fill(), horizontal: true);
        (track.scroller!.Spacing, track.scroller.Padding) = (0, default);
        track.Object.Add<ClipArea>(); // the barrier comes in from outside the lanes

        var heads = lanes.Add(Place.Left(HeadWidth), new Canvas()).Rect;
        AddHead(heads.AddShape(Lanes.GoldenHead, Place.Top(LaneHeight)), "ticket-gold", "season_popup_text_golden", Palette.GoldEdge);
        AddHead(heads.AddShape(Lanes.FreeHead, Place.Bottom(LaneHeight)), "ticket-free", "season_popup_text_free", PanelLook.Blue.Edge);
        heads.AddShape(Lanes.Stages, Place.Fill(0, LaneHeight, 0, LaneHeight)).Rect.AddPicture("key", 92);
        return track;
    }

    static void AddHead(Shape head, string picture, string key, Color edge)
    {
        head.TakesTouches = true; // so that no button can be tapped through it
        head.Rect.AddPicture(picture, 100, Place.Middle(100, 100, y: -24));
        head.Rect.AddText(key, Lettering.Tiny.On(edge), Place.Middle(HeadWidth - 6, 40, y: 50));
    }
}
