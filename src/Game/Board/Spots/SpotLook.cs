namespace Velkora.Game.Board.Spots;

/// <summary>How a free spot looks.</summary>
public sealed class SpotLook : Component
{
    public bool Glows { get; set; }
}
