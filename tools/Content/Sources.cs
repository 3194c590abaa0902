namespace Velkora.Content;

/// <summary>The files in the repository itself, not the copies that a build makes.</summary>
public static class Sources
{
    public static ContentFiles Content { get; } = new(Path.Combine(Root, "content"));

    public static string Root
    {
        get
        {
            var folder = new DirectoryInfo(AppContext.BaseDirectory);
            while (!File.Exists(Path.Combine(folder.FullName, "Velkora.slnx")))
                folder = folder.Parent ?? throw new IOException("Run this program from a checkout of the game's repository.");
            return folder.FullName;
        }
    }
}
