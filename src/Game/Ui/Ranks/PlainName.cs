namespace Velkora.Game.Ui;

/// <summary>
/// Cleans up names that other people have chosen, to fit on one line of a row. Use the result as a label's text, never as a text key.
/// </summary>
public static class PlainName
{
    public const int MaxLength = 15, MaxTeamLength = 24;
    public const string Unnamed = "Unnamed";

    /// <summary>Cleans up a player's name. Returns <see cref="Unnamed"/> if nothing is left of it.</summary>
    public static string Of(string? name) => Sanitize(name, MaxLength) is { Length: > 0 } line ? line : Unnamed;

    /// <summary>Cleans up any other name, such as a team's, and limits its letters, counted like in the field it was typed in.</summary>
    public static string Sanitize(string? words, int maxLength) => PlainText.Of(words, maxLength);
}
