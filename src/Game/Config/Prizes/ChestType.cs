namespace Velkora.Game.Config;

/// <summary>How a chest looks.</summary>
public enum ChestType { Golden, Silver, Brown, Legend, None }
