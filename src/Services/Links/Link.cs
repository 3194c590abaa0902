namespace Velkora.Services.Links;

public static class Link
{
    /// <summary>
    /// Returns a link to an email that is ready to be sent. All its parts are escaped, so none of them can change another.
    /// </summary>
    public static string Mail(string address, string subject, string body) =>
        $"mailto:{Uri.EscapeDataString(address).Replace("%40", "@")}"
        + $"?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}";

    /// <summary>
    /// Returns the link if it is safe to open, otherwise null. Schemes other than https and mailto could start programs or show files.
    /// </summary>
    public static string? Checked(string link) =>
        !link.Any(char.IsControl) && Uri.TryCreate(link, UriKind.Absolute, out var uri) && uri.Scheme is "https" or "mailto"
            ? uri.AbsoluteUri
            : null;
}
