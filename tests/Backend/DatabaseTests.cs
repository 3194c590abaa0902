using Microsoft.Data.Sqlite;

namespace Velkora.Backend.Tests;

public sealed class DatabaseTests : IDisposable
{
    /// <summary>The tables in players' first databases. This is history, so it never changes.</summary>
    const string OldTables = """
        CREATE TABLE players (
            id, number, name, country, avatar, level, level_since, cups, cp, first_try_wins, help_made, help_received, ccp, playing_since,
            is_simulated);
        CREATE TABLE accounts (player, token_hash, has_logged_in);
        CREATE TABLE saves (player, saved_at, document);
        CREATE TABLE league_groups (id, week_start);
        CREATE TABLE league_seats (number, league_group, player, pace, crowns);
        CREATE TABLE event_scores (player, event, score, scored_at);
        CREATE TABLE presence (player, seen_at, spoke_at);
        CREATE TABLE teams (id, name, icon, slogan, is_open, lowest_level, country, founded_at, leader);
        CREATE TABLE members (player, team, joined_at);
        CREATE TABLE join_requests (id, team, player, asked_at);
        CREATE TABLE life_asks (id, team, player, asked_at);
        CREATE TABLE given_lives (id, ask, giver, receiver, given_at, is_claimed);
        CREATE TABLE chat_lines (id, kind, place, player, words, said_at);
        CREATE TABLE listeners (kind, player);
        CREATE TABLE next_lines (kind, place, due_at);
        CREATE TABLE next_applicants (team, so_far, due_at);
        """;

    readonly TestFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(0)] // the first databases had no version number
    [InlineData(1)]
    public void An_old_database_gets_the_same_columns_as_a_new_one(int version)
    {
        Run($"{OldTables} PRAGMA user_version = {version}");
        using Database old = new(folder, new Log()), fresh = new(null, new Log());
        var differences = Columns(fresh);
        differences.SymmetricExceptWith(Columns(old));
        Assert.True(differences.Count == 0, $"""
            Old and new databases differ in {string.Join(", ", differences)}.
            Leave the first step in Tables.Steps as it was, and add another one at the end.
            """);
    }

    [Theory]
    [InlineData("PRAGMA user_version = 1000", "newer version")]
    [InlineData("CREATE TABLE event_scores (wrong)", "no such column")] // makes the first step fail halfway
    public void A_database_that_cannot_be_updated_is_refused_and_stays_as_it_was(string content, string reason)
    {
        const string Summary = "SELECT user_version || ifnull(group_concat(sql), '') FROM pragma_user_version LEFT JOIN sqlite_schema";
        Run(content);
        object? before = Run(Summary);
        Assert.Contains(reason, Assert.Throws<IOException>(() => new Database(folder, new Log())).Message);
        Assert.Equal(before, Run(Summary));
    }

    static HashSet<string> Columns(Database database) => [.. database.Rows(row => row.GetString(0), $"""
        SELECT tables.name || '.' || columns.name FROM sqlite_schema AS tables JOIN pragma_table_info(tables.name) AS columns
        WHERE tables.type = 'table' AND tables.name NOT LIKE 'sqlite_%'
        """)];

    object? Run(string text)
    {
        using var connection = new SqliteConnection($"Data Source={Path.Combine(folder, "backend.db")};Pooling=False");
        connection.Open();
        return new SqliteCommand(text, connection).ExecuteScalar();
    }
}
