namespace Velkora.Game.Ui;

// What a tutorial shows on top of the screen.
public sealed partial class WQTutorialManager
{
    const float HoleRadius = 56;

    public static WQTutorialManager Build()
    {
        var root = new SceneObject("Tutorials", transform: new RectTransform());
        var canvas = root.Add(new Canvas { FillsWindow = true });
        var dim = canvas.Rect.Add(Place.Fill(), new TouchArea());
        var overlay = AddLayer(dim.Rect, Place.Fill(), "Shade").Object.Add(new DimOverlay { Tint = Palette.Night, TakesTouches = false });
        var lifted = AddLayer(dim.Rect, Place.View, "Lifted");
        var view = AddLayer(canvas.Rect, Place.View, "View");

        var hole = AddHole(view);
        overlay.Holes.Add((hole, HoleRadius));
        var dialog = AddLayer(view, Place.Middle(980, 232), "Dialog");
        var group = dialog.Object.Add(new CanvasGroup());
        var finger = view.Add(Place.Middle(), "Hand");
        var skipPlace = Place.On(Spot.BottomRight, 230, 92, 44, 60);
        return root.Add(new WQTutorialManager
        {
            tutData = ResourceManager.Get<TutData>(),
            Canvas = canvas,
            blockRaycast = dim,
            shade = overlay.Object.Add(new CanvasGroup()),
            liftedLayer = lifted,
            mask = hole,
            dialogRect = dialog,
            txtDialog = dialog.AddAdvice("", Place.Fill()),
            dialogAnimation = dialog.Object.Add(new Animator(Motions.Show(group, "DialogShow"), Motions.Hide(group, "DialogHide"))),
            tapToContinueTxt = AddTapToContinue(view),
            skipButton = view.AddButton(ButtonLook.Plain, "tutmanager_button_skip", size: ButtonSize.Small, place: skipPlace),
            hand = finger,
            handSpine = AddFinger(finger),
        });
    }

    static RectTransform AddLayer(RectTransform parent, Place place, string name) => parent.Add(place, name).Object.Add<Canvas>().Rect;

    /// <summary>Adds the white rim of the hole, with a fainter one that pulses around it.</summary>
    static RectTransform AddHole(RectTransform view)
    {
        const float HaloMargin = 10;
        var hole = view.AddShape(new Plate(Color.Clear, HoleRadius) { Edge = new(8, Color.White) }).Rect;
        var halo = new Plate(Color.Clear, HoleRadius + HaloMargin) { Edge = new(12, Color.White.WithAlpha(0.45f)) };
        var light = hole.AddShape(halo, Place.Fill(-HaloMargin)).Object.Add(new CanvasGroup());
        light.Object.Add(new LoopingAnimation(0.6f, share => light.Alpha = 1 - 0.8f * share) { Ease = Motions.Sine, IsYoYo = true });
        return hole;
    }

    static RectTransform AddTapToContinue(RectTransform view)
    {
        var words = view.AddPill(height: 84);
        words.Object.Add(new LocalizedText { key = "prizespawn_popup_text_taptocontinue" });
        return (RectTransform)words.Transform.Parent!;
    }

    static Animator AddFinger(RectTransform tip)
    {
        const float Size = 240;
        var picture = tip.AddPicture("hand", Size, Place.Middle(Size, Size, x: 0.31f * Size, y: 0.48f * Size + 24)).Rect;
        picture.Object.Add<Canvas>();
        return picture.Object.Add(new Animator(Tap(new(Tapping, 1) { Loops = true }), Tap(new(OneTap, 1))));

        Clip Tap(Clip clip) => clip.Shift(picture, Motions.Sine, (0, Vector2.Zero), (0.5f, new(-8, 24)), (1, Vector2.Zero));
    }
}
