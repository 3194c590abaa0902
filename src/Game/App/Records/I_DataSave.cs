namespace Velkora.Game.App;

public interface I_DataSave
{
    /// <summary>Called after the record was read, or made anew. What is saved meanwhile is dropped.</summary>
    void OnLoaded();

    /// <summary>Called when a new record has taken the place of this one, which must listen to nothing any more.</summary>
    void OnReplaced() { }
}
