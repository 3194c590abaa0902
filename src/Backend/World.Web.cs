namespace Velkora.Backend;

// Handles HTTP requests.
partial class World
{
    public const int LargestBody = 64 << 10;
    const string JsonType = "application/json", TextType = "text/plain";

    /// <summary>Answers an HTTP request. Its address has to include the host and port.</summary>
    public HttpResult Answer(HttpCall call)
    {
        var address = new Uri(call.Address);
        return (address.AbsolutePath, IsPost: call.Body != null) switch
        {
            (Paths.Api, IsPost: true) => Page(Json.Write(Post(call, address)), JsonType),
            (Paths.Time, IsPost: false) => Page("Velkora 3D"),
            (Paths.Country, IsPost: false) => Page(Json.Write(new CountryInfo { country = options.Country }), JsonType),
            (Paths.CountryCode, IsPost: false) => Page(options.Country),
            (Paths.Location, IsPost: false) => Page(Json.Write(new LocationInfo { countryCode = CountryInCapitals }), JsonType),
            (Paths.SecondLocation, IsPost: false) => Page(Json.Write(new IpWhoisLocation { country_code = CountryInCapitals }), JsonType),
            (Paths.Collector, IsPost: true) => Collect(call.Body!),
            _ => Page("There is no such page.", status: 404),
        };
    }

    string CountryInCapitals => options.Country.ToUpperInvariant();

    HttpResult Collect(byte[] message)
    {
        int status = Switches.CollectorStatus ?? Collector.Receive(message);
        return new(status, CollectorMessages.ResponseBundle(status == 200 ? ResponseStatus.Success : ResponseStatus.Fail));
    }

    HttpResult Page(string text, string type = TextType, int status = 200) =>
        new(status, text, ("Content-Type", type + "; charset=utf-8"), ("Date", clock.UtcNow.ToString("R")), ("Cache-Control", "no-store"));

    HttpResponseBase Post(HttpCall call, Uri address)
    {
        using var message = call.BodyText!.Length <= LargestBody ? Message.Parse(call.BodyText, commandField: "command") : null;
        if (message == null) return HttpResponseBase.CreateErrorResponse();
        var caller = new Caller(Bearer.TokenIn(call.Headers), $"ws://{address.Authority}{Paths.Socket}");
        return Try(() => Serve(caller, message), error => new() { status = (int)((error as Refusal)?.Status ?? HttpResStatus.ERROR) });
    }

    HttpResponseBase Serve(Caller caller, Message message)
    {
        if (Switches.TakeStatus() is { } forced) throw new Refusal(forced);
        return message.Name switch
        {
            HttpCommand.Ping => new HttpResponseBase(),
            HttpCommand.QuickPlay => Accounts.QuickPlay(caller, message.Read<QuickPlayRequest>()),
            HttpCommand.Login => Accounts.SignIn(caller, message.Read<TokenSignInRequest>()),
            HttpCommand.PushEvent => events.Push(Own<PushEventRequest>()),
            HttpCommand.ReadEvent => events.Read(Own<ReadEventRequest>()),
            HttpCommand.ReadRandomProfiles => events.DrawOpponents(Own<ReadRandomProfileRequest>()),
            _ => throw new Refusal(HttpResStatus.ACTION_INVALID), // this includes social sign-ins, whose tokens can't be verified here
        };

        TRequest Own<TRequest>() where TRequest : EventRequestBase
        {
            var request = message.Read<TRequest>();
            Accounts.Verify(request.id, caller.Token);
            return request;
        }
    }
}
