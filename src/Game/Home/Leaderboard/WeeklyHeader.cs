using Velkora.Game.Events;

namespace Velkora.Game.Home;

/// <summary>The band below the podium. It shows when the weekly leaderboard unlocks, how it works, or how the week has ended.</summary>
public sealed class WeeklyHeader
{
    public const float Height = 196;

    readonly LocalizedText lockedLocalized, claimLocalized;

    public WeeklyHeader(RectTransform parent, float top)
    {
        var look = PanelLook.Violet.Plate with { Shadow = new(30, 40, Palette.Shadow) };
        var band = parent.AddShape(look, Place.Top(Height, 24, top, 24)).Rect;
        var (locked, running, over) = (AddLine(band), AddLine(band), AddLine(band));

        locked.AddPicture("lock", 120);
        lockedLocalized = locked.AddText("", Lettering.Title).Get<LocalizedText>()!;
        var preview = parent.AddBodyText("leaderboard_text_rules", Place.Top(200, 140, top + Height + 90, 140));

        running.AddPicture("star", 120);
        running.AddText("leaderboard_text_rules", Lettering.Outlined(44, 5, 4, 1.5f)).Fit = TextFit.WrapEvenly;

        Rank = over.AddWord("", Lettering.Display);
        over.AddSpacer();
        var chest = over.AddChest(168);
        Prize = chest.Object.Add(new PrizeStateHelper { chestItem = chest });
        over.AddSpacer();
        Claim = over.AddButton(ButtonLook.Green).TrackedAs(ButtonID.Claim);
        Claim.Get<Sizing>()!.Width = 400;
        claimLocalized = Claim.AddText("").Get<LocalizedText>()!;

        States = band.Object.Add<StateChangeManager>();
        States.When("Locked").Show(locked.Object, preview).Hide(running.Object, over.Object);
        States.When("Unlocked").Show(running.Object).Hide(locked.Object, preview, over.Object);
        States.When("Claimable").Show(over.Object).Hide(locked.Object, preview, running.Object);
    }

    /// <summary>Switches between "Locked", "Unlocked" and "Claimable".</summary>
    public StateChangeManager States { get; }
    public Label Rank { get; }
    public PrizeStateHelper Prize { get; }
    public Button Claim { get; }

    public void Show(WeeklyLeaderboardStatus week)
    {
        States.ChangeState(!week.IsUnlocked() ? "Locked" : week.IsOver ? "Claimable" : "Unlocked");
        if (!week.IsUnlocked()) lockedLocalized.Show("leaderboard_text_locked", $"{week.unlockLevel}");
        else if (week.IsOver) ShowResult(week);
    }

    static RectTransform AddLine(RectTransform band) => band.AddRow(30, place: Place.Fill(56, 0, 40, 8));

    void ShowResult(WeeklyLeaderboardStatus week)
    {
        var prizes = week.GetPrizes();
        Rank.Text = $"#{week.Rank}";
        claimLocalized.Show(week.IsClaimable ? EventCountdown.Claim : "start_popup_button_continue");
        Prize.Object.Active = week.IsClaimable && prizes is [{ number: > 0 }, ..];
        Prize.SetConfiguredPrizeData(prizes);
        Prize.SetChestType(week.GetChestType());
        if (Prize.Object.IsLive) Prize.chestItem!.SetChestAnimReady();
    }
}
