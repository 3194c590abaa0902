using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>
/// The header of a team, above its members. It shows the emblem, name and slogan, whether the team is open, and four facts such as its
/// rank.
/// </summary>
public sealed class TeamHeader
{
    public const int MaxSloganLength = 100;
    public const string OpenKey = "pageteam_label_createtab_typeteam_open", ClosedKey = "pageteam_label_createtab_typeteam_close";

    const float EmblemSize = 180;

    static readonly RimmedPlate closed = Plates.Pill.Round(28);
    static readonly RimmedPlate open = new(new(ButtonLook.Green.Lip, 28), closed.Rim) { Shadow = closed.Shadow };

    public readonly Image clanIcon;
    public readonly Label clanNameTxt, sloganTxt, typeTxt, memberNumTxt, rankTxt, scoreTxt, requireLevelTxt;

    public TeamHeader(RectTransform column)
    {
        var head = (RectTransform)column.Add(new Sizing { Height = 190, MinHeight = 190 }).Transform;
        clanIcon = head.AddImage(EmblemSize, Place.On(Spot.Left, EmblemSize, EmblemSize));
        var line = head.AddRow(16, place: Place.Top(84, EmblemSize + 28, 8));
        clanNameTxt = line.AddLabel("", Lettering.Plain(58));
        clanNameTxt.Object.Add(new Sizing { Width = 0, GrowX = 1, Height = 84 });
        typeTxt = line.AddPill(height: 56);
        typeTxt.Object.Add<LocalizedText>();
        sloganTxt = head.AddLabel("", Lettering.Faint(36), Place.Fill(EmblemSize + 28, 94, 0, -12));
        (clanNameTxt.Alignment, sloganTxt.Alignment, sloganTxt.Fit) = (Spot.Left, Spot.TopLeft, TextFit.Wrap);

        var facts = column.AddRow(14, spreads: true);
        memberNumTxt = facts.AddFact("team_text_members", "");
        rankTxt = facts.AddFact("team_text_rank", "");
        scoreTxt = facts.AddFact("team_text_score", "");
        requireLevelTxt = facts.AddFact("team_text_fromlevel", "");
    }

    Shape TypePlate => typeTxt.Transform.Parent!.Object.Get<Shape>()!;

    public void ShowName(int icon, string name, string slogan)
    {
        clanIcon.Picture = MenuSpriteManager.Instance!.GetClanIconSprite(icon);
        clanNameTxt.Text = PlainName.Sanitize(name, PlainName.MaxTeamLength);
        sloganTxt.Text = PlainText.Of(slogan, MaxSloganLength);
    }

    public void ShowFacts(int members, int rank, int score, int requiredLevel)
    {
        (memberNumTxt.Text, rankTxt.Text, requireLevelTxt.Text) = ($"{members}/{TeamEntry.MaxMembers}", $"{rank}", $"{requiredLevel}");
        scoreTxt.WriteNumber(score);
    }

    public void ShowType(bool isPublic)
    {
        (TypePlate.Object.Active, TypePlate.Look) = (true, isPublic ? open : closed);
        typeTxt.Write(isPublic ? OpenKey : ClosedKey);
    }

    /// <summary>Clears everything, for a team that hasn't been read yet.</summary>
    public void Clear()
    {
        ShowName(0, "", "");
        memberNumTxt.Text = rankTxt.Text = scoreTxt.Text = requireLevelTxt.Text = "";
        TypePlate.Object.Active = false;
    }
}
