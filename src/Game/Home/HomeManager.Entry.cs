namespace Velkora.Game.Home;

// How home greets the player.
public sealed partial class HomeManager
{
    /// <summary>Nothing can be tapped until home is in, and its greeting has begun.</summary>
    void PlayStartHomeInAnimation()
    {
        ClickPreventer.Instance!.Show();
        homeAnimator.Play(homeInAnimation.Name);
        Runtime.Tweens.After(homeInAnimation.Length, Greet, this).InRealTime();
    }

    void Greet()
    {
        AudioAssistant.PlaySound("Select");
        IsShowing = true;
        try
        {
            PopupManager.Instance!.ClearAllPopup();
            ClickPreventer.Instance!.Hide();
            MenuEvent.HomeAnimationIn.SafeInvoke();
        }
        catch (Exception error)
        {
            Runtime.Log.Exception(error);
            ClickPreventer.Instance!.Hide();
        }
    }

    IEnumerator CheckTutorial()
    {
        yield return Wait.Until(() => IsShowing);
    }
}
