namespace Velkora.Game.Ui;

/// <summary>The colours of a button: its face from top to bottom, its lip and its edge.</summary>
public sealed record ButtonLook(Color Top, Color Bottom, Color Lip, Color Edge)
{
    /// <summary>For the main thing to do: play, claim, buy.</summary>
    public static readonly ButtonLook Green = new("#B4EE58", "#45BC2C", "#2F9328", "#1C5E2A");

    /// <summary>For other things to do: continue, get help, watch an ad for a reward.</summary>
    public static readonly ButtonLook Blue = new("#7BD6FF", "#2C8FF3", "#1E6AC9", "#1B3F8C");

    /// <summary>For leaving, closing or losing something.</summary>
    public static readonly ButtonLook Red = new("#FF9274", "#F03E48", "#BE2142", "#7A1438");

    /// <summary>For choices.</summary>
    public static readonly ButtonLook Plain = new("#FFFFFF", "#E9E1FD", "#B9A9E4", "#6450A8") { HasDarkText = true };

    /// <summary>For icons.</summary>
    public static readonly ButtonLook Violet = new("#A48BFF", "#6F52E2", "#4D36B0", "#35237F");

    public static readonly ButtonLook Gold = new("#FFEC7E", "#FFB41E", "#DC8410", "#8F4A0B");
    public static readonly ButtonLook Teal = new("#7DEBCB", "#22BFA3", "#17937F", "#115E57");
    public static readonly ButtonLook Orange = new("#FFBE6B", "#FF8426", "#D0620F", "#85350F");
    public static readonly ButtonLook Disabled = new("#D9D6E6", "#B9B4CE", "#938DAE", "#6B6588");

    ButtonLook(string top, string bottom, string lip, string edge)
        : this(Color.Hex(top), Color.Hex(bottom), Color.Hex(lip), Color.Hex(edge)) { }

    /// <summary>Whether the button has dark text without an outline.</summary>
    public bool HasDarkText { get; init; }

    /// <summary>Returns the plate of a button with this size.</summary>
    public Plate Plate(ButtonSize size) => new(new Shade(Top, Bottom), size.Radius)
    {
        Lip = new(size.Lip, Lip),
        Edge = new(size.Edge, Edge),
        Upper = new(5, Color.White.WithAlpha(0.5f)),
        Shadow = new(size.Lip + 16, 26, Palette.Shadow),
        Glint = size.Glint,
    };
}
