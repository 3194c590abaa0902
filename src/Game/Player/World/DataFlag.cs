namespace Velkora.Game.Player;

/// <summary>A country. Its code consists of two lower-case letters.</summary>
public sealed record DataFlag(string countryCode, string countryName)
{
    const int FlagLetterA = 0x1F1E6;

    /// <summary>The flag as an emoji, which consists of the code's letters as regional indicator symbols.</summary>
    public string flag => string.Concat(countryCode.ToLowerInvariant().Select(letter => char.ConvertFromUtf32(FlagLetterA + letter - 'a')));
}
