namespace Velkora.Game.Config;

/// <summary>
/// For testers: the player's groups and country. What is set here holds from the next start with --debug on, but for GroupID, which
/// nothing reads.
/// </summary>
public sealed class GroupOptions : IDebugOptions
{
    public string GroupID = "", GroupUserId = GroupUserStore.GetUserGroup(), Country = GroupUserStore.GetCountryID();

    public void AddTo(DebugOptions options)
    {
        var folder = new DebugNeed(() => Runtime.Current.DataFolder != null, "a data folder, which --level does without");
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
