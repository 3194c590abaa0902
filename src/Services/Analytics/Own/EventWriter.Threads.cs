namespace Velkora.Services.Analytics;

// The thread that writes the chunks, and the one that sends them.
partial class EventWriter
{
    public const string WriterThreadName = "EventWriterThread", ReaderThreadName = "EventReaderThread";

    static readonly TimeSpan nap = TimeSpan.FromMilliseconds(234), joinTimeout = TimeSpan.FromMilliseconds(100);

    volatile CancellationTokenSource stopping = new();
    Thread? writerThread, readerThread;

    /// <summary>
    /// Starts writing and sending, or resumes it after a pause, and forgets
    /// earlier failures. Returns false if a thread can't be started.
    /// </summary>
    /// <param name="withThreads">If false, the caller must call <see cref="RunCycle"/> and <see cref="SendMultifile"/> itself.</param>
    public bool Start(bool withThreads = true)
    {
        (shouldPause, sendTryCount) = (false, 0);
        if (stopping.IsCancellationRequested) stopping = new();
        return !withThreads || ChunkFolder.Try(() =>
        {
            EnsureRunning(ref writerThread, WriterThreadName, WriterLoop);
            EnsureRunning(ref readerThread, ReaderThreadName, ReaderLoop);
        });
    }

    /// <summary>Cancels the current upload, and writes everything that is left to the disk, for the next run to send.</summary>
    public void Stop()
    {
        shouldPause = true;
        ChunkFolder.Try(stopping.Cancel);
        writerThread?.Join(joinTimeout);
        readerThread?.Join(joinTimeout);
        RunCycle();
    }

    static void EnsureRunning(ref Thread? thread, string name, ThreadStart loop)
    {
        if (thread is { IsAlive: true }) return;
        thread = new(loop) { Name = name, IsBackground = true };
        try { thread.Start(); }
        catch
        {
            thread = null;
            throw;
        }
    }

    void WriterLoop()
    {
        do RunCycle();
        while (Nap());
    }

    void ReaderLoop()
    {
        while (Sleep(since: clock.Uptime, () => BetweenPasses)) ChunkFolder.Try(SendMultifile);
    }

    /// <summary>
    /// Sleeps until this much time has passed. The time is checked again after each nap, because Start may shorten it. Returns
    /// false if the writer was stopped.
    /// </summary>
    bool Sleep(TimeSpan since, Func<TimeSpan> time)
    {
        while (clock.Uptime - since < time())
            if (!Nap()) return false;
        return !stopping.IsCancellationRequested;
    }

    bool Nap() => !stopping.Token.WaitHandle.WaitOne(nap);
}
