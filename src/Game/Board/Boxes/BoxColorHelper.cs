namespace Velkora.Game.Board;

/// <summary>The flat pictures of boxes and screws. A colour that there isn't has none.</summary>
public static class BoxColorHelper
{
    static readonly ILook locked = new BoxPlace(IsLocked: true), empty = new BoxPlace(IsLocked: false), hole = new SpotLook.Hole();

    public static ILook? GetBoxSprite(MyColor color) => Enum.IsDefined(color) ? new BoxFace(color) : null;
    public static ILook? GetCoverSprite(MyColor color) => Enum.IsDefined(color) ? new BoxLid(color) : null;
    public static ILook? GetScrewSprite(MyColor color) => Enum.IsDefined(color) ? new ScrewHead(ScrewColors.Of(color)) : null;
    public static ILook GetLockedBoxSprite() => locked;
    public static ILook GetEmptyBoxSprite() => empty;
    public static ILook GetEmptyScrewHoleSprite() => hole;
}
