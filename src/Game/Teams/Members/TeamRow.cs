namespace Velkora.Game.Teams;

/// <summary>Builds a row with a picture, a name above its details, and buttons at the end.</summary>
sealed class TeamRow
{
    public const float Height = 148, PictureSize = 116;

    const float MaxNameHeight = 84;

    public static readonly TextStyle Detail = Lettering.Faint(34);

    public TeamRow()
    {
        var card = Root.AddCard(Height, place: Place.Fill());
        card.Object.Get<Row>()!.Padding = new(22, 0, 26, 4);
        Front = card.AddRow();
        Front.Object.Add(new Sizing { MinWidth = PictureSize });
        var words = card.AddColumn(2, Spot.Left);
        words.Object.Add(new Sizing { Width = 0, GrowX = 1 });
        Name = words.AddLabel("", Lettering.Plain(44));
        Name.Alignment = Spot.Left;
        Name.Object.Add(new Sizing { MaxHeight = MaxNameHeight }); // two lines at full size wouldn't fit in the row
        Details = words.AddRow(8);
        End = card.AddRow(22);
    }

    public RectTransform Root { get; } = Lists.NewRow(Height);
    public RectTransform Front { get; }
    public Label Name { get; }
    public RectTransform Details { get; }
    public RectTransform End { get; }
}

static class EmptyInfos
{
    /// <summary>Adds a notice that can be shown in the middle of a list without rows. It starts hidden.</summary>
    public static SceneObject AddEmptyInfo(this WQItemManagerBase list, string icon, string key)
    {
        var info = ((RectTransform)list.Transform).AddColumn(20, place: Place.Middle(700, 400));
        info.AddPicture(icon, 200);
        info.AddBodyText(key);
        info.Object.Active = false;
        return info.Object;
    }
}
