namespace Velkora.Protocol;

public sealed class CountryInfo
{
    public string country = "";
}
