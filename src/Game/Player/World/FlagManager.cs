namespace Velkora.Game.Player;

/// <summary>Knows all countries, looks up the player's own, and makes up opponents for the events.</summary>
public sealed class FlagManager : Singleton<FlagManager>
{
    const int MaxNameLength = 14;

    /// <summary>The content files with the made-up players and the countries.</summary>
    public string fakeuser = "world/fakeuser.json", dataFlag = "world/dataFlag.json";

    readonly Dictionary<string, DataFlag> cachedFlags = [];
    List<PlayerInfo> cachedFakeUsers = [];
    List<string> fakeNameList = [];
    bool isInit;

    public static bool IsNetworkAvailable => Connection.IsReachable;

    /// <summary>The made-up names that consist only of ASCII characters.</summary>
    public IReadOnlyList<string> FakeNameList
    {
        get
        {
            Init();
            return fakeNameList;
        }
    }

    List<string> PickableNames => [.. FakeNameList.Where(name => name.Length <= MaxNameLength).Distinct()];

    public void Init()
    {
        if (isInit) return;
        isInit = true;
        LoadFlagData();
        LoadFakeUser();
        GetMyCountryFlag();
        Listen(Connection.Instance!.OnInternetReconnect, () => GetMyCountryFlag());
    }

    /// <summary>Looks up the player's country, and stores it in their record.</summary>
    public void GetMyCountryFlag(Action? OnComplete = null)
    {
        try { StartRoutine(CountryLookup.LookUp(AppSettings.Instance.countryUrl, OnComplete), failed: GetCountryCodeAnotherServer); }
        catch (Exception error)
        {
            Runtime.Log.Error($"Error country code: {error.Message}", error);
            GetCountryCodeAnotherServer();
        }
    }

    public void GetCountryCodeAnotherServer() => StartRoutine(CountryLookup.LookUpCode());

    public string? GetCountryFlag(string countryCode) => cachedFlags.GetValueOrDefault(countryCode)?.flag;

    public string GetRandomFakeName()
    {
        if (PickableNames is { Count: > 0 } names) return Runtime.Random.Pick(names);
        Runtime.Log.Error("Chưa khởi tạo fakeNameList");
        return "";
    }

    /// <summary>Returns this many different names, or null if there aren't enough.</summary>
    public List<string>? GetRandomFakeNames(int count)
    {
        var names = PickableNames;
        if (names.Count > 0 && names.Count >= count) return PickRandom(names, count);
        Runtime.Log.Error("Lỗi khi lấy random name");
        return null;
    }

    /// <summary>Returns this many made-up players. If there aren't enough names, none of them has one.</summary>
    public List<PlayerInfo> GetFakePlayers(int count)
    {
        var names = GetRandomFakeNames(count) ?? Enumerable.Repeat("", count);
        return [.. names.Select(CreateFakePlayer)];

        static PlayerInfo CreateFakePlayer(string name, int index) =>
            new(name, $"fakeId_{index}", cc: "", MenuSpriteManager.Instance!.GetRandomFrameAvatar()) { clanId = index };
    }

    public List<PlayerInfo> GetFakeUser(int count) => PickRandom([.. cachedFakeUsers], count);

    protected override void OnCreate()
    {
        base.OnCreate();
        Init();
    }

    void LoadFlagData()
    {
        foreach (var country in Read<CodeInfo>(dataFlag)) cachedFlags.TryAdd(country.code, new(country.code, country.name));
    }

    void LoadFakeUser()
    {
        cachedFakeUsers = Read<PlayerData>(fakeuser).ConvertAll(user => new PlayerInfo(user));
        fakeNameList = [.. cachedFakeUsers.Select(user => user.name).Where(StringUtils.IsASCII)];
    }

    List<T> Read<T>(string file) => Json.Read<List<T>>(Runtime.Content.Text(file));

    List<T> PickRandom<T>(List<T> from, int count)
    {
        Runtime.Random.Shuffle(from);
        return [.. from.Take(count)];
    }
}

/// <summary>An entry in the file of countries.</summary>
public sealed class CodeInfo
{
    public string name = "", code = "";
}

/// <summary>An entry in the file of made-up players.</summary>
public sealed class PlayerData
{
    public string name = "", cc = "";
}
