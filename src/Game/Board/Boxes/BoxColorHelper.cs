namespace Velkora.Game.Board;

/// <summary>Provides the 2D graphics of boxes and screws. There are none for an undefined colour.</summary>
public static class BoxColorHelper
{
    static readonly ILook locked = new MissingBox(IsLocked: true), empty = new MissingBox(IsLocked: false), hole = new SpotLook.Hole();

    public static ILook? GetBoxSprite(MyColor color) => Enum.IsDefined(color) ? new BoxFace(color) : null;
    public static ILook? GetCoverSprite(MyColor color) => Enum.IsDefined(color) ? new BoxLid(color) : null;
    public static ILook? GetScrewSprite(MyColor color) => Enum.IsDefined(color) ? new ScrewHead(ScrewColors.Of(color)) : null;
    public static ILook GetLockedBoxSprite() => locked;
    public static ILook GetEmptyBoxSprite() => empty;
    public static ILook GetEmptyScrewHoleSprite() => hole;
}
