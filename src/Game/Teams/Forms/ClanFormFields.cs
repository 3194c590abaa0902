namespace Velkora.Game.Teams;

/// <summary>
/// The card that the forms for creating and changing a team share: the emblem, four fields, and the button with the price.
/// </summary>
public sealed class ClanFormFields
{
    public readonly Image clanIcon;
    public readonly TextField clanNameInput, clanSloganInput;
    public readonly UI_RequiredLevel requiredLevel;
    public readonly UI_TeamType teamType;
    public readonly Button btnIcon, btnSend;

    /// <param name="action">The key of the button's text, which is followed by the price.</param>
    public ClanFormFields(RectTransform content, string action)
    {
        Card = content.AddShape(Plates.Card with { Radius = 56 }, PlaceOf(overBanner: false)).Rect;
        Card.Object.Add(new Column { Stretches = true, Spacing = 40, Padding = new(36, 36, 36, 60) });
        EmblemPanel = Card.AddShape(ShowcaseLook.Calm).Rect;
        EmblemPanel.Object.Add(new Row { Spacing = 50 });
        EmblemPanel.Object.Add(new Sizing { Height = 250, GrowY = 1 });
        clanIcon = EmblemPanel.AddImage(230);
        btnIcon = EmblemPanel.AddButton(ButtonLook.Violet, "team_button_icon", "edit", ButtonSize.Small with { Height = 112, Radius = 40 });

        clanNameInput = Card.AddFormLine("team_text_name").AddField("team_text_namehint");
        clanSloganInput = Card.AddFormLine("team_text_slogan").AddField("team_text_sloganhint");
        (clanNameInput.MaxLength, clanSloganInput.MaxLength) = (ClanForm.MaxNameLength, TeamHeader.MaxSloganLength);
        requiredLevel = UI_RequiredLevel.Build(Card.AddFormLine("team_text_fromlevel"));
        var level = requiredLevel.inputRequiredLevel;
        (clanNameInput.Next, clanSloganInput.Next, level.Next) = (clanSloganInput, level, clanNameInput);
        clanNameInput.Shortcut = Key.Tab;
        teamType = UI_TeamType.Build(Card.AddFormLine("team_text_type"));

        Card.Add(new Sizing { Height = 10 });
        btnSend = Card.AddButton(ButtonLook.Green, action, size: ButtonSize.Medium with { Height = 164, Radius = 54 });
        btnSend.AddPicture("coin");
        btnSend.AddLabel().WriteNumber(ClanForm.Cost);
        level.Submitted.Add(_ => level.Runtime.Pointers.Select(null)); // Enter doesn't send the form, as the type comes next
    }

    public RectTransform Card { get; }

    /// <summary>The panel with the emblem and the button to change it.</summary>
    public RectTransform EmblemPanel { get; }

    public static Place PlaceOf(bool overBanner) => Place.Top(overBanner ? 1180 : 1260, TeamTabs.Margin, 36, TeamTabs.Margin);

    /// <summary>Returns the contents of the form. Spaces around the texts are removed, as the backend does the same.</summary>
    public TeamDraft Read(int icon) =>
        new(clanNameInput.Text.Trim(), icon, clanSloganInput.Text.Trim(), teamType.IsPublic, requiredLevel.RequiredLevel);

    public void ShowIcon(int icon) => clanIcon.Picture = MenuSpriteManager.Instance!.GetClanIconSprite(icon);
}

static class FormLines
{
    /// <summary>Adds a line with a label on the left. What is added to the result fills the rest of the line.</summary>
    public static RectTransform AddFormLine(this RectTransform column, string key)
    {
        var line = column.AddRow(20);
        line.Object.Get<Row>()!.Padding = new(20, 0, 0, 0);
        var name = line.AddText(key, Lettering.FactName);
        name.Alignment = Spot.Left;
        name.Object.Add(new Sizing { Width = 270, MinWidth = 270 });
        var rest = line.AddRow(spreads: true);
        rest.Object.Add(new Sizing { Width = 0, GrowX = 1 });
        return rest;
    }
}
