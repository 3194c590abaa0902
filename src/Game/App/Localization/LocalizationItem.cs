namespace Velkora.Game.App;

/// <summary>One text in one language. {0} and {1} in its value are filled in when it is shown.</summary>
public sealed class LocalizationItem
{
    public string key = "";
    public string value = "";
}
