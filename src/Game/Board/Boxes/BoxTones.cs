namespace Velkora.Game.Board;

/// <summary>The colours of a box, all derived from the colour of its screws.</summary>
readonly record struct BoxTones(Color Face, Color Edge, Color Lip, Color Light, Color Groove, Color Hole, Color HoleLight, Color Lid)
{
    public static BoxTones Of(MyColor color)
    {
        var face = ScrewColors.Of(color);
        bool isDark = face.R * 0.3f + face.G * 0.59f + face.B * 0.11f < 0.255f;
        var hole = Dark(0.8f).Mix(Color.Black, 0.5f); // far darker than the darkest screw
        return new(face, Dark(0.6f), Dark(0.3f), Light(isDark ? 0.34f : 0.42f), isDark ? Light(0.2f) : Dark(0.18f), hole,
            Light(isDark ? 0.42f : 0.3f), Light(isDark ? 0.24f : 0.16f));

        Color Dark(float share) => face.Mix(Palette.Night, share);
        Color Light(float share) => face.Mix(Color.White, share);
    }
}
