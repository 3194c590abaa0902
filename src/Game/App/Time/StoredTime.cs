using System.Globalization;

namespace Velkora.Game.App;

/// <summary>Converts a UTC time to and from a text for records, which is the same in every region.</summary>
public static class StoredTime
{
    const DateTimeStyles Utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;

    public static string Write(DateTime utc) => DateTime.SpecifyKind(utc, DateTimeKind.Utc).ToString("O");

    public static DateTime? Read(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, Utc, out var time) ? time : null;
}
