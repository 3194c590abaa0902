using Velkora.Game.Home;

namespace Velkora.Game.Teams;

/// <summary>The team's page. For now it says that teams come later.</summary>
public sealed class MenuTeam : MenuPage
{
    static readonly (string Avatar, string Frame, float X, float Y)[] mates =
        [("fox", "gold", -290, -170), ("owl", "silver", 290, -170), ("frog", "wood", -290, 170), ("koala", "season", 290, 170)];

    public static MenuTeam Build(RectTransform page)
    {
        page.AddText("home_tab_team", Lettering.Outlined(84, 9, 7, 2), Place.Top(120, 170, 30, 170));
        var card = page.AddShape(Plates.Card with { Radius = 56 }, Place.Middle(1000, 1180, y: -30)).Rect;
        var ground = card.AddShape(ShowcaseLook.Calm, Place.Top(660, 36, 36, 36)).Rect;
        foreach (var (avatar, frame, x, y) in mates)
        {
            for (float share = 0.44f; share < 0.7f; share += 0.08f)
                ground.AddShape(new Oval(Palette.VioletHi), Place.Middle(14, 14, x * share, y * share));
            ground.AddFace(avatar, frame, 210, Place.Middle(210, 210, x, y));
        }
        ground.AddPicture("team-01", 300);
        foreach (float x in new[] { -290, 290 }) ground.AddPicture("heart", 84, Place.Middle(84, 84, x));

        card.AddText("team_text_playtogether", Lettering.Plain(64), Place.Top(90, 40, 740, 40));
        card.AddText("team_text_later", Lettering.Faint(46), Place.Top(150, 90, 830, 90)).Fit = TextFit.WrapEvenly;
        var pill = card.AddPill("", "clock", 92, Place.On(Spot.Bottom, 300, 92, y: 66));
        pill.Object.Add(new LocalizedText { key = "designPopup_text_item_comingsoon" });
        return page.Object.Add(new MenuTeam());
    }

    public override void OnActive() { }
}
