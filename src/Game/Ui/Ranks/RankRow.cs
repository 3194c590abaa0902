namespace Velkora.Game.Ui;

/// <summary>
/// The looks of a row. 0 to 2 are for the first three ranks, 3 is for all others, and these are for the player's own row.
/// </summary>
public enum RankBG { UserTopRank = 4, UserOutRank = 5 }

/// <summary>
/// Builds the standard row for a player or a team in a ranking: medal or rank, picture, name above a second line, and score. The
/// builder of the actual row takes the parts it needs to fill, and ends with <see cref="Finish"/>.
/// </summary>
public sealed class RankRow
{
    public const float Height = 132;

    /// <summary>The number of ranks that have a medal.</summary>
    public const int Medals = 3;

    const float FaceSize = 112, MedalSize = 96, MaxNameHeight = 74, MaxDetailHeight = 51;

    /// <param name="scoreIcon">The icon before the score, or an empty string.</param>
    /// <param name="isTeam">
    /// Whether the row shows a team. It then has an <see cref="Emblem"/> instead of an <see cref="Avatar"/>,
    /// and a people icon before its second line.
    /// </param>
    public RankRow(string scoreIcon = "trophy", bool isTeam = false)
    {
        var plate = Root.AddShape(Plates.Card, Place.Fill());
        Selected = Root.AddShape(Plates.Selected, Place.Fill());
        Selected.Object.Active = false;
        var line = Root.AddRow(14, place: Place.Fill(18, 0, 24, 0));
        var place = line.Add(Place.Middle(MedalSize, MedalSize), "Rank");
        place.Object.Add(new Sizing { MinWidth = MedalSize });
        Rank = place.AddLabel("", Lettering.Heading, Place.Fill());
        Medal = Switcher(place.AddImage(MedalSize), Art.Find("medal-1"), Art.Find("medal-2"), Art.Find("medal-3"));
        if (isTeam) Emblem = line.AddImage(FaceSize);
        else Avatar = line.AddAvatar(FaceSize);
        var words = line.AddColumn(0, Spot.Left);
        words.Object.Add(new Sizing { Width = 0, GrowX = 1 });
        words.Object.Get<Column>()!.Padding = new(8, 0, 0, 0);
        Name = words.AddLabel("", Lettering.Plain(44));
        var secondLine = isTeam ? words.AddRow(10) : words;
        if (isTeam) secondLine.AddPicture("people", 44);
        Detail = secondLine.AddLabel("", Lettering.Faint(30));
        Name.Alignment = Detail.Alignment = Spot.Left;
        // Long text shrinks until two lines fit into this height. That keeps it legible, and clear of the rows around.
        Name.Object.Add(new Sizing { MaxHeight = MaxNameHeight });
        Detail.Object.Add(new Sizing { MaxHeight = MaxDetailHeight });
        Extra = line.AddRow(14);
        Score = line.AddScore(scoreIcon, "");
        var scorePlate = Score.Object.GetAbove<Shape>()!;
        scorePlate.Get<Sizing>()!.MinWidth = scoreIcon == "" ? 180 : 216; // so that the prizes line up
        Background = Switcher(plate, [.. Plates.Podium, Plates.Card, Plates.Own]);
        var onGreen = ButtonLook.Green.Edge;
        States =
        [
            Switcher(scorePlate, Looks<ILook?>(Plates.Score, Plates.OwnScore)),
            Switcher(Selected, Looks<ILook?>(Plates.Selected, Plates.Invisible)),
            Switcher(Rank, Lettering.Heading.On(onGreen)),
            Switcher(Name, Lettering.Outlined(44, 5, 3, 1).On(onGreen)),
            Switcher(Detail, Lettering.White(30)),
            Switcher(Score, Lettering.White(42)),
        ];
    }

    public RectTransform Root { get; } = Lists.NewRow(Height);
    public SpriteChange Background { get; }
    public SpriteChange Medal { get; }
    public Label Rank { get; }
    public AvatarIcon? Avatar { get; }
    public Image? Emblem { get; }
    public Label Name { get; }

    /// <summary>The line below the name: a team, a level, or the number of members.</summary>
    public Label Detail { get; }

    /// <summary>Space before the score, for a prize or a crown.</summary>
    public RectTransform Extra { get; }

    public Label Score { get; }

    /// <summary>Everything that changes its look along with the <see cref="Background"/>.</summary>
    public StateChange[] States { get; }

    Shape Selected { get; }

    /// <summary>Returns the state with the look for a rank.</summary>
    public static int LookOf(int rank, bool isOwn) => isOwn ? (int)RankBG.UserTopRank : Math.Clamp(rank - 1, 0, Medals);

    /// <summary>Shows a medal for the first three ranks, and the number for all others.</summary>
    public static void ShowRank(int rank, Label? number, SpriteChange? medal)
    {
        number?.Text = $"{rank}";
        number?.Enabled = rank > Medals || medal == null;
        medal?.ChangeState(Math.Clamp(rank - 1, 0, Medals - 1));
        medal?.Object.Active = rank <= Medals;
    }

    /// <summary>Fills in the row, except for its picture and the <see cref="Extra"/> space.</summary>
    public void Show(int rank, string name, string? detail, int score, bool isOwn = false)
    {
        ShowRank(rank, Rank, Medal);
        Name.Text = name;
        Score.WriteNumber(score);
        Detail.ShowIfAny(detail);
        Background.ChangeState(LookOf(rank, isOwn));
        foreach (var state in States) state.ChangeState(LookOf(rank, isOwn));
    }

    public T Finish<T>(T row) where T : WQItemBase
    {
        row.itemBgStates = [Root.Object.Add(new GameObjectChange { gameObjects = [null, Selected.Object] })];
        row.useHighlight = true;
        return Root.FinishRow(row);
    }

    static T[] Looks<T>(T others, T own) => [others, others, others, others, own];

    static SpriteChange Switcher(Graphic graphic, params ILook?[] looks) =>
        graphic.Object.Add(new SpriteChange { image = graphic, sprites = looks });

    static TextChange Switcher(Label label, TextStyle own) =>
        label.Object.Add(new TextChange { text = label, fontMaterials = Looks(label.Style, own) });
}
