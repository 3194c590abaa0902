namespace Velkora.Game.Home;

/// <summary>The pages of the menu, from left to right.</summary>
public enum MenuTabID { Shop, Home, Leaderboard, Team }

/// <summary>A page behind the tab bar. It exists as long as the scene does, but isn't drawn or touched while out of view.</summary>
public abstract class MenuPage : Component
{
    /// <summary>Whether the page is drawn.</summary>
    public bool IsPageActive => Sheet is not { Alpha: 0 };

    /// <summary>The page including its background.</summary>
    internal CanvasGroup? Sheet { get; set; }

    /// <summary>Called when the player switches to this page.</summary>
    public abstract void OnActive();

    /// <summary>Called when the player switches to another page.</summary>
    public virtual void OnInactive() { }

    /// <summary>Called when the page slides through the view on the way to another one.</summary>
    public virtual void OnPassThrough() { }

    public virtual void ShowCanvasLayer(bool active)
    {
        if (active) Object.Active = true;
        Sheet?.Alpha = active ? 1 : 0;
    }
}
