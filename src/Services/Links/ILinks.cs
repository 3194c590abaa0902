namespace Velkora.Services.Links;

/// <summary>Opens links in the player's own programs.</summary>
public interface ILinks
{
    /// <summary>Opens a link. Returns false if it is neither an https page nor an email, or if no program can open it.</summary>
    bool Open(string link);
}
