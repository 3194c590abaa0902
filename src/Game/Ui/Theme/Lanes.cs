namespace Velkora.Game.Ui;

/// <summary>The lanes of the season pass: golden prizes at the top, stages in the middle, free prizes at the bottom.</summary>
public static class Lanes
{
    public static readonly Plate Golden = Lane("#FFE88A", "#FFB42E"), Free = Lane("#A9D8FF", "#6FB2FA");

    /// <summary>The part of a lane with its name.</summary>
    public static readonly Plate GoldenHead = Lane("#FFC64A", "#F0921C"), FreeHead = Lane("#62B2FA", "#3483E8");

    public static readonly Plate Stages = Lane("#46338F", "#5B46B0") with { Upper = new(8, Palette.Night.WithAlpha(0.4f)) };

    /// <summary>The line above and below all lanes.</summary>
    public static readonly Plate Border = new(Palette.VioletEdge, 0);

    /// <summary>The steel bar across the lanes, which shows how far the player has come.</summary>
    public static readonly Plate Barrier = new(new Shade(Color.White, Color.Hex("#A9B5D4")), 8) { Edge = new(5, Color.Hex("#47517B")) };

    static Plate Lane(string top, string bottom) =>
        new(new Shade(Color.Hex(top), Color.Hex(bottom)), 0) { Upper = new(8, Color.White.WithAlpha(0.45f)) };
}
