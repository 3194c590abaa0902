namespace Velkora.Backend;

/// <summary>
/// The tables of the database. Times are in milliseconds since 1970, in UTC, except for playing_since, which is a date as
/// DDMMYYYY.
/// </summary>
static class Tables
{
    /// <summary>
    /// The steps that create the tables and later change them. Each database runs each step only once, so never edit a step that
    /// players have: add another one at the end.
    /// </summary>
    public static readonly string[] Steps =
    [
        // IF NOT EXISTS, because the first databases have these tables but no version number.
        """
        -- Real and simulated players. Players are ranked from level 1; a new player has level 0 until their first profile arrives.
        CREATE TABLE IF NOT EXISTS players (
            id TEXT NOT NULL UNIQUE,
            number INTEGER PRIMARY KEY,
            name TEXT NOT NULL,
            country TEXT NOT NULL,
            avatar INTEGER NOT NULL DEFAULT 0,
            level INTEGER NOT NULL DEFAULT 0,
            level_since INTEGER NOT NULL DEFAULT 0,
            cups INTEGER NOT NULL DEFAULT 0,
            cp INTEGER NOT NULL DEFAULT 0,
            first_try_wins INTEGER NOT NULL DEFAULT 0,
            help_made INTEGER NOT NULL DEFAULT 0,
            help_received INTEGER NOT NULL DEFAULT 0,
            ccp INTEGER NOT NULL DEFAULT 0,
            playing_since INTEGER NOT NULL DEFAULT 0,
            is_simulated INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX IF NOT EXISTS world_ranks ON players (level DESC, cups DESC, level_since);
        CREATE INDEX IF NOT EXISTS country_ranks ON players (country, level DESC, cups DESC, level_since);

        CREATE TABLE IF NOT EXISTS accounts (
            player TEXT PRIMARY KEY,
            token_hash TEXT NOT NULL,
            has_logged_in INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID;

        CREATE TABLE IF NOT EXISTS saves (
            player TEXT PRIMARY KEY,
            saved_at INTEGER NOT NULL,
            document TEXT NOT NULL);

        CREATE TABLE IF NOT EXISTS league_groups (
            id INTEGER PRIMARY KEY,
            week_start INTEGER NOT NULL);
        CREATE INDEX IF NOT EXISTS groups_of_week ON league_groups (week_start);

        -- Simulated players earn `pace` crowns over the week; real players have no pace. If a player has several seats, the latest counts.
        CREATE TABLE IF NOT EXISTS league_seats (
            number INTEGER PRIMARY KEY AUTOINCREMENT,
            league_group INTEGER NOT NULL,
            player TEXT NOT NULL,
            pace INTEGER NOT NULL DEFAULT 0,
            crowns INTEGER NOT NULL DEFAULT 0,
            UNIQUE (league_group, player));
        CREATE INDEX IF NOT EXISTS seats_of_player ON league_seats (player);

        CREATE TABLE IF NOT EXISTS event_scores (
            player TEXT NOT NULL,
            event INTEGER NOT NULL,
            score INTEGER NOT NULL,
            scored_at INTEGER NOT NULL,
            UNIQUE (player, event));
        CREATE INDEX IF NOT EXISTS event_ranks ON event_scores (event, score DESC, scored_at);

        CREATE TABLE IF NOT EXISTS presence (
            player TEXT PRIMARY KEY,
            seen_at INTEGER NOT NULL,
            spoke_at INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID;

        -- AUTOINCREMENT, here and below, keeps ids from being reused: a client may still hold an old one.
        CREATE TABLE IF NOT EXISTS teams (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            name TEXT NOT NULL,
            icon INTEGER NOT NULL,
            slogan TEXT NOT NULL,
            is_open INTEGER NOT NULL,
            lowest_level INTEGER NOT NULL,
            country TEXT NOT NULL,
            founded_at INTEGER NOT NULL,
            leader TEXT NOT NULL UNIQUE);

        CREATE TABLE IF NOT EXISTS members (
            player TEXT PRIMARY KEY,
            team INTEGER NOT NULL,
            joined_at INTEGER NOT NULL) WITHOUT ROWID;
        CREATE INDEX IF NOT EXISTS members_of_team ON members (team);

        CREATE TABLE IF NOT EXISTS join_requests (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            team INTEGER NOT NULL,
            player TEXT NOT NULL,
            asked_at INTEGER NOT NULL,
            UNIQUE (team, player));
        CREATE INDEX IF NOT EXISTS requests_of_player ON join_requests (player);

        CREATE TABLE IF NOT EXISTS life_asks (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            team INTEGER NOT NULL,
            player TEXT NOT NULL UNIQUE,
            asked_at INTEGER NOT NULL);

        -- Claimed lives are kept until their request is deleted, because it counts them. Unclaimed lives outlast the request.
        CREATE TABLE IF NOT EXISTS given_lives (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            ask INTEGER NOT NULL,
            giver TEXT NOT NULL,
            receiver TEXT NOT NULL,
            given_at INTEGER NOT NULL,
            is_claimed INTEGER NOT NULL,
            UNIQUE (ask, giver));
        CREATE INDEX IF NOT EXISTS lives_of_receiver ON given_lives (receiver);

        -- A channel has a kind and a place. The place is empty for the world chat, a country code, or a team id.
        CREATE TABLE IF NOT EXISTS chat_lines (
            id INTEGER PRIMARY KEY,
            kind INTEGER NOT NULL,
            place TEXT NOT NULL,
            player TEXT NOT NULL,
            words TEXT NOT NULL,
            said_at INTEGER NOT NULL);
        CREATE INDEX IF NOT EXISTS lines_of_channel ON chat_lines (kind, place);

        CREATE TABLE IF NOT EXISTS listeners (
            kind INTEGER NOT NULL,
            player TEXT NOT NULL,
            PRIMARY KEY (kind, player)) WITHOUT ROWID;

        -- When the next simulated player will write in a channel (next_lines), or ask to join a real player's team (next_applicants).
        CREATE TABLE IF NOT EXISTS next_lines (
            kind INTEGER NOT NULL,
            place TEXT NOT NULL,
            due_at INTEGER NOT NULL,
            PRIMARY KEY (kind, place)) WITHOUT ROWID;

        CREATE TABLE IF NOT EXISTS next_applicants (
            team INTEGER PRIMARY KEY,
            so_far INTEGER NOT NULL,
            due_at INTEGER NOT NULL);
        """,
    ];

    /// <summary>
    /// Views hold no data. They are recreated at every start, so they can be changed freely. The columns of their table come last, so
    /// that a new one doesn't move any others.
    /// </summary>
    public const string Views = """
        CREATE TEMP VIEW profiles AS
            SELECT ifnull(teams.id, 0) AS team, ifnull(teams.name, '') AS team_name, ifnull(teams.icon, 0) AS team_icon, players.*
            FROM players LEFT JOIN members ON members.player = players.id LEFT JOIN teams ON teams.id = members.team;

        CREATE TEMP VIEW standings AS
            SELECT
                (SELECT count(*) FROM members WHERE team = teams.id) AS size,
                (SELECT sum(level) FROM members JOIN players ON players.id = player WHERE team = teams.id) AS score,
                teams.*
            FROM teams;
        """;
}
