namespace Velkora.Game.Events;

/// <summary>A giant screw standing in the lava. Its origin is the centre of the head.</summary>
sealed record ColumnLook(Color Light, Color Face, Color Side, Color Edge) : Drawing(410, 430)
{
    /// <summary>The distance from the head down to the lava.</summary>
    public const float Foot = 190;

    public static readonly ColumnLook Steel = Of("#E9E4FF", "#B9AEEA", "#7F70C4", "#3D2B85");
    public static readonly ColumnLook Golden = Of("#FFF1A0", "#FFC02E", "#E08A12", "#8F4A0B");

    protected override void Draw(Brush brush)
    {
        brush.Side(0, 84, 18, Foot, Side, new(9, Edge));
        for (int y = 70; y < Foot; y += 36)
        {
            brush.Line($"M-92 {y + 7}L92 {y - 7}", 26, Edge);
            brush.Line($"M-92 {y + 7}L92 {y - 7}", 15, Face);
        }
        brush.Path($"M-84 {Foot - 26}v26a84 18 0 0 0 168 0v-26a84 18 0 0 1 -168 0Z", Color.Hex("#FF7A2ABF"));
        brush.Side(0, 196, 58, 44, Side, new(10, Edge));
        brush.Oval(0, 0, 196, 58, Face, new(10, Edge));
        brush.Oval(0, -3, 186, 52, Light);
        brush.Oval(0, 1, 153, 42, Face.WithAlpha(0.55f));
        brush.Line("M-82 0H82M0 -24V24", 22, Side);
        brush.Line("M-176 42A196 58 0 0 0 -98 72", 8, Color.White.WithAlpha(0.6f));
    }

    static ColumnLook Of(string light, string face, string side, string edge) =>
        new(Color.Hex(light), Color.Hex(face), Color.Hex(side), Color.Hex(edge));
}

sealed record IslandLook() : Drawing(580, 320)
{
    protected override void Draw(Brush brush)
    {
        brush.Oval(0, 74, 285, 82, Color.Hex("#FFF2A899"));
        brush.Side(0, 250, 78, 54, Color.Hex("#A8682F"), new(10, Color.Hex("#5A2C14")));
        brush.Side(0, 250, 78, 22, Color.Hex("#3FA84A"));
        brush.Oval(0, 0, 250, 78, Color.Hex("#9BE35E"), new(8, Color.Hex("#1B5A2A")));
        brush.Oval(0, -5, 235, 69, Color.Hex("#B9F07A"));
    }
}

/// <summary>The bright lava around something that stands in it.</summary>
sealed record PoolLook(float Depth = 34) : Drawing(340, 130)
{
    protected override void Draw(Brush brush)
    {
        brush.Oval(0, 0, 168, Depth, Color.Hex("#FFF0A080"));
        brush.Oval(0, 0, 130, 0.74f * Depth, Color.Hex("#FFF6C4"));
    }
}

/// <summary>Rings and bubbles where a column has sunk.</summary>
sealed record SunkLook() : Drawing(320, 112)
{
    protected override void Draw(Brush brush)
    {
        brush.Oval(0, 0, 150, 42, Color.Clear, new(9, Color.Hex("#FFE89A59")));
        brush.Oval(0, 0, 100, 28, Color.Clear, new(11, Color.Hex("#FFE89A8C")));
        brush.Oval(0, 0, 54, 15, Color.Hex("#FFF0B0CC"));
        foreach (var (x, y, radius) in new[] { (-40, -16, 13), (14, -34, 17), (52, -12, 10) })
            brush.Disc(x, y, radius, LavaParts.Drop, new(5, LavaParts.DropEdge));
    }
}

/// <summary>The lava that laps around a sinking figure.</summary>
sealed record CollarLook() : Drawing(150, 70)
{
    protected override void Draw(Brush brush) =>
        brush.Path("M-62 -2q20 10 41 2q21 10 42 0q21 8 41 -2q-8 24 -62 24t-62 -24Z", Color.Hex("#FFC84A"), new(6, Color.Hex("#FFF6C4")));
}

/// <summary>A tongue of lava that shoots up from the centre and to the right.</summary>
sealed record SpurtLook() : Drawing(260, 400)
{
    protected override void Draw(Brush brush)
    {
        var edge = new Band(6, LavaParts.DropEdge);
        const string Tongue = "M-52 0C-76 -40 -88 -70 -70 -92C-58 -70 -46 -62 -36 -60C-44 -120 -10 -166 44 -170C18 -140 22 -104 36 -76" +
            "C48 -86 62 -100 84 -100C70 -66 70 -30 50 0Q0 22 -52 0Z";
        brush.Path(Tongue, Color.Hex("#FF9A2E"), edge);
        brush.Path("M-26 -2C-34 -44 -14 -84 2 -108C4 -70 34 -44 26 -2Q0 8 -26 -2Z", Color.Hex("#FFF0A0"));
        foreach (var (x, y, radius) in new[] { (-92, -128, 11), (84, -158, 13), (112, -118, 8) })
            brush.Disc(x, y, radius, LavaParts.Drop, edge);
    }
}

/// <summary>A peg with a ring for its avatar. Its origin is the foot.</summary>
sealed record PegLook(Color Coat, bool IsOwn) : Drawing(112, 300)
{
    public const float FaceOffset = 92, FaceSize = 88;

    protected override void Draw(Brush brush)
    {
        var edge = Coat.Mix(Palette.Night, 0.6f);
        brush.Oval(0, 2, 40, 13, Color.Hex("#2A125859"));
        brush.Path("M-32 -6C-32 -40 -20 -62 0 -62S32 -40 32 -6C20 8 -20 8 -32 -6Z", Coat, new(7, edge));
        brush.Line("M-19 -14C-18 -28 -15 -36 -11 -42", 7, Color.White.WithAlpha(0.7f));
        brush.Disc(0, -FaceOffset, FaceSize / 2 + 6, IsOwn ? Color.Hex("#FFD02E") : Color.White, new(6, IsOwn ? Palette.GoldEdge : edge));
    }
}

/// <summary>An arrow that points down at the player's figure.</summary>
sealed record MarkerLook() : Drawing(92, 84)
{
    protected override void Draw(Brush brush)
    {
        brush.Path("M-30 -17h60l-30 40Z", Palette.VioletEdge, new(28, Palette.VioletEdge));
        brush.Path("M-30 -22h60l-30 40Z", Color.White, new(14, Color.White));
    }
}

sealed record SmokeLook(Color Tone) : Drawing(240, 190)
{
    protected override void Draw(Brush brush)
    {
        foreach (var (x, y, radius) in new[] { (0, 0, 60), (70, 14, 44), (-66, 18, 40), (20, -44, 46) }) brush.Disc(x, y, radius, Tone);
    }
}
