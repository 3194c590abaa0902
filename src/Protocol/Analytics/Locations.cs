namespace Velkora.Protocol;

/// <summary>A caller's location, as far as a web page can tell.</summary>
public interface ILocation
{
    (string Country, string State, string City) Place { get; }
}

/// <summary>The reply of the first location page.</summary>
public sealed class LocationInfo : ILocation
{
    public string countryCode = "", regionName = "", cityName = "";

    public (string Country, string State, string City) Place => (countryCode, regionName, cityName);
}

/// <summary>The reply of the second location page.</summary>
public sealed class IpWhoisLocation : ILocation
{
    public string country_code = "", region = "", city = "";

    public (string Country, string State, string City) Place => (country_code, region, city);
}
