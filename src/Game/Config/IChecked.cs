namespace Velkora.Game.Config;

/// <summary>A configuration with rules of its own, which the content check reads out before the game gets it.</summary>
public interface IChecked
{
    IEnumerable<string> Faults();
}
