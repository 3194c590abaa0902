namespace Velkora.Game.Config;

/// <summary>The sets of levels. A player may get individual levels from a different set than everyone else.</summary>
public enum LevelSource { Main, Option_1, Option_2, Option_3, Option_4, Option_5, OPTION_MAX }

public static class LevelSourceUtil
{
    public static string ToShort(this LevelSource source) =>
        source is >= LevelSource.Option_1 and <= LevelSource.Option_5 ? $"{(int)source}" : "M";
}
