using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

static class BoxPicture
{
    const float Width = 228, Height = 158, Plus = 72;

    /// <summary>An empty box of the board, so wide, with its middle so far below its parent's.</summary>
    public static RectTransform AddBox(this RectTransform parent, MyColor color, float width, float down = 0)
    {
        var box = parent.AddShape(new BoxFace(color), Place.Middle(Width, Height, y: down)).Rect;
        box.LocalScale = new(width / Width);
        return box;
    }

    /// <summary>The box that can be had in addition.</summary>
    public static RectTransform AddNewBox(this RectTransform parent, float width, float down = 0)
    {
        var box = parent.AddBox(MyColor.ORANGE, width, down);
        var disc = ButtonLook.Green.Plate(ButtonSize.Round(Plus)) with { Shadow = default };
        box.AddShape(disc, Place.On(Spot.BottomRight, Plus, Plus, -24, -6)).Rect.AddPicture("plus", Plus * 0.68f);
        return box;
    }
}
