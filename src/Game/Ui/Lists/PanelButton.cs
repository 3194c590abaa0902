namespace Velkora.Game.Ui;

/// <summary>A button that a <see cref="ViewButton"/> offers for the tapped row.</summary>
public sealed record PanelButton(string Key, string Icon, Action Click)
{
    public ButtonLook Look { get; init; } = ButtonLook.Plain;

    public static PanelButton Player(Action click) => new("rank_button_viewplayer", "person", click);
    public static PanelButton Team(Action click) => new("rank_button_viewteam", "people", click);
}
