namespace Velkora.Game.App;

/// <summary>Text keys that the compiler can check.</summary>
public enum LocalizeKey { popup_update_msg }
