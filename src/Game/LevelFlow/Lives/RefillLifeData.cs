namespace Velkora.Game.LevelFlow;

/// <summary>The refill pack that is on offer, and the dates of a sale.</summary>
public sealed class RefillLifeData : SecuredDataSave<RefillLifeData>, I_DataSave
{
    [Stored] string saleEndStr = "", nextSaleWeekStr = "";
    [Stored] ItemID curPack;

    public DateTime SaleEndDay { get => DateOf(saleEndStr); set => Set(ref saleEndStr, value.ToStringFormat()); }
    public DateTime NextSaleWeek { get => DateOf(nextSaleWeekStr); set => Set(ref nextSaleWeekStr, value.ToStringFormat()); }
    public ItemID CurrentPack { get => curPack; set => Set(ref curPack, value); }

    public bool IsInSale => AsynDateTime.GoogleNow < SaleEndDay;

    static DateTime DateOf(string text)
    {
        var date = DateTimeUtils.DateUtils.Jan1St2023;
        return DateTimeUtils.TryParseFormat(text, ref date) ? date : DateTimeUtils.DateUtils.Jan1St2023;
    }

    static void Set<T>(ref T field, T value)
    {
        field = value;
        Save();
    }
}
