namespace Velkora.Game.Ui;

/// <summary>Names that other people have chosen, made fit for one line of a row. Put them into a label, never into a text's key.</summary>
public static class PlainName
{
    public const int Longest = 15, LongestOfTeam = 24;
    public const string Unnamed = "Unnamed";

    /// <summary>A player's name.</summary>
    public static string Of(string? name) => Sanitize(name, Longest) is { Length: > 0 } line ? line : Unnamed;

    /// <summary>So many letters at most, counted like the field does in which they are typed.</summary>
    public static string Sanitize(string? words, int longest) => PlainText.Of(words, longest);
}
