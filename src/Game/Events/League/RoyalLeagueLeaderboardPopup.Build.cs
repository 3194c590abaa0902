namespace Velkora.Game.Events;

partial class RoyalLeagueLeaderboardPopup
{
    const float ChestSize = 250;

    /// <summary>How far the panel with the prize overlaps the list above it.</summary>
    const float Overlap = 50;

    public static RoyalLeagueLeaderboardPopup Build()
    {
        var frame = new Page(LeaguePopups.Title);
        frame.Body.Place = Place.Fill(40, Page.HeadHeight - 14, 40, 24);
        frame.Body.Object.Get<Column>()!.Spacing = 20;
        var corner = Place.On(Spot.TopLeft, 116, 116, 36, 40);
        var info = frame.Head.AddButton(ButtonLook.Violet, icon: "info", size: ButtonSize.Square, place: corner);
        var time = frame.Body.AddRow().AddPill("", "clock", 64);
        var multiplier = LeagueMultiplier.Build(frame.Body);
        var list = frame.Body.AddRanking(new RoyalLeagueItemManager { itemTemplate = RoyalLeagueItem.BuildRow });

        var offline = ((RectTransform)list.Transform).AddColumn(30, place: Place.Fill(100, 0, 100, 200));
        offline.AddPicture("wifi-off", 240);
        offline.AddBodyText("league_popup_text_offline");

        var wrapper = frame.Body.Add(new Column { Stretches = true, Padding = new(0, -Overlap, 0, 10) });
        var panel = ((RectTransform)wrapper.Transform).AddShape(PanelLook.Violet.Plate).Rect;
        panel.Object.Add(new Canvas());
        panel.Object.Add(new Column { Stretches = true, Spacing = 36, Padding = new(110, ChestSize * 0.66f, 110, 56) });
        panel.AddShape(Sparkles.Some, Place.Top(150));
        var prize = panel.AddImage(ChestSize, Place.On(Spot.Top, ChestSize, ChestSize, y: -ChestSize * 0.38f));
        var place = panel.AddText("league_popup_text_place", Lettering.Title.On(PanelLook.Violet.Edge));
        return frame.Finish(new RoyalLeagueLeaderboardPopup
        {
            itemManager = list,
            multiplier = multiplier.Object,
            offlineNotice = offline.Object,
            rectClaimBG = (RectTransform)wrapper.Transform,
            prizeIcon = prize,
            txtDescriptChangeL = place.Get<LocalizedText>(),
            claimBtn = panel.AddButton(ButtonLook.Green, EventCountdown.Claim, size: ButtonSize.Large),
            btnInfo = info,
        }.WithTimeLabel(time));
    }
}
