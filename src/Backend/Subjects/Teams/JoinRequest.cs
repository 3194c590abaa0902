using Microsoft.Data.Sqlite;

namespace Velkora.Backend;

/// <summary>A row of the join_requests table, in the order of its columns.</summary>
sealed record JoinRequest(long Id, int TeamId, string Applicant, long AskedAt)
{
    public static JoinRequest Read(SqliteDataReader row) => new(row.GetInt64(0), row.GetInt32(1), row.GetString(2), row.GetInt64(3));
}
