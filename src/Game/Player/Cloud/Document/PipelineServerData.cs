namespace Velkora.Game.Player;

/// <summary>How skilled the player is.</summary>
public sealed class PipelineServerData
{
    public int s;

    /// <summary>The player's skill from 1 to 5, or 0 if it isn't known yet.</summary>
    public int skill { get => s; set => s = value; }
}
