namespace Velkora.Game.Teams;

/// <summary>The field for whether a team is open or closed. It starts as closed, and both arrows toggle it.</summary>
public sealed class UI_TeamType : Component
{
    public required Button btnPrev, btnNext;
    public required LocalizedText txtTeamType;

    public bool IsPublic
    {
        get;
        set
        {
            field = value;
            txtTeamType.Show(value ? TeamHeader.OpenKey : TeamHeader.ClosedKey);
        }
    }

    public static UI_TeamType Build(RectTransform parent)
    {
        var row = parent.AddRow(20);
        var previous = row.AddButton(ButtonLook.Violet, icon: "previous", size: ButtonSize.Round(104));
        var plate = row.AddShape(Plates.Field);
        plate.Object.Add(new Sizing { Height = 104, GrowX = 1 });
        return row.Object.Add(new UI_TeamType
        {
            btnPrev = previous,
            btnNext = row.AddButton(ButtonLook.Violet, icon: "next", size: ButtonSize.Round(104)),
            txtTeamType = plate.Rect.AddText(TeamHeader.ClosedKey, Lettering.Plain(44), Place.Fill(20, 0, 20, 0)).Get<LocalizedText>()!,
        });
    }

    public void TogglePublic()
    {
        if (!Runtime.Pointers.IsSecondClick) IsPublic = !IsPublic; // otherwise a double click would change nothing
    }

    protected override void OnCreate()
    {
        Listen(btnPrev.Clicked, TogglePublic);
        Listen(btnNext.Clicked, TogglePublic);
    }
}
