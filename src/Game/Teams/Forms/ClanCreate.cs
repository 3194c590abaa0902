using Velkora.Game.LevelFlow;
using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The form for creating a team. What the player has typed stays when they switch to another tab.</summary>
public sealed class ClanCreate : ClanForm
{
    Action? onClanCreate;

    /// <summary>The states of the button ("Unlock" or "Locked") and of the layout ("BannerAds" or "NoBannerAds").</summary>
    public required StateChangeManager stateCreateButton, stateChangeManager;
    public required LocalizedText txtUnlockLevelChangeL;

    protected override TeamDraft Draft => fields.Read(Clan.Icon);

    public static ClanCreate Build(RectTransform content)
    {
        var fields = new ClanFormFields(content, "team_button_create");
        var locked = fields.Card.AddButton(ButtonLook.Green, icon: "lock");
        locked.IsInteractable = false;
        var (buttons, layouts) = (fields.Card.Object.Add<StateChangeManager>(), content.Object.Add<StateChangeManager>());
        buttons.When("Unlock").Show(fields.btnSend).Hide(locked);
        buttons.When("Locked").Show(locked).Hide(fields.btnSend);
        layouts.When("BannerAds").Place(fields.Card, ClanFormFields.PlaceOf(overBanner: true));
        layouts.When("NoBannerAds").Place(fields.Card, ClanFormFields.PlaceOf(overBanner: false));
        var form = content.Object.Add(new ClanCreate
        {
            fields = fields,
            stateCreateButton = buttons,
            stateChangeManager = layouts,
            txtUnlockLevelChangeL = locked.AddText("level_button_home").Get<LocalizedText>()!,
        });
        fields.btnSend.Clicked.Add(form.OnCreateClanClick);
        return form;
    }

    public void RegisterClanCreateListener(Action ev) => onClanCreate = ev;

    public void CheckState(bool isShowingBanner) => stateChangeManager.ChangeState(isShowingBanner ? "BannerAds" : "NoBannerAds");

    public void OnCreateClanClick()
    {
        if (!MaySend()) return;
        var (name, icon, slogan, isPublic, level) = Draft;
        var request = new CreateClanReq(name, icon, slogan, isPublic, level);
        Send(request, "Create Clan", "ClanCreate ClanCreate_Create", onClanCreate.SafeInvoke);
    }

    protected override void OnIconChosen(int index) => Clan.Icon = index;

    protected override void OnStart() => Listen(AdsManager.Instance!.OnBannerToggle, CheckState);

    protected override void OnEnable()
    {
        stateCreateButton.ChangeState(Clan.IsUnlocked ? "Unlock" : "Locked");
        txtUnlockLevelChangeL.Show(txtUnlockLevelChangeL.key, $"{Clan.UnlockLevel}");
        fields.ShowIcon(Clan.Icon);
        CheckState(AdsManager.Instance!.isShowingBanner);
    }
}
