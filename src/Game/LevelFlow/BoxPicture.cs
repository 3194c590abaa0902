using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

static class BoxPicture
{
    const float Width = 228, Height = 158, Plus = 72;

    /// <summary>Adds an empty box like those on the board, centred <paramref name="down"/> units below the middle of its parent.</summary>
    public static RectTransform AddBox(this RectTransform parent, MyColor color, float width, float down = 0)
    {
        var box = parent.AddShape(new BoxFace(color), Place.Middle(Width, Height, y: down)).Rect;
        box.LocalScale = new(width / Width);
        return box;
    }

    /// <summary>Adds the extra box that players can get, marked with a plus.</summary>
    public static RectTransform AddNewBox(this RectTransform parent, float width, float down = 0)
    {
        var box = parent.AddBox(MyColor.ORANGE, width, down);
        var disc = ButtonLook.Green.Plate(ButtonSize.Round(Plus)) with { Shadow = default };
        box.AddShape(disc, Place.On(Spot.BottomRight, Plus, Plus, -24, -6)).Rect.AddPicture("plus", Plus * 0.68f);
        return box;
    }
}
