namespace Velkora.Services.Links;

/// <summary>Opens nothing, and keeps account of what a desktop would have opened.</summary>
public sealed class RecordingLinks : ILinks
{
    public List<string> Opened { get; } = [];

    /// <summary>A desktop may have none for the link.</summary>
    public bool HasProgram { get; set; } = true;

    public bool Open(string link)
    {
        if (!HasProgram || Link.Checked(link) is not { } safe) return false;
        Opened.Add(safe);
        return true;
    }
}
