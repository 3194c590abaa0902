using Velkora.Protocol;

namespace Velkora.Services.Analytics;

// Sends the files to the collector.
partial class EventWriter
{
    const int Malformed = 400, TooLarge = 413, MaxDoublings = 5;

    static readonly TimeSpan betweenUploads = TimeSpan.FromSeconds(1);

    int sendTryCount;

    /// <summary>The time between two upload passes: one second, doubled by each failure since the last start, up to 32 seconds.</summary>
    public TimeSpan BetweenPasses => betweenUploads * (1 << Math.Min(sendTryCount, MaxDoublings));

    /// <summary>Runs one upload pass, which sends the chunks one second apart, until one fails.</summary>
    public void SendMultifile()
    {
        foreach (string file in folder.Ready)
        {
            if (stopping.IsCancellationRequested) return;
            var began = clock.Uptime;
            if (!UploadFile(file))
            {
                Interlocked.Increment(ref sendTryCount);
                return;
            }
            if (Thread.CurrentThread == readerThread) Sleep(since: began, () => betweenUploads);
        }
    }

    /// <summary>
    /// Uploads a chunk, and returns whether the collector has accepted it. A file whose name contains no user is deleted.
    /// </summary>
    /// <param name="ids">The user and day as USER_DAY, if the file's name doesn't contain them.</param>
    public bool UploadFile(string filePath, string ids = "")
    {
        var cancel = stopping.Token;
        if (cancel.IsCancellationRequested) return false;
        var owner = User.Of(ids == "" ? Path.GetFileName(filePath) : ids);
        if (!owner.IsKnown)
        {
            ChunkFolder.DeleteFile(filePath);
            return false;
        }

        int status = 0;
        ChunkFolder.Try(() =>
        {
            status = post(FinalAnalyticRequest(owner.Id, owner.FirstOpen, File.ReadAllText(filePath)), cancel);
            if (IsSuccess()) File.Delete(filePath);
            else if (status is Malformed or TooLarge) folder.SetAside(filePath, owner.Prefix);
            else if (status != 0 && filePath == folder.TempEventPath) File.Move(filePath, folder.NewPath($"{owner.Prefix}_"));
        });
        return IsSuccess();

        bool IsSuccess() => status is >= 200 and < 300;
    }

    public static byte[] FinalAnalyticRequest(long userId, int openDate, string eventData) =>
        CollectorMessages.RequestBundle(new(openDate, userId, eventData));
}
