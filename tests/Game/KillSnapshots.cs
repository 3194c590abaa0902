using SQLitePCL;

namespace Velkora.Game.Tests;

/// <summary>
/// Everything that a kill can leave behind while the game is played: the game's files as they are before each commit, and at the end.
/// </summary>
sealed class KillSnapshots : IDisposable
{
    readonly List<TestFolder> folders = [];
    DateTime end;

    /// <summary>Plays, keeps the files, and ends the game.</summary>
    public static KillSnapshots During(RunningGame game, Action play)
    {
        var kills = new KillSnapshots();
        DataPersistent.RunInTransaction(() => { }); // saves what the test has arranged
        var file = Hosts.ConnectionOf(game.Runtime.Storage);
        raw.sqlite3_commit_hook(file.Handle, _ => kills.Copy(file.DataSource), null);
        play();
        raw.sqlite3_commit_hook(file.Handle, null, null);
        kills.Copy(file.DataSource);
        kills.end = game.Host.Device.UtcNow;
        game.Dispose();
        return kills;
    }

    /// <summary>Starts the game from each set of files, without its backend, and returns the distinct findings in order.</summary>
    public string[] CollectFindings(Func<string> find) => [.. folders.Select(folder => StartIn(folder, find)).Distinct()];

    public void Dispose() => folders.ForEach(folder => folder.Dispose());

    string StartIn(string folder, Func<string> find)
    {
        using var host = new HeadlessHost(data: folder);
        host.Device.UtcNow = end;
        AppScene.Build();
        SceneLoader.Instance!.CheckReduceHeart(PlayerStatus.Instance);
        for (int second = 0; second < 15; second++) host.Step(1);
        return find();
    }

    /// <summary>Copies the files. Returns 0, which lets the commit continue.</summary>
    int Copy(string database)
    {
        folders.Add(new());
        foreach (string file in (string[])[database, $"{database}-wal"]) File.Copy(file, Path.Combine(folders[^1], Path.GetFileName(file)));
        return 0;
    }
}
