using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>
/// The base of the forms for creating and changing a team: the fields, their validation, and the price, which is only charged
/// once the backend has accepted the request.
/// </summary>
public abstract class ClanForm : Component
{
    public const int Cost = 900, MinNameLength = 3, MaxNameLength = 20;

    bool isSending;

    public required ClanFormFields fields;

    protected static ClanStatus Clan => ClanStatus.Instance;

    /// <summary>The current contents of the form.</summary>
    protected abstract TeamDraft Draft { get; }

    public void OnSelectClanIcon() => ClanIconPopup.Create().Show(Draft.Icon, (index, sprite) =>
    {
        fields.clanIcon.Picture = sprite;
        OnIconChosen(index);
    });

    protected abstract void OnIconChosen(int index);

    protected override void OnCreate() => Listen(fields.btnIcon.Clicked, OnSelectClanIcon);

    /// <summary>Returns whether the form can be sent now. If something is missing or wrong, tells the player the first problem.</summary>
    protected bool MaySend()
    {
        if (isSending) return false;
        var (player, draft) = (PlayerStatus.Instance, Draft);
        if (player.Coin < Cost) TextPopup.Show("text_popup_text_notenoughcoin", Transform);
        else if (draft.Name == "" || draft.Slogan == "") TextPopup.Show("text_popup_text_plsfillallrequired", Transform);
        else if (player.Level < draft.RequiredLevel) TextPopup.Show("text_popup_text_yourlevelmusthigher");
        else if (draft.Name.Length < MinNameLength) TextPopup.Show("text_popup_text_plsenterclanname");
        else return true;
        return false;
    }

    /// <param name="source">What the coins were spent on.</param>
    /// <param name="fault">The name under which an error is reported.</param>
    protected void Send(RequestBase request, string source, string fault, Action onAccepted)
    {
        isSending = true;
        RequestGate.Send(this, request, reply => ErrorReporting.Guard(() =>
        {
            isSending = false;
            if (reply.State != ResponeState.SUCCESS)
            {
                Runtime.Log.Warning($"{source}: {reply.State}");
                Connection.ShowErrorText(reply.State);
                return;
            }
            PlayerStatus.Instance.SpendCoin(source, Cost, "use");
            onAccepted();
        }, fault));
    }
}

/// <summary>The details of a team that its leader can choose.</summary>
public sealed record TeamDraft(string Name, int Icon, string Slogan, bool IsPublic, int RequiredLevel);
