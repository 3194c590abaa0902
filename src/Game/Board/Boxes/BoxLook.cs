namespace Velkora.Game.Board;

/// <summary>How a box looks and moves: its body, the lid that closes over its screws, and the padlock of a locked place.</summary>
public sealed class BoxLook : Component
{
    public const float Width = 228, Height = 144, HoleRadius = 30;

    const float CloseTime = 0.22f, SettleTime = 0.24f, LeaveTime = 0.4f, ArriveTime = 0.34f;

    /// <summary>How far a box moves up to be off-screen.</summary>
    const float Away = 560;

    MyColor color;

    public required SingleTouchButton Button { get; init; }
    public required Shape Face { get; init; }
    public required Shape Lid { get; init; }
    public required SceneObject Lock { get; init; }
    public required SceneObject BuyIcon { get; init; }
    public required SceneObject AdIcon { get; init; }
    public required RectTransform[] Holes { get; init; }

    /// <summary>Whether the padlock shows that the player can watch an ad to open the box.</summary>
    public bool ShowsAd { set { AdIcon.Active = value; BuyIcon.Active = !value; } }

    RectTransform Rect => (RectTransform)Transform;

    /// <summary>Returns the centre of a hole, relative to the top left corner of the face.</summary>
    public static Vector2 HoleAt(int index) => new(46 + 68 * index, 78);

    public static BoxLook Build(RectTransform box)
    {
        var frame = box.Add(Place.Fill(), "Frame");
        frame.Object.Add(new Canvas { Order = BoardOrder.Strips });
        var face = frame.AddShape(BoxColorHelper.GetEmptyBoxSprite(), Place.Fill());
        var holes = new RectTransform[Box.Capacity];
        for (int i = 0; i < holes.Length; i++)
        {
            var at = HoleAt(i);
            holes[i] = frame.Add(Place.At(at.X - HoleRadius, at.Y - HoleRadius, 2 * HoleRadius, 2 * HoleRadius), "Hole");
        }
        var cover = frame.Add(Place.Top(Height) with { Pivot = new(0.5f, 1), Position = default }, "Cover");
        cover.Object.Active = false;
        cover.Object.Add(new Canvas { Order = BoardOrder.Lids });

        var padlock = frame.AddPicture("lock", 104, Place.At(62, 24, 104, 104));
        var buy = padlock.Rect.AddShape(new PlusMark(), Place.At(109, 79, 50, 50));
        var ad = padlock.Rect.AddPicture("film", 60, Place.At(104, 74, 60, 60));
        ad.Object.Active = false;
        return frame.Object.Add(new BoxLook
        {
            Button = frame.Add(Place.Fill(), new SingleTouchButton()),
            Face = face,
            Lid = cover.AddShape(new BoxLid(default), Place.Fill()),
            Holes = holes,
            Lock = padlock.Object,
            BuyIcon = buy.Object,
            AdIcon = ad.Object,
        });
    }

    public void Show(BoxState state, MyColor color)
    {
        this.color = color;
        Face.Look = state switch
        {
            BoxState.ACTIVE => BoxColorHelper.GetBoxSprite(color)!,
            BoxState.LOCKED => BoxColorHelper.GetLockedBoxSprite(),
            _ => BoxColorHelper.GetEmptyBoxSprite(),
        };
        Lock.Active = state == BoxState.LOCKED;
        Button.Enabled = state != BoxState.EMPTY;
        Lid.Rect.Parent!.Object.Active = false;
        Runtime.Tweens.Kill(Object);
        Rect.Shift = default;
        Rect.LocalScale = Vector3.One;
    }

    /// <summary>Closes the lid, starting from its top edge, and makes the box dip a little.</summary>
    public void Close()
    {
        var cover = Lid.Rect.Parent!;
        Lid.Look = BoxColorHelper.GetCoverSprite(color)!;
        cover.LocalScale = new(1, 0.2f, 1);
        cover.Object.Active = true;
        cover.ScaleTo(1, CloseTime).Ease(Ease.OutCubic).Then(() => Slide(0, -8, SettleTime / 2, Ease.OutQuad).YoYo(2));
    }

    public void Leave() => Slide(0, Away, LeaveTime, Ease.InBack);

    public void Arrive() => Slide(Away / 2, 0, ArriveTime, Ease.OutBack);

    Tween Slide(float from, float to, float seconds, Ease ease) =>
        Runtime.Tweens.Value(from, to, seconds, height => Rect.Shift = new(0, height), Object).Ease(ease);
}
