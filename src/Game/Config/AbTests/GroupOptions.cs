namespace Velkora.Game.Config;

/// <summary>
/// Debug options for the player's groups and country. Values set here apply from the next start with --debug, except for
/// GroupID, which isn't used anywhere.
/// </summary>
public sealed class GroupOptions : IDebugOptions
{
    public string GroupID = "", GroupUserId = GroupUserStore.GetUserGroup(), Country = GroupUserStore.GetCountryID();

    public void AddTo(DebugOptions options)
    {
        var folder = new DebugRequirement(() => Runtime.Current.DataFolder != null, "a data folder, and --level plays without one");
        options.Category("GroupId", "key").Field(nameof(GroupID), () => ref GroupID).Button(SetGroupId);
        options.Category("GroupUser", "people", folder).Field(nameof(GroupUserId), () => ref GroupUserId).Button(SetGroupUserId);
        options.Category("Country", "globe", folder).Field(nameof(Country), () => ref Country).Button(SetCountry);
    }

    public void SetGroupId() => Runtime.Current.Preferences.Set("MyGroupID", GroupID);

    public void SetGroupUserId()
    {
        Runtime.Current.Log.Info($"Lưu file thành công: {GroupUserId}");
        GroupUserStore.SaveToFile(GroupUserId);
    }

    public void SetCountry()
    {
        Runtime.Current.Log.Info($"Lưu file thành công: {Country}");
        GroupUserStore.SaveToFileCountry(Country);
    }
}
