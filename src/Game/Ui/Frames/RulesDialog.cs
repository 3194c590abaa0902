namespace Velkora.Game.Ui;

/// <summary>Explains an event in a few pictures, each with a sentence.</summary>
public sealed class RulesDialog : Dialog
{
    const float TileSize = 240;

    public RulesDialog(string title, params ReadOnlySpan<(string Picture, string Key)> rules) : base(title)
    {
        Body.Object.Get<Column>()!.Spacing = 34;
        foreach (var (picture, key) in rules)
        {
            if (Body.Children.Count > 0) Body.AddDivider();
            var rule = Body.Add(new Sizing { Height = TileSize });
            var line = (RectTransform)rule.Transform;
            line.AddShape(ShowcaseLook.Calm, Place.Left(TileSize)).Rect.AddPicture(picture, 190);
            var words = line.AddBodyText(key, Place.Fill(TileSize + 40, 0, 0, 0));
            words.Alignment = Spot.Left;
        }
    }
}
