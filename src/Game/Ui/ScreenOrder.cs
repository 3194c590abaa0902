namespace Velkora.Game.Ui;

/// <summary>What covers what, from the scenes' own pages below to what nothing covers.</summary>
public static class ScreenOrder
{
    /// <summary>The first popup. Each further one lies 100 higher.</summary>
    public const int Popups = 1000;

    /// <summary>A tutorial of the menus, and its steps that cover rewards too.</summary>
    public const int Tutorial = 19000, TutorialOverlay = 26000;

    public const int Toasts = 20000;

    /// <summary>Rewards on their way to the player.</summary>
    public const int Rewards = 25000;

    /// <summary>The popup that stays over everything.</summary>
    public const int TopPopup = 30000;

    public const int Blockers = 40000;

    /// <summary>What hides the scenes while they change.</summary>
    public const int Loading = 45000;

    /// <summary>What comes from outside the game.</summary>
    public const int Banner = 50000, Store = 50100, AdWait = 50200, Ad = 50300;

    /// <summary>The testers' panel.</summary>
    public const int Debug = 60000;
}
