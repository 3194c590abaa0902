namespace Velkora.Game.Config;

/// <summary>A record with rules of its own. The content check asks it wherever it stands in a file.</summary>
public interface IChecked
{
    /// <summary>Each as "field: what is wrong with it".</summary>
    IEnumerable<string> Faults();
}
