namespace Velkora.Game.LevelFlow;

/// <summary>Decides when the player is offered a game without ads. There are no ads yet, so never.</summary>
public static class RemoveAdsHandler
{
    public static bool CanShowPack => false;

    /// <summary>Lets an offer that was put off come again.</summary>
    public static void EndDelay() { }

    public static void CheckShowPack() { }
}
