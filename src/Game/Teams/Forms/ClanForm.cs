using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>What founding and editing a team have in common: the fields, their checks, and a price that is paid after the yes.</summary>
public abstract class ClanForm : Component
{
    public const int Cost = 900, ShortestName = 3, LongestName = 20;

    bool isSending;

    public required ClanFormFields fields;

    protected static ClanStatus Clan => ClanStatus.Instance;

    /// <summary>The form as it is filled in now.</summary>
    protected abstract TeamDraft Draft { get; }

    public void OnSelectClanIcon() => ClanIconPopup.Create().Show(Draft.Icon, (index, sprite) =>
    {
        fields.clanIcon.Picture = sprite;
        OnIconChosen(index);
    });

    protected abstract void OnIconChosen(int index);

    protected override void OnCreate() => Listen(fields.btnIcon.Clicked, OnSelectClanIcon);

    /// <summary>Tells the player the first thing that is in the way.</summary>
    protected bool MaySend()
    {
        if (isSending) return false;
        var (player, draft) = (PlayerStatus.Instance, Draft);
        if (player.Coin < Cost) TextPopup.Show("text_popup_text_notenoughcoin", Transform);
        else if (draft.Name == "" || draft.Slogan == "") TextPopup.Show("text_popup_text_plsfillallrequired", Transform);
        else if (player.Level < draft.RequiredLevel) TextPopup.Show("text_popup_text_yourlevelmusthigher");
        else if (draft.Name.Length < ShortestName) TextPopup.Show("text_popup_text_plsenterclanname");
        else return true;
        return false;
    }

    /// <param name="source">What the coins were spent on.</param>
    /// <param name="fault">The name under which a failure is reported.</param>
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

/// <summary>What a leader says of a team.</summary>
public sealed record TeamDraft(string Name, int Icon, string Slogan, bool IsPublic, int RequiredLevel);
