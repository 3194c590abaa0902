namespace Velkora.Services.Links;

/// <summary>Records the links that a desktop would have opened.</summary>
public sealed class RecordingLinks : ILinks
{
    public List<string> Opened { get; } = [];

    /// <summary>Whether the simulated desktop has a program for the link.</summary>
    public bool HasProgram { get; set; } = true;

    public bool Open(string link)
    {
        if (!HasProgram || Link.Checked(link) is not { } safe) return false;
        Opened.Add(safe);
        return true;
    }
}
