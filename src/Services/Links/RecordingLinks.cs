namespace Velkora.Services.Links;

/// <summary>Opens nothing, and keeps account of what a desktop would have opened.</summary>
public sealed class RecordingLinks : ILinks
{
    public List<string> Opened { get; } = [];

    public bool Open(string link)
    {
        if (Link.Checked(link) is not { } safe) return false;
        Opened.Add(safe);
        return true;
    }
}
