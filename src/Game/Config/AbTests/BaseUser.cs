namespace Velkora.Game.Config;

/// <summary>A snapshot of the player data that A/B tests use.</summary>
public class BaseUser
{
    public List<BaseABTest> RunningList = [], LockedRunningList = [], NonLockedRunningList = [];

    [Stored] string id = "";

    public string ID { get => id; set => id = value; }
    [field: Stored] public string Username { get; set; } = "";
    [field: Stored] public string Country { get; set; } = "";
    [field: Stored] public float Iap { get; set; }
    [field: Stored] public int Level { get; set; }

    /// <summary>The player's groups in a single text. Each consists of a capital letter and a digit.</summary>
    [field: Stored] public string GroupUser { get; set; } = "";

    public void AddAbRunning(BaseABTest test)
    {
        if (!RunningList.Exists(running => running.id == test.id)) RunningList.Add(test);
    }

    public void ReplaceRunningByID(int id, BaseABTest test)
    {
        int index = RunningList.FindIndex(running => running.id == id);
        if (index >= 0) RunningList[index] = test;
    }

    public void RemoveRunningByID(int id) => RunningList.RemoveAll(running => running.id == id);
}

/// <summary>A snapshot of the actual player.</summary>
public sealed class UserDataAbTest : BaseUser
{
    public UserDataAbTest()
    {
        var player = PlayerStatus.Instance;
        ID = player.Id;
        Username = player.PlayerName;
        Country = player.Country;
        Iap = player.IapTotal;
        Level = player.Level;
        GroupUser = FirebaseRemote.MyGroupIDs().ToUpperInvariant();
    }
}
