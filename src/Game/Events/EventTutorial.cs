namespace Velkora.Game.Events;

/// <summary>Shows the player the piggy bank. That has no icon yet, so there is nothing to show.</summary>
public static class EventTutorial
{
    public static IEnumerator ShowTutPiggyBankUnlock()
    {
        yield break;
    }
}
