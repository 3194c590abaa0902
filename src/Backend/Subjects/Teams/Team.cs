using Microsoft.Data.Sqlite;

namespace Velkora.Backend;

/// <summary>A row of the standings view, in the order of its columns. The score is the sum of the members' levels.</summary>
sealed record Team(
    int Size, int Score,
    int Id, string Name, int Icon, string Slogan, bool IsOpen, int LowestLevel, string Country, long FoundedAt, string Leader)
{
    public bool IsFull => Size >= TeamEntry.MaxMembers;

    public static Team Read(SqliteDataReader row) => new(
        row.GetInt32(0), row.GetInt32(1), row.GetInt32(2), row.GetString(3), row.GetInt32(4), row.GetString(5),
        row.GetBoolean(6), row.GetInt32(7), row.GetString(8), row.GetInt64(9), row.GetString(10));

    public ClanItemDataRes Describe() => Describe(new ClanItemDataRes { cc = Country });

    public T Describe<T>(T entry) where T : TeamEntry
    {
        (entry.cId, entry.n, entry.a, entry.des, entry.cTi) = (Id, Name, Icon, Slogan, FoundedAt);
        (entry.c, entry.s, entry.sc) = (Size, TeamEntry.MaxMembers, Score);
        (entry.pub, entry.lv) = (IsOpen, LowestLevel);
        return entry;
    }
}
