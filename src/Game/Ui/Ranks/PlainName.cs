namespace Velkora.Game.Ui;

/// <summary>Names that other people have chosen, made fit for one line of a row. Put them into a label, never into a text's key.</summary>
public static class PlainName
{
    public const int Longest = 15, LongestOfTeam = 24;
    public const string Unnamed = "Unnamed";

    /// <summary>A player's name.</summary>
    public static string Of(string? name) => Line(name, Longest) is { Length: > 0 } line ? line : Unnamed;

    /// <summary>Without what breaks the line, and never cut between the two halves of one sign.</summary>
    public static string Line(string? words, int longest)
    {
        string line = PlainText.Clean(words);
        return line.Length <= longest ? line : line[..(char.IsLowSurrogate(line[longest]) ? longest - 1 : longest)];
    }
}
