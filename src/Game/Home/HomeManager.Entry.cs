using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

// How the home screen greets the player.
public sealed partial class HomeManager
{
    /// <summary>The key of a separate blocker. The steps after a win can end in the meantime, and remove the shared one.</summary>
    const string ArrivalBlocker = "HomeIn";

    Tween? greeting;

    /// <summary>Starts the steps that are due, and returns them.</summary>
    public static List<SeqAction> CheckActionSequence()
    {
        var steps = UserAssistant.CreateSequenceAction();
        if (steps.Count > 0) SequenceManager.Instance.StartSequence(steps);
        return steps;
    }

    /// <summary>Slides the home screen in. Nothing can be tapped until it is there and its greeting has begun.</summary>
    void PlayStartHomeInAnimation()
    {
        ClickPreventer.Instance!.Show(ArrivalBlocker);
        homeAnimator.Play(homeInAnimation.Name);
        greeting = Runtime.Tweens.After(homeInAnimation.Length, Greet, this).InRealTime();
    }

    void Greet()
    {
        greeting = null;
        AudioAssistant.PlaySound("Select");
        IsShowing = true;
        try
        {
            SequenceManager.Existing?.SkipSequence();
            PopupManager.Instance!.ClearAllPopup();
            ClickPreventer.Instance!.Show();
            if (CheckActionSequence().Count == 0) ClickPreventer.Instance!.Hide(); // otherwise the sequence does
            StarterPackHandler.CheckShowStarterPack();
            MenuEvent.HomeAnimationIn.SafeInvoke();
        }
        catch (Exception error)
        {
            Runtime.Log.Exception(error);
            ClickPreventer.Instance!.Hide();
        }
        finally { ClickPreventer.Instance!.Hide(ArrivalBlocker); }
    }

    /// <summary>Called when another scene is loading. Cancels the greeting, and any popup the home screen was making room for.</summary>
    void CancelPendingActions()
    {
        homeAnimRoutine?.Stop();
        if (greeting == null) return;
        greeting.Kill();
        greeting = null;
        ClickPreventer.Existing?.Hide(ArrivalBlocker);
    }

    IEnumerator CheckTutorial()
    {
        yield return Wait.Until(() => IsShowing);
        yield return UserAssistant.CheckCustomTutorial(levelsAfterUnlock: 1);
        yield return FeedbackPopup.AskIfDue();
    }
}
