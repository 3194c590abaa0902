namespace Velkora.Protocol;

/// <summary>Where a caller is, as far as a page can tell.</summary>
public interface ILocation
{
    (string Country, string State, string City) Place { get; }
}

/// <summary>What the first location page answers.</summary>
public sealed class LocationInfo : ILocation
{
    public string countryCode = "", regionName = "", cityName = "";

    public (string Country, string State, string City) Place => (countryCode, regionName, cityName);
}

/// <summary>What the second one answers.</summary>
public sealed class IpWhoisLocation : ILocation
{
    public string country_code = "", region = "", city = "";

    public (string Country, string State, string City) Place => (country_code, region, city);
}
