namespace Velkora.Protocol;

/// <summary>How a posted request shows the token of its account.</summary>
public static class Bearer
{
    const string Name = "Authorization", Scheme = "Bearer ";

    public static (string Name, string Value) Header(string token) => (Name, Scheme + token);

    /// <summary>Null when the headers show none.</summary>
    public static string? TokenIn(IEnumerable<(string Name, string Value)> headers)
    {
        string? value = headers.FirstOrDefault(header => header.Name.Equals(Name, StringComparison.OrdinalIgnoreCase)).Value;
        return value?.StartsWith(Scheme, StringComparison.OrdinalIgnoreCase) == true ? value[Scheme.Length..] : null;
    }
}
