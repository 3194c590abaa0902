namespace Velkora.Services.Links;

/// <summary>Hands links to the programs that the player has for them.</summary>
public interface ILinks
{
    /// <summary>False, and nothing happens, for all but a web page over https or a mail, and where nothing can open it.</summary>
    bool Open(string link);
}
