namespace Velkora.Game.App;

public interface I_DataSave
{
    /// <summary>Called after the record has been read or created. Saving it during this call has no effect.</summary>
    void OnLoaded();

    /// <summary>Called when a new record has replaced this one, which must then remove all its event listeners.</summary>
    void OnReplaced() { }
}
