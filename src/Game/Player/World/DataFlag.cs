namespace Velkora.Game.Player;

/// <summary>A country, whose code is two small letters.</summary>
public sealed record DataFlag(string countryCode, string countryName)
{
    const int FlagLetterA = 0x1F1E6;

    /// <summary>The same letters in the signs that a font with flags draws as one.</summary>
    public string flag => string.Concat(countryCode.ToLowerInvariant().Select(letter => char.ConvertFromUtf32(FlagLetterA + letter - 'a')));
}
