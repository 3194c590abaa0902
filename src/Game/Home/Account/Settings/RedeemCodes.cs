namespace Velkora.Game.Home;

/// <summary>Checks redeem codes and grants their rewards. Each works once per player on this device. The backend isn't asked.</summary>
public static class RedeemCodes
{
    const string USED_CODES_PREFS_PREFIX = "RedeemUsed_";

    static Preferences Preferences => Runtime.Current.Preferences;
    static string UsedCodes => Preferences.GetText(GetUsedCodesKey());

    public static string GetUsedCodesKey() => USED_CODES_PREFS_PREFIX + PlayerStatus.Instance.Id;

    /// <summary>Returns the code that the player has typed, or the key of a text that explains why they can't redeem it.</summary>
    public static (RedeemCodeItem? Item, string Refusal) Find(string typed)
    {
        string code = typed.Trim().ToUpperInvariant();
        if (code == "") return (null, "text_popup_redeem_enter_code");
        if (FirebaseRemote.RedeemCodeListWrapper is not { list.Count: > 0 } codes) return (null, "text_popup_internet_unknown");
        var item = codes.list.Find(each => code.Equals(each?.Code, StringComparison.OrdinalIgnoreCase));
        if (item == null || code.Contains(RedeemCodeItem.Separator)) return (null, "text_popup_redeem_invalid");
        if (item.IsExpired()) return (null, "text_popup_redeem_expired");
        return IsCodeAlreadyUsed(item.Code) ? (null, "text_popup_redeem_already_used") : (item, "");
    }

    public static void Grant(RedeemCodeItem item) => DataPersistent.RunInTransaction(() =>
    {
        var player = PlayerStatus.Instance;
        MarkCodeAsUsed(item.Code);
        if (item.Prizes.Length > 0) UserAssistant.ClaimPrizes(item.Prizes, "RedeemCode");
        if (item.RemoveAds) player.RemoveAds = player.SetRemoveAds = true;
        if (item.Level > 0) MoveTo(item.Level);
        PlayerStatus.Save();
    });

    public static bool IsCodeAlreadyUsed(string code) =>
        UsedCodes.Split(RedeemCodeItem.Separator).Contains(code, StringComparer.OrdinalIgnoreCase);

    public static void MarkCodeAsUsed(string code) =>
        Preferences.Set(GetUsedCodesKey(), UsedCodes == "" ? code : UsedCodes + RedeemCodeItem.Separator + code);

    /// <summary>
    /// Moves the player to a level. The server's level is lowered too, as otherwise the server would restore the higher one, with
    /// the coins from that time.
    /// </summary>
    static void MoveTo(int level)
    {
        bool mustRestore = ServerDataSave.IsServerAhead; // the server has progress that this device still has to restore
        PlayerStatus.Instance.Level = level;
        if (!mustRestore) ServerDataSave.ServerLevel = Math.Min(ServerDataSave.ServerLevel, PlayerStatus.Instance.Level);
    }
}
