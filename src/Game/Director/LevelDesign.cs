using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Velkora.Game.Director;

/// <summary>The header of a level in the older files, which are XML. The rest of such a file is read only when needed.</summary>
public sealed partial class LevelDesign
{
    public const int MaxCot = 9, MaxHang = 11, minSize = 1, maxDeepHeight = 50;

    public int movesCount = 30, deepHeight = 11, colorCount = 4;
    public int firstStarScore = 5000, secondStarScore = 10000, thirdStarScore = 15000;
    public bool deep, randomizeColors, startRocket, startBomb, startDicso, IsBonusLevel, IsLoaded, requirePresetColor;
    public int powerupBoxLevel, progType, tryId, targetDiff, targetRM, actionType;
    public string raw = "";
    public XElement? xml;

    /// <summary>The level that was chosen to be played.</summary>
    public static Template? selected
    {
        get => Runtime.Current.Get<Selection>().Level;
        set => Runtime.Current.Get<Selection>().Level = value;
    }

    public bool IsBonusLevelEditor => xml?.Element("goals")?.Elements().Any(goal => (string?)goal.Attribute("type") == "CoinGoal") ?? false;

    /// <summary>
    /// Checks only the header if the text begins with one, and leaves the rest to <see cref="Load"/>. Otherwise reads everything.
    /// </summary>
    public static LevelDesign Preload(string raw)
    {
        if (!Head().IsMatch(raw)) return Deserialize(Parse(raw));
        Parse(Head().Match(raw).Value.TrimEnd('>', '/') + "/>");
        return new LevelDesign { raw = raw };
    }

    public static LevelDesign Deserialize(XElement xml, bool isEditor = false)
    {
        var design = new LevelDesign { xml = xml, deep = (string?)xml.Attribute("deep") == "1" };
        design.deepHeight = (int?)xml.Attribute("deepHeight") ?? design.deepHeight;
        if (Take("progType") is { } type)
        {
            if (type == "") Runtime.Current.Log.Error("ProgressType null");
            else design.progType = Number(type);
        }
        design.tryId = Number(Take("tryID"));
        design.actionType = Number(Take("actionType"));
        design.targetDiff = Number(Take("tD"));
        design.targetRM = Number(Take("tRM"));
        design.randomizeColors = Take("r_colors") == "1";
        return design;

        string? Take(string name)
        {
            var attribute = xml.Attribute(name);
            string? value = attribute?.Value;
            if (!isEditor) attribute?.SetValue("");
            return value;
        }

        static int Number(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;
    }

    public LevelDesign Load()
    {
        if (IsLoaded) return this;
        IsLoaded = true;
        return Deserialize(Parse(raw));
    }

    public XElement Serialize(string name) => new(name,
        new XAttribute("deep", deep ? "1" : "0"),
        new XAttribute("deepHeight", deepHeight),
        new XAttribute("tryID", tryId),
        new XAttribute("progType", progType),
        new XAttribute("actionType", actionType),
        new XAttribute("tD", targetDiff),
        new XAttribute("tRM", targetRM));

    public LevelDesign Clone() => (LevelDesign)MemberwiseClone();

    /// <summary>Parses XML. A reader created like this rejects document types, which could make it load other files.</summary>
    static XElement Parse(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text));
        return XElement.Load(reader);
    }

    [GeneratedRegex("^<level[^>]+>")]
    private static partial Regex Head();

    sealed class Selection { public Template? Level; }
}
