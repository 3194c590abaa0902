namespace Velkora.Game.Ui;

/// <summary>What a <see cref="ViewButton"/> offers to do with the tapped row.</summary>
public sealed record PanelButton(string Key, string Icon, Action Click)
{
    public ButtonLook Look { get; init; } = ButtonLook.Plain;

    public static PanelButton Player(Action click) => new("rank_button_viewplayer", "person", click);
    public static PanelButton Team(Action click) => new("rank_button_viewteam", "people", click);
}
