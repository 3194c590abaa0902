using System.Text;
using Microsoft.Data.Sqlite;

namespace Velkora.Engine.Tests.Storage;

public sealed class StorageTests : IDisposable
{
    const int PageSize = 4096;

    readonly TestFolder place = new();
    readonly string folder;

    public StorageTests() => folder = Path.Combine(place, "data");

    public void Dispose() => place.Dispose();

    [Fact]
    public void Everything_saved_is_there_after_the_next_start()
    {
        using (var host = new HeadlessHost(data: folder))
        {
            var preferences = host.Runtime.Preferences;
            preferences.Set("int", int.MinValue);
            preferences.Set("float", 0.1f);
            preferences.Set("text", "Grüße 螺丝");
            preferences.Set("gone", 1);
            preferences.Delete("gone");
            host.Runtime.Records.Write("Player", "old"u8.ToArray());
            Assert.True(host.Runtime.Records.Write("Player", "new"u8.ToArray()));
        }
        using (var host = new HeadlessHost(data: folder))
        {
            var preferences = host.Runtime.Preferences;
            Assert.Equal(
                (int.MinValue, 0.1f, "Grüße 螺丝"),
                (preferences.GetInt("int"), preferences.GetFloat("float"), preferences.GetText("text")));
            Assert.Equal((7, false), (preferences.GetInt("text", 7), preferences.Has("gone")));
            Assert.Equal("new", Read(host, "Player"));
            Assert.Null(Read(host, "Nobody"));
            preferences.DeleteAll();
            host.Runtime.Records.DeleteAll();
        }
        using (var host = new HeadlessHost(data: folder))
            Assert.Equal((false, null), (host.Runtime.Preferences.Has("int"), Read(host, "Player")));
    }

    [Fact]
    public void A_transaction_keeps_all_or_nothing()
    {
        using var host = new HeadlessHost(data: folder);
        var (storage, records, preferences) = (host.Runtime.Storage, host.Runtime.Records, host.Runtime.Preferences);
        preferences.Set("coins", 1);

        storage.Transaction(() =>
        {
            preferences.Set("coins", 2);
            Assert.Throws<TimeoutException>(() => storage.Transaction(() =>
            {
                preferences.Set("coins", 3);
                throw new TimeoutException();
            }));
            storage.Transaction(() => records.Write("Journal", "paid"u8.ToArray()));
        });
        Assert.Equal((2, "paid"), (preferences.GetInt("coins"), Read(host, "Journal")));

        Assert.Throws<TimeoutException>(() => storage.Transaction(() =>
        {
            storage.Transaction(() => preferences.Set("coins", 4));
            records.Write("Journal", "lost"u8.ToArray());
            throw new TimeoutException();
        }));
        Assert.Equal((2, "paid"), (preferences.GetInt("coins"), Read(host, "Journal")));
    }

    [Fact]
    public void A_file_is_not_opened_if_preparing_it_fails_even_after_a_query() =>
        Assert.Throws<SqliteException>(() => SqliteFile.Connect(":memory:", run => run("SELECT 1; SELECT wrong")));

    [Fact]
    public void Anything_that_cannot_be_read_is_set_aside_and_reported()
    {
        using (var host = new HeadlessHost(data: folder))
        {
            foreach (string text in (string[])["first", "second"])
            {
                host.Runtime.Records.Write("Player", Encoding.UTF8.GetBytes(text));
                host.Runtime.Records.SetAside("Player");
                Assert.Null(Read(host, "Player"));
            }
            Assert.Equal(("first", "second"), (Read(host, "Player-unreadable-1"), Read(host, "Player-unreadable-2")));
            Assert.Equal(2, host.Lines.Count(line => line.Level == LogLevel.Error));
        }

        byte[] damaged = new byte[9000];
        Array.Fill(damaged, (byte)'x');
        File.WriteAllBytes(Path.Combine(folder, "game.db"), damaged);
        using (var host = new HeadlessHost(data: folder))
        {
            Assert.Contains(host.Lines, line => line.Text.Contains("game.unreadable-1.db"));
            Assert.True(host.Runtime.Records.Write("Player", "new"u8.ToArray()));
        }
        Assert.Equal(damaged, File.ReadAllBytes(Path.Combine(folder, "game.unreadable-1.db")));
    }

    [Theory]
    [InlineData("UPDATE records SET content = CAST(content AS TEXT)", "kept", false)]
    [InlineData("PRAGMA writable_schema = ON; UPDATE sqlite_schema SET sql = replace(sql, 'content', 'contemt')", "kept", true)]
    [InlineData("damage the index", "kept", true)]
    [InlineData("damage a page", "kept", true)]
    [InlineData("put a link in its place", "kept", false)]
    [InlineData("delete the file", null, false)]
    [InlineData("delete all but its log", null, true)]
    public void No_damage_to_the_file_keeps_the_game_from_starting_and_saving(string damage, string? left, bool isSetAside)
    {
        using (var host = new HeadlessHost(data: folder))
        {
            host.Runtime.Preferences.Set("coins", 7);
            foreach (string name in (string[])["First", "Second", "Third", "Player"]) host.Runtime.Records.Write(name, Page("kept"));
            File.Copy(Path.Combine(folder, "game.db-wal"), Path.Combine(place, "log"));
        }
        File.WriteAllText(Path.Combine(folder, "events.jsonl"), "");
        Damage(Path.Combine(folder, "game.db"), damage);
        if (isSetAside) File.WriteAllText(Path.Combine(folder, "game.new.db"), "killed while it was mended");

        using var next = new HeadlessHost(data: folder);
        Assert.Equal((left, left), (Read(next, "First")?.Trim(), Read(next, "Player")?.Trim()));
        Assert.Equal(left != null, next.Runtime.Preferences.GetInt("coins") == 7);
        Assert.Equal(isSetAside, next.Runtime.Storage.IsReplacement);
        Assert.Equal(isSetAside, Directory.GetFiles(folder, "game.unreadable-1.db*").Length > 0);
        Assert.True(next.Runtime.Records.Write("Player", "new"u8.ToArray()));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(PageSize + 1)]
    public void A_truncated_file_keeps_everything_before_the_cut(int lost)
    {
        using (var host = new HeadlessHost(data: folder))
        {
            host.Runtime.Records.Write("First", "kept"u8.ToArray());
            host.Runtime.Records.Write("Last", new byte[10_000]);
        }
        using (var file = File.OpenWrite(Path.Combine(folder, "game.db"))) file.SetLength(file.Length - lost);

        using var next = new HeadlessHost(data: folder);
        Assert.Equal(("kept", null, true), (Read(next, "First"), Read(next, "Last"), next.Runtime.Storage.IsReplacement));
    }

    [Fact]
    public void A_folder_serves_one_game_at_a_time_and_is_refused_if_it_has_other_files()
    {
        using (new HeadlessHost(data: folder))
            Assert.Contains("already running", Assert.Throws<IOException>(() => new HeadlessHost(data: folder)).Message);

        Assert.Throws<IOException>(() => new HeadlessHost(data: Path.Combine(folder, "game.db", "inside")));
        string other = Path.GetDirectoryName(place.Write("other/letter.txt", ""))!;
        Assert.Contains("other files", Assert.Throws<IOException>(() => new HeadlessHost(data: other)).Message);
        place.Write("project/backend/source.txt", "");
        Assert.Throws<IOException>(() => new HeadlessHost(data: Path.Combine(place, "project")));
        place.Write("emptied/backend/backend.db", "");
        new HeadlessHost(data: Path.Combine(place, "emptied")).Dispose();
        place.Write("without/backend/collected.jsonl", "");
        new HeadlessHost(data: Path.Combine(place, "without")).Dispose();
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(folder));
    }

    [Fact]
    public void A_save_restored_from_a_read_only_disc_can_be_written_again()
    {
        new HeadlessHost(data: folder).Dispose();
        place.Write("data/chunks/1", "");
        string[] all = Directory.GetFileSystemEntries(folder, "*", SearchOption.AllDirectories);
        foreach (string one in all) File.SetAttributes(one, FileAttributes.ReadOnly);
        new HeadlessHost(data: folder).Dispose();
        Assert.All(all, one => Assert.False(File.GetAttributes(one).HasFlag(FileAttributes.ReadOnly)));
    }

    [Fact]
    public void A_secret_can_only_be_read_beside_its_key()
    {
        string kept;
        using (var host = new HeadlessHost(data: folder)) kept = host.Runtime.Secrets.Protect("token");
        using (var host = new HeadlessHost(data: folder))
        {
            Assert.Equal("token", host.Runtime.Secrets.Unprotect(kept));
            Assert.NotEqual(kept, host.Runtime.Secrets.Protect("token"));
            foreach (string other in (string[])["", "token", kept[..8], kept[..^4] + "AAAA"])
                Assert.Null(host.Runtime.Secrets.Unprotect(other));
        }
        using var stranger = new HeadlessHost();
        Assert.Null(stranger.Runtime.Secrets.Unprotect(kept));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "game.key")));
    }

    void Damage(string file, string how)
    {
        if (how == "put a link in its place")
        {
            if (OperatingSystem.IsWindows()) return; // creating a link needs special rights there
            File.Move(file, Path.Combine(place, "moved"));
            File.CreateSymbolicLink(file, Path.Combine(place, "moved"));
            return;
        }
        if (how.StartsWith("delete")) File.Delete(file);
        if (how == "delete the file") return;
        if (how == "delete all but its log") File.Copy(Path.Combine(place, "log"), file + "-wal"); // as after a crash
        else if (how.StartsWith("damage"))
        {
            byte[] bytes = File.ReadAllBytes(file);
            var index = bytes.AsSpan(2 * PageSize, PageSize);
            if (how == "damage the index") index[index.IndexOf("Player"u8)]++;
            else bytes.AsSpan(bytes.AsSpan().LastIndexOf("Second"u8) / PageSize * PageSize, PageSize).Clear();
            File.WriteAllBytes(file, bytes);
        }
        else
        {
            using var connection = new SqliteConnection($"Data Source={file};Pooling=False");
            connection.Open();
            new SqliteCommand(how, connection).ExecuteNonQuery();
        }
    }

    /// <summary>Creates data so long that no two of these fit on one page of the file.</summary>
    static byte[] Page(string text) => Encoding.UTF8.GetBytes(text.PadRight(PageSize * 3 / 4));

    static string? Read(HeadlessHost host, string name) =>
        host.Runtime.Records.Read(name, out byte[] bytes) ? Encoding.UTF8.GetString(bytes) : null;
}
