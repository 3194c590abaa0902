using System.Globalization;

namespace Velkora.Game.App;

/// <summary>A moment in UTC as a text for records, which reads the same in every region.</summary>
public static class StoredTime
{
    const DateTimeStyles Utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;

    public static string Write(DateTime utc) => DateTime.SpecifyKind(utc, DateTimeKind.Utc).ToString("O");

    public static DateTime? Read(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, Utc, out var time) ? time : null;
}
