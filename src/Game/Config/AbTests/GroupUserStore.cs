namespace Velkora.Game.Config;

/// <summary>For testers: two files in the data folder that override the player's groups and country.</summary>
public static class GroupUserStore
{
    const string fileName = "SaveData.txt", fileNameCountry = "SaveDataCountry.txt";
    const string DefaultGroups = "A0B0C0D0E0F0G0H0I0J0K0L0M0N0O0P0Q0R0S0T0", DefaultCountry = "vn";

    /// <summary>Whether the player's country is overridden.</summary>
    public static bool HasCountry => DebugOptions.IsOn && DataFiles.Read(fileNameCountry) is not (null or "");

    static Log Log => Runtime.Current.Log;
    static PlayerStatus Player => PlayerStatus.Instance;

    public static void SaveToFile(string content) => Save(fileName, content);
    public static void SaveToFileCountry(string content) => Save(fileNameCountry, content);

    public static string GetUserGroup() =>
        DataFiles.Read(fileName) is { } pinned ? Player.MyGroupIDs = pinned : Pin(fileName, Player.MyGroupIDs, DefaultGroups);

    public static string GetCountryID() =>
        DataFiles.Read(fileNameCountry) is { } pinned ? Player.Country = pinned : Pin(fileNameCountry, Player.Country, DefaultCountry);

    public static void DeleteFiles()
    {
        DataFiles.Delete(fileName);
        DataFiles.Delete(fileNameCountry);
    }

    /// <summary>Creates the file with the player's own value, if they have one, and returns that value or else the default.</summary>
    static string Pin(string file, string own, string otherwise)
    {
        Log.Warning("Không tìm thấy file TXT, tạo dữ liệu mặc định.");
        if (own == "")
        {
            Log.Info("Tra ve gia tri mac dinh");
            return otherwise;
        }
        Log.Info($"doc tu PlayerStatus: {own}");
        if (Runtime.Current.DataFolder != null) Save(file, own);
        return own;
    }

    static void Save(string file, string content)
    {
        DataFiles.Write(file, content);
        Log.Info($"Dữ liệu đã lưu vào {DataFiles.PathOf(file)}");
    }
}
