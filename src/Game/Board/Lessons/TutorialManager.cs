namespace Velkora.Game.Board;

/// <summary>
/// Teaches the game during play. This part holds the teaching aids, which warnings and boosters also use: the guide's messages,
/// an arrow, and a pointing hand with a spotlight. None of them blocks touches.
/// </summary>
public sealed partial class TutorialManager : ScrewPuzzleTemplate.Singleton<TutorialManager>, ILateUpdate
{
    const string hammerText = "Tap a piece to break it", keyHammer = "tut_gamescene_hammer_003";
    const string magnetText = "Tap a box to remove it", keyMagnet = "tut_gamescene_magnet_004";

    /// <summary>The text box's positions from the bottom edge: in place of the boosters, and above a hand that points at one.</summary>
    static readonly Vector2 lowTextPos = new(0, 178), overHandTextPos = new(0, 730);

    /// <summary>The remark's position and its height without the border. It just fits between the boosters and any toy.</summary>
    const float RemarkLow = 260, RemarkHeight = 68;

    Transform? pointedAt;

    public required RectTransform textBox { get; init; }
    public required Label tutText { get; init; }

    /// <summary>A short message that is shown while the player plays on. It covers no part of the toy.</summary>
    public required Label Remark { get; init; }

    public required SceneObject arrowObj { get; init; }

    /// <summary>The point that the hand points at and rotates around.</summary>
    public required RectTransform rectHand { get; init; }

    public required Image tutHandObj { get; init; }
    public required Dimmer dimmer { get; init; }

    /// <summary>The text key of the current message, if there is one.</summary>
    public string? CurrentMessageKey => VisibleLabel?.Get<LocalizedText>()!.key;

    /// <summary>The position in the window that the hand points at, or null while it is hidden.</summary>
    public Vector2? HandPosition => rectHand.Object.Active ? Runtime.Stage.Camera!.ToScreen(rectHand.Position).AsVector2() : null;

    RectTransform RemarkBox => (RectTransform)Remark.Transform.Parent!;

    Label? VisibleLabel => textBox.Object.Active ? tutText : RemarkBox.Object.Active ? Remark : null;

    RectTransform Rect => (RectTransform)Transform;

    public static void Build(Scene scene, UIManager hud)
    {
        var dimmer = Dimmer.Build(scene, BoardOrder.Lessons, darkness: 0.6f, takesTouches: false);
        var view = scene.AddCanvas("Lessons", new Canvas { Order = BoardOrder.Lessons + 1, TakesTouches = false });
        var safeArea = view.Add(Place.Fill(), "SafeArea");
        hud.rectSafeAreas.Add(safeArea);
        var box = safeArea.Add(Place.On(Spot.Bottom, 1000, 252), "Advice");
        box.Object.Add(new Canvas());
        var remark = safeArea.AddRemark("", Place.On(Spot.Bottom, 0, RemarkHeight, y: RemarkLow));
        remark.Transform.Parent!.Object.Add(new Canvas());
        var aim = view.Add(Place.Middle(), "Aim");
        view.Object.Add(new TutorialManager
        {
            textBox = box,
            tutText = box.AddAdvice("", Place.Fill()),
            Remark = remark,
            arrowObj = AddArrow(view),
            rectHand = aim,
            tutHandObj = aim.AddHand(Place.Middle(), size: 330),
            dimmer = dimmer,
        }).HideTut();
    }

    /// <param name="text">The text for a language that has no translation of the key.</param>
    /// <param name="showHigh">Whether to show the text as a short remark above the boosters, instead of in their place.</param>
    public void ShowTutText(string text, string key, bool showHigh)
    {
        textBox.AnchoredPosition = lowTextPos;
        if (CurrentMessageKey == key) return;
        textBox.Object.Active = !showHigh;
        RemarkBox.Object.Active = showHigh;
        var (box, label) = showHigh ? (RemarkBox, Remark) : (textBox, tutText);
        var translation = label.Get<LocalizedText>()!;
        (label.Text, translation.key) = (text, key);
        translation.OnLanguageChange();
        Runtime.Tweens.Kill(box.Object);
        box.LocalScale = new(0.82f);
        box.ScaleTo(1, 0.3f).Ease(Motions.Overshoot);
    }

    public void ShowMagnetText() => ShowTutText(magnetText, keyMagnet, showHigh: false);

    public void ShowHammerText() => ShowTutText(hammerText, keyHammer, showHigh: false);

    public void ShowTutArrow() => arrowObj.Active = true;

    /// <param name="position">A world position on the model or on the UI.</param>
    /// <param name="isHoldAnim">Whether the finger stays down instead of tapping.</param>
    public void ShowHandTut(Vector3 position, bool isHoldAnim)
    {
        pointedAt = null;
        rectHand.LocalPosition = Rect.Project(position);
        rectHand.LocalRotation = Quaternion.Identity;
        rectHand.Object.Active = true;
        tutHandObj.Get<LoopingAnimation>()!.Enabled = !isHoldAnim;
        if (isHoldAnim) tutHandObj.Rect.Shift = new(-8, 24);
    }

    public void HideHandTut()
    {
        rectHand.Object.Active = false;
        pointedAt = null;
        dimmer.Hide();
    }

    public void HideTut()
    {
        textBox.Object.Active = RemarkBox.Object.Active = arrowObj.Active = false;
        HideHandTut();
    }

    /// <summary>Hides the message with this key, unless another one has replaced it.</summary>
    public void HideTut(string key)
    {
        if (CurrentMessageKey == key) HideTut();
    }

    public void LateUpdate()
    {
        if (pointedAt is { Object.IsDestroyed: false }) rectHand.LocalPosition = Rect.Project(pointedAt.Position);
    }

    /// <summary>Adds the arrow, with a hand that drags back and forth along it.</summary>
    static SceneObject AddArrow(RectTransform view)
    {
        var arrow = view.AddShape(new TurnArrow(), Place.Middle(TurnArrow.Width, TurnArrow.Height, y: 250));
        arrow.Object.Add(new Canvas());
        var hand = arrow.Rect.AddPicture("hand", 230, Place.Middle(230, 230, x: 70, y: 150)).Rect;
        hand.Object.Add(new Canvas());
        hand.Object.Add(new LoopingAnimation(1.1f, share => Drag(2 * share - 1)) { Ease = Motions.Sine, IsYoYo = true });
        return arrow.Object;

        void Drag(float side) => hand.Shift = new(230 * side, 50 * side * side);
    }

    /// <summary>
    /// Points at a target with the hand and a spotlight, which follow it wherever it goes. If there is no room below the target, the
    /// hand points from above, coming from the middle of the screen.
    /// </summary>
    void PointAt(Transform target, float radius)
    {
        const float RoomForHand = 720;
        ShowHandTut(target.Position, isHoldAnim: false);
        if (rectHand.LocalPosition.Y - Rect.Min.Y < RoomForHand)
            rectHand.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, rectHand.LocalPosition.X < 0 ? 2 : 3.1f);
        pointedAt = target;
        dimmer.FadeIn();
        dimmer.AddSpotlight(target, radius);
    }
}
