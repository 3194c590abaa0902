using System.Text;

namespace Velkora.Game.Analytics;

/// <summary>A group of rows of counters.</summary>
public class IntFirstBuffer
{
    const char deepChar = '$';

    readonly List<IntBaseBuffer> IntBufferList = [];

    public string StrBufferFirst => Write(new()).ToString();

    public void AddBaseBuffer(IntBaseBuffer row) => IntBufferList.Add(row);
    public void AddBaseBufferRange(params IntBaseBuffer[] rows) => IntBufferList.AddRange(rows);

    /// <summary>Loads the rows from a text. Rows that it doesn't cover keep their values, and surplus pieces are ignored.</summary>
    public void SyncString(string text)
    {
        foreach (var (row, piece) in IntBufferList.Zip(text.Split(deepChar))) row.SyncString(piece);
    }

    public override string ToString() => string.Concat(IntBufferList.Select(row => $"\n{"",19}{row.GetType().Name} : {row}"));

    internal StringBuilder Write(StringBuilder text)
    {
        for (int i = 0; i < IntBufferList.Count; i++) IntBufferList[i].Write(i == 0 ? text : text.Append(deepChar));
        return text;
    }
}
