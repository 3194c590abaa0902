using Google.FlatBuffers;

namespace Velkora.Protocol;

public enum RequestUnion : byte { NONE, AnalyticRequest }
public enum ResponseUnion : byte { NONE, AnalyticResponse }
public enum ResponseStatus : sbyte { Success, Fail }
public enum RequestPlatform : sbyte { DefaultValueFromOldClients, IOS, Android, Editor, Huawei, Samsung, Amazon }

/// <summary>A batch of analytics events for the collector.</summary>
/// <param name="InstallDate">The day of the first start, in days since 1 January 1970.</param>
/// <param name="EventId">The user's ID.</param>
/// <param name="JsonData">A JSON array of events.</param>
public sealed record AnalyticRequest(int InstallDate, long EventId, string? JsonData);

/// <summary>
/// The messages between the game and the collector, as FlatBuffers without a file identifier:
/// <code>
/// table RequestBundle    { bundles: [RequestPackage]; }
/// table RequestPackage   { packages: RequestUnion; }
/// table AnalyticRequest  { install_date: int; event_id: long; json_data: string; }
/// table ResponseBundle   { bundles: [ResponsePackage]; }
/// table ResponsePackage  { packages: ResponseUnion; }
/// table AnalyticResponse { status: ResponseStatus; }
/// </code>
/// </summary>
public static class CollectorMessages
{
    /// <summary>Writes a <c>RequestBundle</c> that contains only this request.</summary>
    public static byte[] RequestBundle(AnalyticRequest request)
    {
        var builder = new FlatBufferBuilder(1024);
        var text = builder.CreateString(request.JsonData);
        builder.StartTable(3);
        builder.AddInt(0, request.InstallDate, 0);
        builder.AddLong(1, request.EventId, 0);
        builder.AddOffset(2, text.Value, 0);
        return Bundle(builder, (byte)RequestUnion.AnalyticRequest, builder.EndTable());
    }

    /// <summary>Writes a <c>ResponseBundle</c> that contains only this status.</summary>
    public static byte[] ResponseBundle(ResponseStatus status)
    {
        var builder = new FlatBufferBuilder(64);
        builder.StartTable(1);
        builder.AddSbyte(0, (sbyte)status, 0);
        return Bundle(builder, (byte)ResponseUnion.AnalyticResponse, builder.EndTable());
    }

    /// <summary>
    /// Reads the requests in a message. Returns null if any of their fields can't be read. Packages of other kinds are skipped.
    /// </summary>
    /// <remarks>Messages are validated by reading them, because the library's verifier accepts some that can't be read.</remarks>
    public static List<AnalyticRequest>? ReadRequests(byte[] message)
    {
        try
        {
            var buffer = new ByteBuffer(message);
            var requests = new List<AnalyticRequest>();
            if (Field(TableAt(0), 0) is not { } field) return requests;
            int vector = field + buffer.GetInt(field), count = buffer.GetInt(vector);
            if (count < 0 || count > (message.Length - vector) / 4) return null;

            var seen = new HashSet<int>();
            for (int i = 1; i <= count; i++)
            {
                var package = TableAt(vector + 4 * i);
                if (Field(package, 0) is not { } type || buffer.Get(type) != (byte)RequestUnion.AnalyticRequest) continue;
                if (Field(package, 1) is not { } content || !seen.Add(TableAt(content).bb_pos)) return null;
                requests.Add(Read(TableAt(content)));
            }
            return requests;

            Table TableAt(int reference) => new(reference + buffer.GetInt(reference), buffer);
        }
        catch (Exception error) when (error is ArgumentException or IndexOutOfRangeException or OverflowException) { return null; }
    }

    /// <summary>Wraps the table in a package, and the package in a bundle.</summary>
    static byte[] Bundle(FlatBufferBuilder builder, byte kind, int content)
    {
        builder.StartTable(2);
        builder.AddByte(0, kind, 0);
        builder.AddOffset(1, content, 0);
        int package = builder.EndTable();

        builder.StartVector(elemSize: 4, count: 1, alignment: 4);
        builder.AddOffset(package);
        var packages = builder.EndVector();

        builder.StartTable(1);
        builder.AddOffset(0, packages.Value, 0);
        builder.Finish(builder.EndTable());
        return builder.SizedByteArray();
    }

    static AnalyticRequest Read(Table table) => new(
        Field(table, 0) is { } day ? table.bb.GetInt(day) : 0,
        Field(table, 1) is { } user ? table.bb.GetLong(user) : 0,
        Field(table, 2) is { } text ? table.__string(text) : null);

    /// <summary>Returns the position of a field's value, or null if it was left out because it is the default.</summary>
    static int? Field(Table table, int slot) => table.__offset(4 + 2 * slot) is not 0 and var offset ? table.bb_pos + offset : null;
}
