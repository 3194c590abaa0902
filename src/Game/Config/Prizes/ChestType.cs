namespace Velkora.Game.Config.Prizes;

/// <summary>How a chest looks.</summary>
public enum ChestType { Golden, Silver, Brown, Legend, None }
