namespace Velkora.Engine.Assets;

/// <summary>Points to an asset by its key. Two references to the same asset are equal.</summary>
public record AssetReference
{
    public string key = "";

    public AssetReference() { }
    public AssetReference(string key) => this.key = key;

    public bool IsValid => key != "";
}

/// <summary>A reference to an asset of a known type.</summary>
public sealed record AssetReference<T> : AssetReference where T : class
{
    public AssetReference() { }
    public AssetReference(string key) : base(key) { }
}
