namespace Velkora.Game.Events;

/// <summary>
/// The number of a stage in the Book of Treasure, on the line that connects the stages. Both turn gold once the stage is completed.
/// </summary>
public sealed class BoTNumber : NumberItemBase
{
    const float Disc = 140;

    public SpriteChange? path;
    public TextChange? textChange;
    public required SceneObject stageFx;

    public static BoTNumber Build(RectTransform row, Place place)
    {
        var root = row.Add(place, "Number");
        var trackLine = root.AddShape(Plates.TrackLine, Place.Middle(28, BoTItem.Height + 2));
        var disc = root.AddShape(Plates.Step, Place.Middle(Disc, Disc, y: -8));
        var number = disc.Rect.AddLabel("", Lettering.Title, Place.Fill(12));
        var round = ButtonSize.Round(Disc);
        return root.Object.Add(new BoTNumber
        {
            numberTxt = number,
            numberStates = [Looks(disc, ButtonLook.Violet.Plate(round), ButtonLook.Gold.Plate(round))],
            path = Looks(trackLine, new(Palette.FrostLip, 0), Plates.TrackProgress with { Radius = 0 }),
            textChange = number.Object.Add(
                new TextChange { text = number, fontMaterials = [Lettering.Title, Lettering.Title.On(Palette.GoldEdge)] }),
            stageFx = disc.Rect.AddSparkles().Object,
        });

        static SpriteChange Looks(Shape shape, Plate ahead, Plate passed) =>
            shape.Object.Add(new SpriteChange { image = shape, sprites = [ahead, passed] });
    }

    public override void SetData(NumberItemDataBase data)
    {
        base.SetData(data);
        path?.ChangeState(data.unlocked ? 1 : 0);
        textChange?.ChangeState(data.unlocked ? 1 : 0);
    }

    public void ActiveStageFx(bool value) => stageFx.Active = value;
}
