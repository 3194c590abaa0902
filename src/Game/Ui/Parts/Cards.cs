namespace Velkora.Game.Ui;

/// <summary>Plates that hold contents of their own.</summary>
public static class Cards
{
    /// <summary>Adds a plate whose contents are laid out side by side, such as a row of a list.</summary>
    public static RectTransform AddCard(this RectTransform parent, float height = 132, Plate? look = null, Place? place = null)
    {
        var card = parent.AddShape(look ?? Plates.Card, place).Rect;
        card.Object.Add(new Row { Spacing = 26, Padding = new(30, 0, 30, 0), Alignment = Spot.Left });
        card.Object.Add(new Sizing { Height = height });
        return card;
    }

    /// <summary>Adds one item of a pack: a picture above its amount.</summary>
    public static Label AddTile(this RectTransform parent, string icon, string text, Plate? look = null, float picture = 104)
    {
        var tile = parent.AddShape(look ?? Plates.Card).Rect;
        tile.Object.Add(new Column { Spacing = 2, Padding = new(8, 14, 8, 12) });
        tile.Object.Add(new Sizing { GrowX = 1, MinWidth = picture });
        tile.AddPicture(icon, picture);
        return tile.AddLabel(text, Lettering.Outlined(46, 5, 4, 1.5f));
    }

    /// <summary>Adds a value below its name or, with an icon, beside it.</summary>
    public static Label AddFact(this RectTransform parent, string key, string value, string icon = "")
    {
        var fact = parent.AddShape(Plates.Fact).Rect;
        if (icon == "")
        {
            fact.Object.Add(new Column { Spacing = 4, Padding = new(12, 0) });
            fact.Object.Add(new Sizing { Height = 124, GrowX = 1 });
            fact.AddText(key, Lettering.Faint(30));
            return fact.AddLabel(value, Lettering.Plain(44));
        }
        fact.Object.Add(new Row { Spacing = 24, Padding = new(20, 0, 30, 0) });
        fact.Object.Add(new Sizing { Height = 96 });
        fact.AddPicture(icon, 72);
        fact.AddText(key, Lettering.FactName);
        fact.AddSpacer();
        return fact.AddLabel(value, Lettering.Plain(48));
    }

    /// <summary>Adds a score, for the end of a row.</summary>
    public static Label AddScore(this RectTransform parent, string icon, string text)
    {
        var score = parent.AddShape(Plates.Score).Rect;
        score.Object.Add(new Row { Spacing = 10, Padding = new(12, 0, 22, 0) });
        score.Object.Add(new Sizing { Height = 70 });
        if (icon != "") score.AddPicture(icon, 54);
        return score.AddWord(text, Lettering.Plain(42));
    }

    /// <summary>Adds a line between two parts of a sheet.</summary>
    public static Shape AddDivider(this RectTransform parent)
    {
        var rule = parent.AddShape(new Plate(Palette.Rule, 3));
        rule.Object.Add(new Sizing { Height = 6 });
        return rule;
    }

    /// <summary>Adds a player's avatar, with a frame if the player has one.</summary>
    public static RectTransform AddFramedAvatar(this RectTransform parent, string avatar, string frame, float size, Place? place = null)
    {
        var face = parent.Add(place ?? Place.Middle(size, size), "Face");
        float share = frame == "" ? 0.88f : 0.72f;
        face.AddPicture($"avatars/{avatar}", size * share);
        if (frame != "") face.AddPicture($"frames/{frame}", size);
        return face;
    }
}
