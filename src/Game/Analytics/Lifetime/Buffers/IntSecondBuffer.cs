using System.Text;

namespace Velkora.Game.Analytics;

/// <summary>Groups of counters, stored as one text such as 5#0$12&amp;1#2#3. The meaning of a number depends on its position.</summary>
public class IntSecondBuffer
{
    const char deepChar = '&';

    readonly List<IntFirstBuffer> IntBufferList = [];

    public string StrBufferSecond
    {
        get
        {
            var text = new StringBuilder(1024);
            for (int i = 0; i < IntBufferList.Count; i++) IntBufferList[i].Write(i == 0 ? text : text.Append(deepChar));
            return text.ToString();
        }
    }

    public void AddFirstBuffer(IntFirstBuffer group) => IntBufferList.Add(group);
    public void AddFirstBufferRange(params IntFirstBuffer[] groups) => IntBufferList.AddRange(groups);

    /// <summary>Loads the groups from a text. Groups that it doesn't cover keep their values, and surplus pieces are ignored.</summary>
    public void SyncString(string text)
    {
        foreach (var (group, piece) in IntBufferList.Zip(text.Split(deepChar))) group.SyncString(piece);
    }

    public override string ToString() => string.Join('\n', IntBufferList.Select(group => $"{group.GetType().Name} : {group}"));
}
