using System.Text.Json;

namespace Velkora.Backend.Tests;

public class WireTests
{
    [Fact]
    public void Every_code_travels_with_its_exact_text()
    {
        foreach (var (request, text, payload) in Wire.Frames)
        {
            Assert.Equal(text.Quoted(), request.ToJson());
            Assert.Equal(request.Key, RoundTrip(request.c, payload).Key);
            if (request is not ReadTopClanReq)
                Assert.Equal(text.Quoted(), Json.Write(Json.Read(text.Quoted(), Commands.Find(request.c)!.Request!)));
        }
        foreach (var (code, payload) in Wire.Pushes) RoundTrip(code, payload);

        var covered = Wire.Frames.Select(row => row.Request.c).Concat(Wire.Pushes.Select(row => row.Code));
        Assert.Equal(Commands.All.Select(command => command.Code).Order(), covered.Distinct().Order());
    }

    [Fact]
    public void Every_post_travels_with_its_exact_text()
    {
        foreach (var (request, text, payload) in Wire.Posts)
        {
            Assert.Equal(text.Quoted(), request.ToJson());
            Assert.Equal(text.Quoted(), Json.Write(Json.Read(text.Quoted(), request.GetType())));
            string reply = ("{'dataTxt':'T','status':0" + (payload == null ? "}" : $",'data':{payload}}}")).Quoted();
            Assert.Equal(reply, Json.Write(request.ReadReply(reply)));
        }
    }

    [Fact]
    public void A_failure_is_only_an_envelope_and_a_payload_is_never_absent()
    {
        var refused = Assert.IsType<StandardRes>(ResponseBase.Read("{'c':'5','s':7,'d':{'lv':3}}".Quoted()));
        Assert.Equal(ResponeState.AUTHEN_FAIL, refused.State);
        Assert.Equal("4", ResponseBase.Read("{'c':'4','d':null}".Quoted()).Key);
        Assert.Empty(Assert.IsType<JoinRoyalLeagueRes>(ResponseBase.Read("{'c':'ao','d':{'arr':null}}".Quoted())).d.ItemDatas);
        Assert.Throws<JsonException>(() => ResponseBase.Read("null"));
    }

    static ResponseBase RoundTrip(string code, string? payload)
    {
        string frame = ($"{{'c':'{code}','s':0,'t':'T'" + (payload == null ? "}" : $",'d':{payload}}}")).Quoted();
        var reply = ResponseBase.Read(frame);
        Assert.Equal(frame, Json.Write(reply));
        return reply;
    }
}
