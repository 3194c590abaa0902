using Microsoft.Data.Sqlite;

namespace Velkora.Backend;

/// <summary>A row of the profiles view, in the order of its columns.</summary>
sealed record Player(
    int TeamId, string TeamName, int TeamIcon,
    string Id, int Number, string Name, string Country, int Avatar, int Level, long LevelSince, int Cups,
    int Cp, int FirstTryWins, int HelpMade, int HelpReceived, int Ccp, int PlayingSince, bool IsSimulated)
{
    public bool HasTeam => TeamId != 0;

    public static Player Read(SqliteDataReader row) => new(
        row.GetInt32(0), row.GetString(1), row.GetInt32(2), row.GetString(3), row.GetInt32(4), row.GetString(5),
        row.GetString(6), row.GetInt32(7), row.GetInt32(8), row.GetInt64(9), row.GetInt32(10), row.GetInt32(11),
        row.GetInt32(12), row.GetInt32(13), row.GetInt32(14), row.GetInt32(15), row.GetInt32(16), row.GetBoolean(17));

    /// <summary>Adds the player's ID, name, country and avatar to an entry.</summary>
    public T AddIdentity<T>(T entry) where T : PlayerEntry
    {
        (entry.k, entry.n, entry.cc, entry.a) = (Id, Name, Country, Avatar);
        return entry;
    }

    /// <summary>Fills in everything except the score.</summary>
    public T Describe<T>(T entry) where T : RankingEntry
    {
        (entry.id, entry.n, entry.cc, entry.a) = (Id, Name, Country, Avatar);
        (entry.lv, entry.ti, entry.cp) = (Level, LevelSince, Cp);
        (entry.cId, entry.cN, entry.cA) = (TeamId, TeamName, TeamIcon);
        return entry;
    }
}
