namespace Velkora.Protocol;

/// <summary>How a POST request passes the token of its account.</summary>
public static class Bearer
{
    const string Name = "Authorization", Scheme = "Bearer ";

    public static (string Name, string Value) Header(string token) => (Name, Scheme + token);

    /// <summary>Returns the token in the headers, or null if there is none.</summary>
    public static string? TokenIn(IEnumerable<(string Name, string Value)> headers)
    {
        string? value = headers.FirstOrDefault(header => header.Name.Equals(Name, StringComparison.OrdinalIgnoreCase)).Value;
        return value?.StartsWith(Scheme, StringComparison.OrdinalIgnoreCase) == true ? value[Scheme.Length..] : null;
    }
}
