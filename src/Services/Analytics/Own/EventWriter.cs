using System.Collections.Concurrent;
using System.Text;

namespace Velkora.Services.Analytics;

/// <summary>Posts a message to the collector, and waits for its HTTP status: 0 when there is no answer.</summary>
public delegate int PostToCollector(byte[] message, CancellationToken cancel);

/// <summary>
/// Gathers events into chunks, keeps each in a file, and has it sent. Whoever calls it waits for neither disk nor network, and
/// hears of no failure: a chunk stays until it is delivered, in this run or a later one.
/// </summary>
/// <param name="dataPath">The chunks lie in its folder "Events".</param>
public sealed partial class EventWriter(string dataPath, IDeviceClock clock, PostToCollector post)
{
    /// <summary>A chunk ends with the event that takes it beyond so many letters.</summary>
    public const int MaxFileSize = 8192;

    const int MillisecondsADay = 86_400_000;

    /// <summary>While the disk takes nothing, so many events wait for it. Later ones are lost.</summary>
    const int MostWaiting = 10_000;

    readonly ChunkFolder folder = new(Path.Combine(dataPath, "Events"), clock);
    readonly ConcurrentQueue<EventData> eventQueue = new();

    /// <summary>What other threads want done to the chunk and the files, which belong to the writer's cycle.</summary>
    readonly ConcurrentQueue<Action> pendingActions = new();

    readonly StringBuilder eventBuilder = new();
    readonly Lock cycle = new();
    volatile User user = new(0, 0);
    volatile bool shouldPause;

    /// <summary>Until the user is registered, chunks are held back.</summary>
    bool shouldCheckTempUser = true;

    public void AddEventData(EventData data)
    {
        if (eventQueue.Count < MostWaiting) eventQueue.Enqueue(data);
    }

    /// <summary>Until the next start, each cycle writes out what it has.</summary>
    public void Pause() => shouldPause = true;

    /// <param name="installTime">In milliseconds since 1970.</param>
    public void UpdateIdAndFirstOpen(long userId, long installTime) => user = new(userId, (int)(installTime / MillisecondsADay));

    /// <summary>The user has an id: all that was held back, also by earlier runs, is theirs and can go.</summary>
    public void CallSendAfterRegisted() => pendingActions.Enqueue(() =>
    {
        Write(isPaused: true);
        folder.RescueStaged();
        foreach (string file in folder.Held) ChunkFolder.Try(() => File.Move(file, folder.NewPath(user.Prefix)));
        shouldCheckTempUser = false;
    });

    /// <summary>Forgets all that was held back.</summary>
    public void CallClear() => pendingActions.Enqueue(() =>
    {
        Write(isPaused: true);
        foreach (string file in folder.Held) ChunkFolder.DeleteFile(file);
        shouldCheckTempUser = false;
    });

    /// <summary>What is gathered so far is the old user's, and all from now on the new one's.</summary>
    public void CallSendAfterSwitchUser(long oldId, long oldInstallTime, long newId, long newInstallTime) => pendingActions.Enqueue(() =>
    {
        Write(isPaused: true);
        UpdateIdAndFirstOpen(newId, newInstallTime);
        shouldCheckTempUser = false;
    });

    /// <summary>One turn of the writer's thread.</summary>
    public void RunCycle()
    {
        lock (cycle)
        {
            ChunkFolder.Try(Gather);
            while (pendingActions.TryPeek(out var action) && ChunkFolder.Try(action)) pendingActions.TryDequeue(out _);
            if (shouldPause && eventBuilder.Length > 0) ChunkFolder.Try(() => Write(isPaused: true));
        }
    }

    /// <summary>A full chunk that can't be written takes no more events, so that it never outgrows what the collector takes.</summary>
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

    /// <summary>Closes the chunk, in its file alone: where that fails, it is still open.</summary>
    /// <param name="isPaused">The game may end soon, so it is sent at once.</param>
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

    /// <param name="FirstOpen">The day of the first start, counted from 1970.</param>
    sealed record User(long Id, int FirstOpen)
    {
        public bool IsKnown => Id != 0 && FirstOpen != 0;
        public string Prefix => $"{Id}_{FirstOpen}_";

        /// <summary>The one whom a file's name begins with.</summary>
        public static User Of(string name) =>
            name.Split('_') is [var first, var second, ..] && long.TryParse(first, out long id) && int.TryParse(second, out int day)
                ? new(id, day)
                : new(0, 0);
    }
}
