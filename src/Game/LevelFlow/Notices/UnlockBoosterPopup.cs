using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>Announces a new booster. Its tutorial starts once the popup has closed.</summary>
public sealed class UnlockBoosterPopup : InstantiateSingletonPopup<UnlockBoosterPopup>
{
    static readonly Dictionary<ItemID, Words> words = new()
    {
        [ItemID.DrillBooster] = new("Drill", "Add one screw hole", "tut_gamescene_drill_001", "tut_gamescene_drill_002"),
        [ItemID.BroomBooster] = new("Broom", "Clear all screws on free holes", "tut_gamescene_broom_001", "tut_gamescene_broom_002"),
        [ItemID.MagnetBooster] =
            new("Magnet", "Attacts all screws at the first box", "tut_gamescene_magnet_001", "tut_gamescene_magnet_002"),
        [ItemID.HammerBooster] = new("Hammer", "Destroy a piece", "tut_gamescene_hammer_001", "tut_gamescene_hammer_004"),
    };

    /// <summary>Shows the booster's picture. The states are named after the boosters.</summary>
    public required StateChangeManager boosterIcon;

    public required Image imgIcon;
    public required Label txtItemName, txtDescription;
    public required Button btnContinue;
    public required ParticleEmitter fxGlow;

    public ItemID boosterID { get; private set; }
    public LocalizedText keyItemName => txtItemName.Get<LocalizedText>()!;
    public LocalizedText keyDescription => txtDescription.Get<LocalizedText>()!;

    public static UnlockBoosterPopup Build()
    {
        var frame = new Dialog("unlock_popup_text_title", PanelLook.Orange, canClose: false, hasRays: true);
        var showcase = frame.Body.AddShowcase("gift", ShowcaseLook.Offer, height: 460, size: 360);
        var icon = showcase.Picture;
        icon.Object.Add(
            new LoopingAnimation(1.1f, share => icon.Rect.Shift = new(0, 24 * share - 12)) { Ease = Motions.Sine, IsYoYo = true });
        var pictures = icon.Object.Add<StateChangeManager>();
        foreach (var (booster, its) in words) pictures.When($"{booster}").Picture(icon, Art.Find(its.Name.ToLowerInvariant()));
        var texts = frame.Body.AddColumn(18);
        texts.Object.Get<Column>()!.Stretches = true;
        var glow = showcase.Rect.Add(Place.Middle(), CelebrationEffects.Glitter(radius: 190));
        return frame.Finish(new UnlockBoosterPopup
        {
            boosterIcon = pictures,
            imgIcon = icon,
            txtItemName = texts.AddText("", Lettering.Display.On(PanelLook.Orange.Edge) with { Size = 104 }),
            txtDescription = texts.AddBodyText(""),
            btnContinue = frame.AddButton(ButtonLook.Green, "unlock_popup_button_try", size: ButtonSize.Large).TrackedAs(ButtonID.Confirm),
            fxGlow = glow,
            fxParticles = [glow],
        });
    }

    public static string GetItemName(ItemID itemId) => words.GetValueOrDefault(itemId)?.Name ?? $"{itemId}";

    public static string GetItemDes(ItemID itemId) => words.GetValueOrDefault(itemId)?.Description ?? $"{itemId}";

    /// <summary>Returns the localisation key for a displayed name or description, or an empty string for any other text.</summary>
    public static string GetKeyLocalization(string value) =>
        words.Values.FirstOrDefault(its => $"{its.Name}!" == value)?.NameKey
        ?? words.Values.FirstOrDefault(its => its.Description == value)?.DescriptionKey
        ?? "";

    public void Show(ItemID itemId)
    {
        boosterID = itemId;
        SetText(keyItemName, txtItemName, $"{GetItemName(itemId)}!");
        SetText(keyDescription, txtDescription, GetItemDes(itemId));
        boosterIcon.ChangeState($"{itemId}");
        AudioAssistant.PlaySound("BonusBoosterCreation");
        Show(overlay: true, hideCompletedCallback: () => TutorialManager.Instance?.showingUnlock = false);
    }

    public void OnContinueClick()
    {
        fxGlow.Stop(atOnce: true);
        Hide();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btnContinue.Clicked.Add(OnContinueClick);
    }

    static void SetText(LocalizedText translation, Label label, string text)
    {
        (label.Text, translation.key) = (text, GetKeyLocalization(text));
        translation.OnLanguageChange();
    }

    sealed record Words(string Name, string Description, string NameKey, string DescriptionKey);
}
