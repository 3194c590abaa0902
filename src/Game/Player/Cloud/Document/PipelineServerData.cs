namespace Velkora.Game.Player;

/// <summary>How well the player plays.</summary>
public sealed class PipelineServerData
{
    public int s;

    /// <summary>From 1 to 5, or 0 while nobody has said.</summary>
    public int skill { get => s; set => s = value; }
}
