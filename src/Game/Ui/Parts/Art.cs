namespace Velkora.Game.Ui;

public static class Art
{
    /// <summary>A name without a folder is one of the icons.</summary>
    public static Picture Find(string name) => Runtime.Current.Get<Pictures>()[name.Contains('/') ? name : $"icons/{name}"];
}
