namespace Velkora.Game.Player;

/// <summary>The player's items and statistics. What new players have besides coins and boosters is in content/config/User.json.</summary>
public sealed partial class User
{
    public const string UserDataPath = "UserDataPath";

    public List<ItemValue> defaultItems = [];

    public static User Instance
    {
        get
        {
            var user = ResourceManager.Get<User>();
            if (!user.IsInit) user.Init();
            return user;
        }
    }

    /// <summary>Kept among the records, so that it is restored as well if a transaction fails.</summary>
    public UserData userData
    {
        get => Keeper.Find<UserData>()!;
        private set => Keeper.Replace(value);
    }

    public bool IsInit => userData != null;

    static RecordKeeper Keeper => Runtime.Current.Get<RecordKeeper>();

    public int this[ItemID id]
    {
        get => userData.items.GetValueOrDefault(id);
        set
        {
            userData.items[id] = value;
            Save();
            Project.OnItemChanged.SafeInvoke(id, value);
        }
    }

    public static void Save() => DataPersistent.SaveData(UserDataPath, Instance.userData);

    public void Init(bool forceInit = false)
    {
        userData = (forceInit ? null : DataPersistent.ReadData<UserData>(UserDataPath)) ?? new UserData();
        if (!userData.setFirstWinTry)
        {
            userData.firstWinTry = userData.levelStatistics.Values.Any(level => level is { winCount: > 0, loseCount: 0 }) ? 1 : 0;
            userData.setFirstWinTry = true;
        }
        ForgetOldLevels();
        foreach (var given in defaultItems) userData.items.TryAdd(given.item, given.value);
        Save();
    }

    /// <summary>Deletes all items and statistics, without adding the items of a new player.</summary>
    public void Clear()
    {
        userData = new UserData();
        Save();
    }

    public int TotalCombo() => userData.combo;
    public void SetStatsCombo(int value) => userData.combo = value;

    public void OnComboIncrease()
    {
        userData.combo++;
        Save();
    }

    public int TotalFirstWinLevel() => userData.firstWinTry;

    public void OnFirstWin()
    {
        userData.firstWinTry++;
        Save();
    }

    void ForgetOldLevels()
    {
        var levels = userData.levelStatistics;
        int oldest = levels.Keys.DefaultIfEmpty().Max() - UserData.TotalSaveLevel;
        foreach (int level in levels.Keys.Where(level => level < oldest).ToArray()) levels.Remove(level);
    }
}
