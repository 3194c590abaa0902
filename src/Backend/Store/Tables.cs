namespace Velkora.Backend;

/// <summary>What the backend keeps. Times are milliseconds since 1970 in UTC.</summary>
static class Tables
{
    public const string All = """
        -- Real and simulated ones. A player is ranked from level 1 on, and has level 0 until the first profile arrives.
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

        -- A simulated player gains its pace in crowns over the week; a real one has none. A player's last seat is the one that counts.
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
        """;
}
