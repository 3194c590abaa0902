namespace Velkora.Game.Ui;

/// <summary>The sort orders of the layers above a scene's own pages. Higher orders are drawn on top.</summary>
public static class ScreenOrder
{
    /// <summary>Where the popups' orders start. They are stacked in steps of 100.</summary>
    public const int Popups = 1000;

    /// <summary>Menu tutorials, and the higher order for steps that must also cover rewards.</summary>
    public const int Tutorial = 19000, TutorialOverlay = 26000;

    public const int Toasts = 20000;

    /// <summary>Rewards flying to the player.</summary>
    public const int Rewards = 25000;

    /// <summary>The popup that always stays on top of the others.</summary>
    public const int TopPopup = 30000;

    public const int Blockers = 40000;

    /// <summary>The screen that hides scene changes.</summary>
    public const int Loading = 45000;

    /// <summary>Layers from outside the game: ads and the store.</summary>
    public const int Banner = 50000, Store = 50100, AdWait = 50200, Ad = 50300;

    /// <summary>The testers' debug panel.</summary>
    public const int Debug = 60000;
}
