namespace Velkora.Game.Config;

/// <summary>A record with validation rules of its own. The content check applies them wherever the record appears in a file.</summary>
public interface IChecked
{
    /// <summary>Returns all errors, each in the form "field: what is wrong with it".</summary>
    IEnumerable<string> Faults();
}
