namespace Velkora.Services.Links;

public static class Link
{
    /// <summary>A mail that is ready to be sent. No part of it can reach into another, whatever it holds.</summary>
    public static string Mail(string address, string subject, string body) =>
        $"mailto:{Uri.EscapeDataString(address).Replace("%40", "@")}"
        + $"?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}";

    /// <summary>The link as it may be handed on, or null. Other schemes could start programs or show files.</summary>
    public static string? Checked(string link) =>
        !link.Any(char.IsControl) && Uri.TryCreate(link, UriKind.Absolute, out var uri) && uri.Scheme is "https" or "mailto"
            ? uri.AbsoluteUri
            : null;
}
