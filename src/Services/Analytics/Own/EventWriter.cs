using System.Collections.Concurrent;
using System.Text;

namespace Velkora.Services.Analytics;

/// <summary>Posts a message to the collector. Returns the HTTP status, or 0 if there is no response.</summary>
public delegate int PostToCollector(byte[] message, CancellationToken cancel);

/// <summary>
/// Collects events into chunks, stores each chunk in a file, and sends it. Callers never wait for disk or network, and aren't
/// told of failures: a chunk is kept until it has been delivered, in this run or a later one.
/// </summary>
/// <param name="dataPath">The chunks are stored in its subfolder "Events".</param>
public sealed partial class EventWriter(string dataPath, IDeviceClock clock, PostToCollector post)
{
    /// <summary>A chunk ends with the event that takes it past this number of characters.</summary>
    public const int MaxFileSize = 8192;

    const int MillisecondsPerDay = 86_400_000;

    /// <summary>The most events that wait while the disk can't be written. Any further events are lost.</summary>
    const int MaxWaiting = 10_000;

    readonly ChunkFolder folder = new(Path.Combine(dataPath, "Events"), clock);
    readonly ConcurrentQueue<EventData> eventQueue = new();

    /// <summary>Work that other threads have requested on the chunk and the files, which only the writer's cycle may access.</summary>
    readonly ConcurrentQueue<Action> pendingActions = new();

    readonly StringBuilder eventBuilder = new();
    readonly Lock cycle = new();
    volatile User user = new(0, 0);
    volatile bool shouldPause;

    /// <summary>True until the user is registered. Chunks are held back for that long.</summary>
    bool shouldCheckTempUser = true;

    public void AddEventData(EventData data)
    {
        if (eventQueue.Count < MaxWaiting) eventQueue.Enqueue(data);
    }

    /// <summary>Makes each cycle write out all it has, until the next start.</summary>
    public void Pause() => shouldPause = true;

    /// <param name="installTime">When the game was installed, in milliseconds since 1970.</param>
    public void UpdateIdAndFirstOpen(long userId, long installTime) => user = new(userId, (int)(installTime / MillisecondsPerDay));

    /// <summary>Releases all chunks that were held back, even by earlier runs, because the user now has an ID.</summary>
    public void CallSendAfterRegisted() => pendingActions.Enqueue(() =>
    {
        Write(isPaused: true);
        folder.RescueStaged();
        foreach (string file in folder.Held) ChunkFolder.Try(() => File.Move(file, folder.NewPath(user.Prefix)));
        shouldCheckTempUser = false;
    });

    /// <summary>Deletes all chunks that were held back.</summary>
    public void CallClear() => pendingActions.Enqueue(() =>
    {
        Write(isPaused: true);
        foreach (string file in folder.Held) ChunkFolder.DeleteFile(file);
        shouldCheckTempUser = false;
    });

    /// <summary>Assigns all events collected so far to the old user, and all later ones to the new user.</summary>
    public void CallSendAfterSwitchUser(long oldId, long oldInstallTime, long newId, long newInstallTime) => pendingActions.Enqueue(() =>
    {
        Write(isPaused: true);
        UpdateIdAndFirstOpen(newId, newInstallTime);
        shouldCheckTempUser = false;
    });

    /// <summary>Runs one cycle of the writer's thread.</summary>
    public void RunCycle()
    {
        lock (cycle)
        {
            ChunkFolder.Try(Gather);
            while (pendingActions.TryPeek(out var action) && ChunkFolder.Try(action)) pendingActions.TryDequeue(out _);
            if (shouldPause && eventBuilder.Length > 0) ChunkFolder.Try(() => Write(isPaused: true));
        }
    }

    /// <summary>
    /// Moves waiting events into the chunk. If a full chunk can't be written, it
    /// takes no more events, so that it never becomes too large for the collector.
    /// </summary>
    void Gather()
    {
        while (true)
        {
            if (eventBuilder.Length > MaxFileSize) Write(isPaused: false);
            if (!eventQueue.TryDequeue(out var data)) return;
            string text = data.ToString();
            eventBuilder.Append(eventBuilder.Length == 0 ? '[' : ',').Append(text);
        }
    }

    /// <summary>Writes the chunk to a file and starts a new one. If writing fails, the chunk stays open.</summary>
    /// <param name="isPaused">Whether the game may end soon, so that the chunk is sent immediately.</param>
    void Write(bool isPaused)
    {
        var owner = user;
        bool isHeld = shouldCheckTempUser || !owner.IsKnown;
        if (File.Exists(folder.TempEventPath))
            File.Move(folder.TempEventPath, isHeld ? folder.NewHeldPath() : folder.NewPath(owner.Prefix));
        if (eventBuilder.Length == 0) return;

        string file = isHeld ? folder.NewHeldPath() : isPaused ? folder.TempEventPath : folder.NewPath($"{owner.Prefix}_");
        folder.Write(file, $"{eventBuilder}]");
        eventBuilder.Clear();
        if (file == folder.TempEventPath) UploadFile(file, owner.Prefix);
    }

    /// <param name="FirstOpen">The day on which the game was first started, counted from 1970.</param>
    sealed record User(long Id, int FirstOpen)
    {
        public bool IsKnown => Id != 0 && FirstOpen != 0;
        public string Prefix => $"{Id}_{FirstOpen}_";

        /// <summary>Returns the user whose events a file contains, according to the start of its name.</summary>
        public static User Of(string name) =>
            name.Split('_') is [var first, var second, ..] && long.TryParse(first, out long id) && int.TryParse(second, out int day)
                ? new(id, day)
                : new(0, 0);
    }
}
