namespace Velkora.Game.Ui;

/// <summary>The surfaces of everything except panels and buttons.</summary>
public static class Plates
{
    /// <summary>For shops, lists and packs.</summary>
    public static readonly Plate Card = Raised("#FFFFFF", "#FFF4E2", 44, 9, "#E6CFAF", 4, "#CDB08C") with
    {
        Shadow = new(24, 30, Palette.Shadow.WithAlpha(0.18f)),
    };

    /// <summary>For one item of a pack, on its card.</summary>
    public static readonly Plate Tile = Card with { Radius = 34, Lip = new(6, Card.Lip.Color), Shadow = default };

    /// <summary>For a prize, a task or a row that is waiting for the player.</summary>
    public static readonly Plate Open = Raised("#FFFFFF", "#FFF3B8", 44, 9, "#E9A81C", 6, "#FFC62B") with
    {
        Shadow = new(0, 46, Color.Hex("#FFEC78").WithAlpha(0.85f), 12),
    };

    /// <summary>For something that the player has already completed or claimed.</summary>
    public static readonly Plate Done = Raised("#EFFBDF", "#D5F2BD", 44, 9, "#A5D488", 4, "#7DB861");

    /// <summary>For something that is still to come.</summary>
    public static readonly Plate Locked = Raised("#F0ECFB", "#DCD4F2", 44, 9, "#B3A7DA", 4, "#9488C2");

    /// <summary>For the player's own row in a list.</summary>
    public static readonly Plate Own = Raised("#B4EE58", "#45BC2C", 44, 9, "#2F9328", 4, "#1C5E2A") with
    {
        Upper = new(6, Color.White.WithAlpha(0.5f)),
        Shadow = new(24, 30, Palette.Shadow.WithAlpha(0.2f)),
    };

    /// <summary>For the rows of the first three ranks, with a touch of gold, silver and bronze.</summary>
    public static readonly Plate[] Podium =
        [Metal("#FFEFAE", "#EDCB74", "#D3A84A"), Metal("#E6EDFA", "#C3CDE3", "#A3AECB"), Metal("#FFE1C8", "#E8BC98", "#CF9C74")];

    /// <summary>The outline of a row that is hovered or selected.</summary>
    public static readonly Plate Selected = new(Color.Clear, 44) { Edge = new(6, Color.Hex("#FFC62B")) };

    public static readonly Plate Invisible = new(Color.Clear, 0);

    /// <summary>The line through a price that no longer applies.</summary>
    public static readonly Plate Strike = new(Color.Hex("#EC2F46"), 4);

    public static readonly Plate HoveredTab = new(Color.White.WithAlpha(0.12f), 34);

    /// <summary>For one of several options.</summary>
    public static readonly Plate Cell = Raised("#FFFFFF", "#F1EAFF", 34, 7, "#BBAEE6", 4, "#9C8CD0");

    public static readonly Plate ChosenCell = Raised("#FFEC7E", "#FFC23A", 34, 7, "#DC8410", 5, "#8F4A0B") with
    {
        Upper = new(5, Color.White.WithAlpha(0.65f)),
    };

    /// <summary>For a value with its name.</summary>
    public static readonly Plate Fact = new(Color.Hex("#F1E6FB"), 34) { Upper = new(5, Color.Hex("#5A3CA0").WithAlpha(0.1f)) };

    /// <summary>For a score, and for the score in the player's own row.</summary>
    public static readonly Plate Score = new(Color.Hex("#F3E2F7"), 35), OwnScore = new(Color.Hex("#14501E").WithAlpha(0.35f), 35);

    /// <summary>For a bubble that explains whatever its tip points at.</summary>
    public static readonly Plate Bubble = new(Color.White, 44)
    {
        Lip = new(12, Palette.VioletEdge),
        Edge = new(6, Palette.VioletEdge),
        Shadow = new(34, 50, Palette.Night.WithAlpha(0.45f), 4),
    };

    public static readonly RimmedPlate Counter = Hollow(42) with { Shadow = new(20, 22, Palette.Shadow) };
    public static readonly RimmedPlate Bar = Hollow(24) with { Lip = 7 };

    /// <summary>For a strip of tabs. <see cref="Tab"/> is for the selected one.</summary>
    public static readonly RimmedPlate Tabs = Hollow(44);
    public static readonly Plate Tab = new(new Shade(Color.Hex("#FFE26A"), Color.Hex("#FFB422")), 34)
    {
        Lip = new(6, Color.Hex("#D9820C")),
        Upper = new(5, Color.White.WithAlpha(0.65f)),
    };

    /// <summary>For the bar along the bottom of the screen. <see cref="PageTab"/> is for the tab of the current page.</summary>
    public static readonly Plate TabBar = new(new Shade(Palette.Violet, Color.Hex("#5A40C6")), 0)
    {
        Edge = new(6, Palette.VioletEdge),
        Upper = new(7, Color.Hex("#A48BFF")),
        Shadow = new(-14, 40, Palette.Shadow),
    };

    public static readonly Plate PageTab = new(new Shade(Color.Hex("#C4B2FF"), Color.Hex("#8B6DF5")), 52)
    {
        Lip = new(12, Palette.VioletLip),
        Edge = new(6, Palette.VioletEdge),
        Upper = new(7, Color.White.WithAlpha(0.55f)),
    };

    /// <summary>For a dark strip on a panel, with the steps of an event.</summary>
    public static readonly RimmedPlate Track = Hollow(48) with { Rim = new(5, Palette.VioletLip), Lip = 0 };

    /// <summary>The line between the steps of a track: the part that is still ahead, and the part that has been covered.</summary>
    public static readonly Plate TrackLine = new(Color.Hex("#8F7BE0"), 9), TrackProgress = new(Color.Hex("#FFC62B"), 9);

    public static readonly RimmedPlate Step =
        new(new(Color.Hex("#46338F"), 50) { Upper = new(6, Palette.Night.WithAlpha(0.45f)) }, new(5, TrackLine.Face.Top));

    public static readonly Plate StepReached = new(new Shade(Palette.Gold, Palette.GoldLow), 50)
    {
        Lip = new(7, Palette.GoldLip),
        Edge = new(5, Palette.GoldEdge),
        Upper = new(5, Color.White.WithAlpha(0.6f)),
    };

    /// <summary>For times and other short information.</summary>
    public static readonly RimmedPlate Pill =
        new(new(Color.Hex("#46338F"), 24), new(4, Palette.Frost)) { Shadow = new(6, 10, Palette.Shadow) };

    public static readonly RimmedPlate Toast = new(
        new(new Shade(Palette.WellLow, Color.Hex("#3A2A86")), 56) { Upper = new(6, Color.White.WithAlpha(0.2f)) },
        new(6, Palette.Frost))
    {
        Lip = 12,
        LipColor = Palette.FrostLip,
        Shadow = new(40, 60, Palette.Night.WithAlpha(0.45f), 8),
    };

    public static readonly RimmedPlate Field =
        new(new(Color.White, 36) { Upper = new(7, Color.Hex("#E9DCF6")) }, new(5, Color.Hex("#A797DC")));

    public static readonly RimmedPlate FocusedField =
        new(new(Color.White, 36) { Upper = new(7, Color.Hex("#DDEEFF")) }, new(6, Palette.Focus))
        {
            Shadow = new(0, 0, Palette.Focus.WithAlpha(0.25f), 8),
        };

    /// <summary>For the number of things that are waiting for the player.</summary>
    public static readonly RimmedPlate Badge = Mark("#FF7468", "#EC2F46");

    /// <summary>For the number of things that the player has.</summary>
    public static readonly RimmedPlate Count = Mark("#7BD6FF", "#2C8FF3");

    public static readonly Plate Progress = Filling("#FFE56B", "#FFB01E", "#EE930F");
    public static readonly Plate FullProgress = Filling("#B4EE58", "#45BC2C", "#33992A");

    static Plate Raised(string top, string bottom, float radius, float lip, string lipColor, float edge, string edgeColor) =>
        new(new Shade(Color.Hex(top), Color.Hex(bottom)), radius)
        {
            Lip = new(lip, Color.Hex(lipColor)),
            Edge = new(edge, Color.Hex(edgeColor)),
        };

    static Plate Metal(string bottom, string lip, string edge) =>
        Raised("#FFFFFF", bottom, 44, 9, lip, 4, edge) with { Shadow = Card.Shadow };

    static RimmedPlate Hollow(float radius) =>
        new(new(new Shade(Palette.Well, Palette.WellLow), radius) { Upper = new(6, Palette.Night.WithAlpha(0.45f)) }, new(5, Palette.Frost))
        {
            Lip = 8,
            LipColor = Palette.FrostLip,
        };

    static RimmedPlate Mark(string top, string bottom) =>
        new(new(new Shade(Color.Hex(top), Color.Hex(bottom)), 27), new(5, Color.White)) { Shadow = new(6, 10, Palette.Shadow) };

    static Plate Filling(string top, string bottom, string low) => new(new Shade(Color.Hex(top), Color.Hex(bottom)), 50)
    {
        Upper = new(5, Color.White.WithAlpha(0.6f)),
        Lower = new(5, Color.Hex(low)),
    };
}
