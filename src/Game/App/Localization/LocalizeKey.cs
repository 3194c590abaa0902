namespace Velkora.Game.App;

/// <summary>Texts that code can ask for by a name that the compiler knows.</summary>
public enum LocalizeKey { popup_update_msg }
