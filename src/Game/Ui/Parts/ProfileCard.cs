namespace Velkora.Game.Ui;

/// <summary>What a profile shows of any player: avatar, name and three facts, one below the other.</summary>
public sealed class ProfileCard
{
    public ProfileCard(RectTransform column)
    {
        AvatarBackground = column.AddShape(ShowcaseLook.Calm).Rect;
        AvatarBackground.Object.Add(new Sizing { Height = 370 });
        Avatar = AvatarBackground.AddAvatar(330);
        NameRow = column.AddRow(22);
        NameRow.Object.Add(new Sizing { Height = 92 });
        Name = NameRow.AddLabel("", Lettering.Plain(62));
        var facts = column.AddColumn(16);
        facts.Object.Get<Column>()!.Stretches = true;
        Level = facts.AddFact("profile_popup_text_level", "", "podium");
        FirstTryWins = facts.AddFact("profile_popup_text_firsttry", "", "star");
        PlayDate = facts.AddFact("profile_popup_text_since", "", "calendar");
    }

    /// <summary>The background of the avatar.</summary>
    public RectTransform AvatarBackground { get; }
    public AvatarIcon Avatar { get; }

    /// <summary>The row with the name. It has room for a button after it.</summary>
    public RectTransform NameRow { get; }
    public Label Name { get; }
    public Label Level { get; }
    public Label FirstTryWins { get; }
    public Label PlayDate { get; }

    public void ShowPlayer(string? name, int frameAvatar)
    {
        Avatar.SetAvatar(frameAvatar);
        Name.Text = PlainName.Of(name);
    }

    /// <param name="playingSince">The player's first day, made by <see cref="DateTimeUtils.ToInt"/>, or 0 if unknown.</param>
    public void ShowFacts(int level, int firstTryWins, int playingSince)
    {
        (Level.Text, FirstTryWins.Text) = ($"{level}", $"{firstTryWins}");
        PlayDate.Text = playingSince > 0 ? DateTimeUtils.IntToString(playingSince) : "–";
    }
}
