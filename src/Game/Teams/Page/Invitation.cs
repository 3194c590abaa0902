namespace Velkora.Game.Teams;

/// <summary>Tells players without a team why they should join one.</summary>
static class Invitation
{
    static readonly (string Avatar, string Frame, float X, float Y)[] mates =
        [("fox", "gold", -310, -170), ("owl", "silver", 310, -170), ("frog", "wood", -310, 170), ("koala", "season", 310, 170)];

    /// <summary>Adds a card that fills the parent. The caller still has to add its button.</summary>
    public static RectTransform AddInvitation(this RectTransform parent)
    {
        var card = parent.AddShape(Plates.Card with { Radius = 56 }, Place.Fill(TeamTabs.Margin, 36, TeamTabs.Margin, 100)).Rect;
        card.Object.Add(new Column { Stretches = true, Spacing = 44, Padding = new(36, 36, 36, 64) });
        var ground = card.AddShape(ShowcaseLook.Calm).Rect;
        ground.Object.Add(new Sizing { Height = 580, GrowY = 1 });
        foreach (var (avatar, frame, x, y) in mates)
        {
            for (float share = 0.44f; share < 0.7f; share += 0.08f)
                ground.AddShape(new Oval(Palette.VioletHi), Place.Middle(14, 14, x * share, y * share));
            ground.AddFramedAvatar(avatar, frame, 210, Place.Middle(210, 210, x, y));
        }
        ground.AddPicture("team-01", 300);
        foreach (float x in new[] { -310, 310 }) ground.AddPicture("heart", 84, Place.Middle(84, 84, x));

        var words = card.AddColumn();
        words.Object.Get<Column>()!.Stretches = true;
        words.AddText("team_text_playtogether", Lettering.Plain(64));
        words.AddText("team_text_invitation", Lettering.Faint(46)).Fit = TextFit.WrapEvenly;
        return card;
    }
}
