namespace Velkora.Game.Ui;

/// <summary>
/// Hills with a windmill, under a sun that is a screw. The landscape is as tall as the window and continues on both sides. Things
/// placed in it keep their position in the picture.
/// </summary>
public sealed class Landscape : Component, IResized
{
    static readonly Vector2 drawnSize = new(Screen.UnitsWide, Screen.ReferenceHeight);

    /// <summary>The picture in the middle. Use <see cref="At"/> to place things on it.</summary>
    public required RectTransform Picture { get; init; }

    /// <param name="isAnimated">Whether the clouds drift, and the sun and the sails turn.</param>
    public static Landscape Build(RectTransform parent, bool isAnimated)
    {
        var hills = parent.AddShape(Panorama.Hills, Place.Fill()).Rect;
        var picture = hills.Add(Place.View, "Picture");
        Turn(Add("sun-cross", 742, 642, 140, 140), seconds: 70);
        Drift(Add("cloud", 377, 330, 250, 160), by: 110, seconds: 23);
        Drift(Add("cloud", 683, 422, 180, 115), by: -90, seconds: 17);
        Drift(Add("cloud", 321, 590, 155, 99), by: 130, seconds: 29);
        Turn(Add("sails", 318, 757, 178, 178), seconds: 14);
        return hills.Object.Add(new Landscape { Picture = picture });

        RectTransform Add(string name, float x, float y, float width, float height) =>
            picture.AddPicture($"pages/{name}", 0, ScaledAt(x, y, width, height)).Rect;

        void Turn(RectTransform thing, float seconds)
        {
            if (isAnimated) thing.Object.Add(new LoopingAnimation(seconds, Show));

            void Show(float share) => thing.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.Tau * share);
        }

        void Drift(RectTransform cloud, float by, float seconds)
        {
            if (isAnimated)
                cloud.Object.Add(new LoopingAnimation(2 * seconds, share => cloud.Shift = new(by * MathF.Sin(MathF.Tau * share), 0)));
        }
    }

    /// <summary>
    /// Returns the place for something of a fixed size, centred on a point of the picture. The point is measured from the upper left.
    /// </summary>
    public static Place At(float x, float y, float width, float height) =>
        new(ToFraction(x, y), ToFraction(x, y), new(0.5f), Vector2.Zero, new(width, height));

    /// <summary>Returns the place for something that is part of the picture and grows with it.</summary>
    static Place ScaledAt(float x, float y, float width, float height) =>
        new(ToFraction(x - width / 2, y + height / 2), ToFraction(x + width / 2, y - height / 2), new(0.5f), Vector2.Zero, Vector2.Zero);

    public void OnResized() => Picture.SizeDelta = new(((RectTransform)Transform).Size.Y * drawnSize.X / drawnSize.Y, 0);

    protected override void OnCreate() => OnResized();

    static Vector2 ToFraction(float x, float y) => new(x / drawnSize.X, 1 - y / drawnSize.Y);
}
