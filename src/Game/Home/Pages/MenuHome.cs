using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

/// <summary>The page that opens first, with the path through the hills to the next levels, the event icons beside it, and Play.</summary>
public sealed class MenuHome : MenuPage
{
    const float ColumnWidth = 190, ColumnTop = 220, ColumnBottom = 500;

    /// <summary>The columns for the icons, on both sides.</summary>
    public required RectTransform leftIcons, rightIcons;
    public required EventManager eventManager;
    public required DailyRewardInfo dailyRewardInfo;

    public required RectTransform playArea;
    public required Button btnPlay;
    public required LocalizedText localTxtPlay;

    /// <summary>Switches between "Normal" and, in the league, "TrophyCup".</summary>
    public required StateChangeManager levelState;

    public static MenuHome Build(RectTransform page)
    {
        AddLandscape(page.Object.GetAbove<Canvas>()!.Rect);
        var area = AddSlidingArea(page, Place.On(Spot.Bottom, 640, 184, y: 286), "Play");
        var play = area.AddButton(ButtonLook.Green, size: ButtonSize.Large, place: Place.Fill()).TrackedAs(ButtonID.Play);
        var crown = play.AddPicture("crown");
        var label = play.AddText("level_button_home").Get<LocalizedText>()!;
        label.replaceValueFirst = $"{PlayerStatus.Instance.Level}";

        var state = area.Object.Add(new StateChangeManager());
        state.When("Normal").Hide(crown);
        state.When("TrophyCup").Show(crown);

        var left = AddSlidingArea(page, Place.Left(ColumnWidth, 12, ColumnTop, ColumnBottom), "Left");
        var right = AddSlidingArea(page, Place.Right(ColumnWidth, ColumnTop, 12, ColumnBottom), "Right");
        var login = DailyRewardInfo.Build(right);
        var events = EventManager.Build(page, left, right);
        StarterPackHomeIcon.Build(right).Setup();
        RemoveAdsHomeIcon.Build(right).Setup();
        return page.Object.Add(new MenuHome
        {
            leftIcons = left,
            rightIcons = right,
            eventManager = events,
            dailyRewardInfo = login,
            playArea = area,
            btnPlay = play,
            localTxtPlay = label,
            levelState = state,
        });
    }

    public override void OnActive() { }

    /// <summary>Adds the landscape behind everything else on the page. It stays in place when a banner moves the rest up.</summary>
    static void AddLandscape(RectTransform sheet)
    {
        var landscape = Landscape.Build(sheet, isAnimated: true);
        landscape.Transform.SiblingIndex = 0;
        landscape.Object.Add<ClipArea>();
        var picture = landscape.Picture;
        LevelGroup.Build(picture);
        AddButterfly(picture, Landscape.At(270, 1260, 60, 60), new(120, 60), seconds: 19);
        AddButterfly(picture, Landscape.At(830, 1190, 46, 46), new(-90, 44), seconds: 23);
    }

    /// <summary>Adds a butterfly that flutters along a horizontal figure of eight.</summary>
    static void AddButterfly(RectTransform picture, Place place, Vector2 reach, float seconds)
    {
        const float BeatsPerSecond = 3;
        var butterfly = picture.AddPicture("pages/butterfly", 0, place).Rect;
        butterfly.Object.Add(new LoopingAnimation(seconds, share =>
        {
            float angle = MathF.Tau * share, beat = MathF.Sin(angle * seconds * BeatsPerSecond);
            butterfly.Shift = reach * new Vector2(MathF.Sin(angle), MathF.Sin(2 * angle)) + new Vector2(0, 3 * beat);
            butterfly.LocalScale = new(0.7f + 0.3f * beat, 1, 1);
            butterfly.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -0.6f * MathF.Sign(reach.X) * MathF.Cos(angle));
        }));
    }

    static RectTransform AddSlidingArea(RectTransform page, Place place, string name) => page.Add(place, name).Object.Add<Canvas>().Rect;
}
