using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Velkora.Engine.Tests.Net;

public sealed class HttpTests
{
    [Fact]
    public void A_scripted_server_answers_in_a_later_frame_or_never()
    {
        using var host = new HeadlessHost();
        host.Http.Answer = call => call.Address == "http://silent" ? null : new(200, $"Got {call.BodyText}", ("Date", "today"));
        var answered = host.Runtime.Http.Post("http://friendly", "a letter");
        var silent = host.Runtime.Http.Get("http://silent", timeout: 2);
        Assert.False(answered.IsDone);
        host.Run(1);
        Assert.Equal((true, "Got a letter", "today"), (answered.IsSuccess, answered.Text, answered.Header("date")));
        Assert.False(silent.IsDone);
        host.Run(1.1f);
        Assert.IsType<TimeoutException>(silent.Error);
        Assert.Equal([answered, silent], host.Http.Calls);
    }

    [Fact]
    public void Real_servers_are_asked_over_the_network()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        string address = $"http://{listener.LocalEndpoint}/";
        var http = new NetworkHttp { Server = new(new(address), IsBuiltIn: false) };
        var options = new RuntimeOptions { Device = new ManualClock(), Http = http };
        using var runtime = new Runtime(options);
        Assert.True(runtime.Http.IsReachable);

        var call = runtime.Http.Post("/letters", "Grüße", 30, ("Content-Type", "text/plain"), ("X-Name", "Ann"));
        string request = Answer(listener, "HTTP/1.1 404 Not Found\r\nX-Reply: yes\r\nContent-Length: 4\r\n\r\nnone");
        Finish(call);
        Assert.Equal((404, false, "none", "yes"), (call.Status, call.IsSuccess, call.Text, call.Header("x-reply")));
        foreach (string part in (string[])["POST /letters ", "Content-Type: text/plain\r\n", "X-Name: Ann\r\n", "\r\n\r\nGrüße"])
            Assert.Contains(part, request);

        var slow = runtime.Http.Get(address, timeout: 0.05f);
        Finish(slow);
        Assert.IsType<TimeoutException>(slow.Error);

        listener.Stop();
        foreach (string nowhere in (string[])[address, "no address"])
        {
            var failed = runtime.Http.Get(nowhere);
            Finish(failed);
            Assert.Equal((0, true), (failed.Status, failed.Error != null));
        }

        void Finish(HttpCall call) => Assert.True(SpinWait.SpinUntil(() =>
        {
            runtime.RunFrame(0);
            return call.IsDone;
        }, TimeSpan.FromSeconds(30)));
    }

    [Fact]
    public void Calls_to_this_machine_bypass_the_system_s_proxy()
    {
        var (usual, proxy) = (HttpClient.DefaultProxy, new NonLoopbackProxy());
        HttpClient.DefaultProxy = new WebProxy("http://proxy");
        try
        {
            Assert.True(proxy.IsBypassed(new("http://127.0.0.1:7433")));
            Assert.False(proxy.IsBypassed(new("http://example.org")));
        }
        finally { HttpClient.DefaultProxy = usual; }
    }

    /// <summary>Takes one request, answers it, and returns what was asked.</summary>
    static string Answer(TcpListener listener, string answer)
    {
        using var client = listener.AcceptTcpClient();
        var stream = client.GetStream();
        var request = new StringBuilder();
        byte[] buffer = new byte[4096];
        for (int read; !request.ToString().EndsWith("Grüße") && (read = stream.Read(buffer)) > 0;)
            request.Append(Encoding.UTF8.GetString(buffer, 0, read));
        stream.Write(Encoding.ASCII.GetBytes(answer));
        return request.ToString();
    }
}
