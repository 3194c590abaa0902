namespace Velkora.Game.App.Records;

public interface I_DataSave
{
    /// <summary>Called after the record was read, or made anew. What is saved meanwhile is dropped.</summary>
    void OnLoaded();
}
