namespace Velkora.Game.Home;

/// <summary>The pages of the menu, from left to right.</summary>
public enum MenuTabID { Shop, Home, Leaderboard, Team }

/// <summary>One of the pages behind the tab bar. It lives as long as the scene, but out of view it is neither drawn nor touched.</summary>
public abstract class MenuPage : Component
{
    /// <summary>It is drawn.</summary>
    public bool IsPageActive => Sheet is not { Alpha: 0 };

    /// <summary>The page with its ground.</summary>
    internal CanvasGroup? Sheet { get; set; }

    /// <summary>The player has chosen it.</summary>
    public abstract void OnActive();

    /// <summary>The player has chosen another.</summary>
    public virtual void OnInactive() { }

    /// <summary>It slides through the view on the way to another.</summary>
    public virtual void OnPassThrough() { }

    public virtual void ShowCanvasLayer(bool active)
    {
        if (active) Object.Active = true;
        Sheet?.Alpha = active ? 1 : 0;
    }
}
