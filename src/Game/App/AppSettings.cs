namespace Velkora.Game.App;

/// <summary>Addresses and names that differ from one edition of the game to the next: content/config/AppSettings.json.</summary>
public sealed class AppSettings
{
    /// <summary>A page of any server that is always there and tells the date in its replies.</summary>
    public string timeServer = "";

    public static AppSettings Instance => ResourceManager.Get<AppSettings>();
}
