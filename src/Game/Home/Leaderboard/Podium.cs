namespace Velkora.Game.Home;

/// <summary>A podium with the best three players of a week.</summary>
public sealed class Podium
{
    public const float Height = 480;

    /// <summary>How far the steps extend down behind whatever they stand on.</summary>
    const float Overlap = 60;

    static readonly Step[] steps =
    [
        new(X: 0, Height: 190, Face: 210, "#FFEC7E", "#FFB41E", "#8F4A0B"),
        new(X: -310, Height: 140, Face: 178, "#F7FAFF", "#BFCADF", "#55638A"),
        new(X: 310, Height: 104, Face: 178, "#FFD2A8", "#D9834A", "#6E3413"),
    ];

    public Podium(RectTransform parent, Place place)
    {
        var root = parent.Add(place, "Podium");
        foreach (var (index, step) in steps.Index().Reverse())
        {
            var edge = Color.Hex(step.Edge);
            var look = new Plate(new Shade(Color.Hex(step.Top), Color.Hex(step.Bottom)), 44)
            {
                Edge = new(5, edge),
                Upper = new(7, Color.White.WithAlpha(0.6f)),
            };
            var block = root.AddShape(look, Place.On(Spot.Bottom, 320, step.Height + Overlap, step.X, -Overlap)).Rect;
            block.AddLabel($"{index + 1}", Lettering.Outlined(50 + step.Height / 3, 8, 6, 2).On(edge), Place.Top(step.Height));
            Names[index] = root.AddLabel("", Lettering.Label, Place.On(Spot.Bottom, 296, 56, step.X, step.Height + 12));
            Faces[index] = root.AddAvatar(step.Face, Place.On(Spot.Bottom, step.Face, step.Face, step.X, step.Height + 68));
        }
        ShowChests();
    }

    /// <summary>The avatars of the best three, with the winner's first.</summary>
    public AvatarIcon[] Faces { get; } = new AvatarIcon[steps.Length];
    public Label[] Names { get; } = new Label[steps.Length];

    /// <summary>Shows the prizes instead of the players, for as long as the ranking isn't known.</summary>
    public void ShowChests()
    {
        string[] chests = ["chest-gold", "chest-silver", "chest-wood"];
        foreach (var (index, chest) in chests.Index())
            (Faces[index].icon.Picture, Faces[index].frame.Picture, Names[index].Text) = (null, Art.Find(chest), "?");
    }

    sealed record Step(float X, float Height, float Face, string Top, string Bottom, string Edge);
}
