using System.Globalization;

namespace Velkora.Engine.Text;

/// <summary>Steps through a text letter by letter, as readers see them. One such letter may consist of several characters.</summary>
public static class Letters
{
    public static int Next(string text, int index) =>
        index >= text.Length ? text.Length : index + StringInfo.GetNextTextElementLength(text, index);

    public static int Previous(string text, int index)
    {
        int start = 0;
        for (int next = Next(text, 0); next < index; next = Next(text, next)) start = next;
        return start;
    }

    public static int Count(string text) => new StringInfo(text).LengthInTextElements;
}
