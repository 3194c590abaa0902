namespace Velkora.Game.Ui;

// The hand that shows where to tap or drag.
public sealed partial class WQTutorialManager
{
    const string Tapping = "hand_click", OneTap = "hand_click_once";

    Routine? drag;

    /// <summary>The centre of this rectangle is the tip of the finger.</summary>
    public required RectTransform hand;
    public required Animator handSpine;

    /// <param name="pos">The position in the world.</param>
    public void ShowHand(bool isShow, Vector3 pos) => (hand.Position, hand.Object.Active) = (pos, isShow);

    public void ShowHandCustom(Vector2 pos) => (hand.AnchoredPosition, hand.Object.Active) = (pos, true);

    /// <summary>Shows the hand dragging from one place to another, over and over.</summary>
    public void ShowHandCustom(Vector2 fromPos, Vector2 toPos)
    {
        ResetHand();
        drag = StartRoutine(Drag(fromPos, toPos));
    }

    public void ShowHandUp() => ShowHandCustom(hand.AnchoredPosition, hand.AnchoredPosition + new Vector2(0, 100));

    /// <summary>Points out a place with the hand and a hole in the dim layer, and lets all taps through.</summary>
    public void ShowHandRectPos(bool isShow, Vector2 rectPos)
    {
        ShowMaskRange(rectPos + new Vector2(0, 14), new(400));
        hand.LocalPosition = new(rectPos, 0);
        shade.Alpha = 150 / 255f;
        mask.Object.Active = blockRaycast.Object.Active = hand.Object.Active = isShow;
        EnableBlockRaycast(!isShow);
    }

    IEnumerator Drag(Vector2 from, Vector2 to)
    {
        while (true)
        {
            ShowHandCustom(from);
            handSpine.Play(OneTap);
            yield return Wait.RealSeconds(0.5f);
            handSpine.Speed = 0;
            yield return hand.SlideTo(to, 1).Ease(Ease.InOutSine);
            handSpine.Speed = 1;
            yield return Wait.RealSeconds(1);
        }
    }

    void HideHand()
    {
        ResetHand();
        hand.Object.Active = false;
    }

    void ResetHand()
    {
        drag?.Stop();
        Runtime.Tweens.Kill(hand.Object);
        handSpine.Speed = 1;
        handSpine.Play(Tapping);
    }
}
