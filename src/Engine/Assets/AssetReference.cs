namespace Velkora.Engine.Assets;

/// <summary>Points to an asset by its key. Two references to the same asset are equal.</summary>
public record AssetReference
{
    public string key = "";

    public AssetReference() { }
    public AssetReference(string key) => this.key = key;

    public bool IsValid => key != "";
}

/// <summary>A reference that says what it leads to.</summary>
public sealed record AssetReference<T> : AssetReference where T : class
{
    public AssetReference() { }
    public AssetReference(string key) : base(key) { }
}
