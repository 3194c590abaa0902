namespace Velkora.Engine.Assets;

/// <summary>Finds what the game needs by its key, and loads it.</summary>
public sealed class AssetCatalogue
{
}
