using System.Globalization;

namespace Velkora.Game.Config;

/// <summary>The codes that players can enter to get a gift.</summary>
public sealed class RedeemCodeConfig : RemoteAsset<RedeemCodeListWrapper>
{
    public RedeemCodeListWrapper redeemCodeListWrapper = new();

    public static RedeemCodeConfig Instance => ResourceManager.Get<RedeemCodeConfig>();

    protected override ref RedeemCodeListWrapper Record => ref redeemCodeListWrapper;
}

public sealed class RedeemCodeListWrapper
{
    public List<RedeemCodeItem> list = [];
}

public sealed class RedeemCodeItem : IChecked
{
    /// <summary>Separates the used codes in the player's saved list, so no code may contain it.</summary>
    public const char Separator = ',';

    const string DateFormat = "dd-MM-yyyy";

    public string c = "", e = "";
    public PrizeData[] p = [];
    public bool r;
    public int l;

    public string Code => c;
    public PrizeData[] Prizes => p;
    public bool RemoveAds => r;

    /// <summary>The level that the player is moved to, or 0 to stay at the current one.</summary>
    public int Level => l;

    /// <summary>The last day on which the code works, such as 31-12-2026. If empty, it never expires.</summary>
    public string ExpiredDate => e;

    public static bool IsValidExpiredDate(string value) => value == "" || LastDay(value) != null;

    public bool IsExpired() => AsynDateTime.GoogleNow.Date > LastDay(e);

    public IEnumerable<string> Faults()
    {
        if (c.Contains(Separator)) yield return $"c: nobody can redeem {Code}, as it has a comma";
        if (!IsValidExpiredDate(e)) yield return $"e: {Code} can't end on {e}";
    }

    static DateTime? LastDay(string value) =>
        DateTime.TryParseExact(value, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;
}
