namespace Velkora.Game.Config;

/// <summary>A configuration file with a record that the server can replace.</summary>
public abstract class RemoteAsset<TRecord> where TRecord : class
{
    /// <summary>The record in the text form that the server sends.</summary>
    [NotStored] public string remoteStr = "";

    protected abstract ref TRecord Record { get; }

    public virtual void Generate() => remoteStr = Json.Write(Record);
    public void ParseFromString() => Record = Json.Read<TRecord>(remoteStr);
}
