/*
 * Checks which error name the gateway for the master server gives to a failed request. The
 * constructor joins the gateway to the local server through a direct channel and collects its
 * failures in _failed. Ask sets the server's answer, sends one request and returns the first
 * failure, so it suits only answers that must count as failures, including unreadable ones with
 * status 200.
 */
using System.Text.Json;
using Tarvenor.Frame.Master;
using Tarvenor.Net;
using Tarvenor.Net.Channels;

namespace Tarvenor.Client.Tests.Net;

public sealed class MasterServerGatewayTests : IDisposable
{
    readonly NetRig _net = new();
    readonly MasterServerGateway _gateway = new(new Factory());
    readonly List<GatewayRequestFailedData> _failed = [];

    sealed class Factory : IGameDataFactory
    {
        /// <summary>
        /// System.Text.Json leaves out public fields unless told otherwise.
        /// </summary>
        static readonly JsonSerializerOptions s_fields = new() { IncludeFields = true };

        public string? GetMessageType(object message) => throw new NotSupportedException();
        public object? Deserialize(string messageType, byte[] data) => throw new NotSupportedException();
        /// <summary>
        /// Reads every text as a MasterError, whatever type is asked for, and throws on text that
        /// is not JSON. The other methods throw at once, so a gateway that used them would not go
        /// unnoticed.
        /// </summary>
        public object? Deserialize(string messageType, string data) => JsonSerializer.Deserialize<MasterError>(data, s_fields);
        public byte[] Serialize(object message) => throw new NotSupportedException();
        public string SerializeString(object message) => throw new NotSupportedException();
    }

    public MasterServerGatewayTests()
    {
        var channel = new DirectCommunicationChannel(_net.Http());
        _gateway.GatewayUrl = _net.Server.Url + "/";
        _gateway.AddResponder(channel, "rest");
        _gateway.OnRequestFailure += _failed.Add;
        channel.Open();
    }

    public void Dispose() => _net.Dispose();

    GatewayRequestFailedData Ask(int status, string answer)
    {
        _net.Server.Answer = (_, response) => LoopbackServer.Send(response, status, answer);
        _gateway.SendRequest("", "direct-play", true);
        _net.StepUntil(() => _failed.Count > 0);
        return _failed[0];
    }

    /// <summary>
    /// A status inside the body outranks the one of the response: 406 within a 500 gives
    /// ClientOutdated, not "old". The page with 502 in its title gives WebServerError, the one
    /// whose title has no number gives Unknown. With an empty body the HTTP status decides, so 500
    /// and 404 differ.
    /// </summary>
    [Theory]
    [InlineData(403, """{"status":0,"error":"CredentialsInvalid"}""", "CredentialsInvalid")]
    [InlineData(500, """{"status":406,"error":"old"}""", "ClientOutdated")]
    [InlineData(502, "<html><head><title>502 Bad Gateway</title></head></html>", "WebServerError")]
    [InlineData(503, "<html><title>Back soon</title></html>", "Unknown")]
    [InlineData(500, "", "WebServerError")]
    [InlineData(404, "", "ConnectionRefused")]
    [InlineData(200, "", "Unknown")]                    // an unreadable response must not block the login forever
    [InlineData(200, "<html>hotel</html>", "Unknown")]
    public void Failures_come_down_to_names_that_have_a_text(int status, string answer, string expected)
    {
        Assert.Equal(expected, Ask(status, answer).Error);
        var request = Assert.Single(_net.Server.Requests);
        // The gateway's URL ends in a slash and the service name is empty, yet the path has a
        // single slash. A request without arguments still carries an empty JSON object.
        Assert.Equal(("/direct-play", "{ }", "application/json"), (request.Target, request.Text, request.Headers["Content-Type"]));
    }

    [Fact]
    public void A_server_that_is_not_there_does_not_refuse_the_player()
    {
        _gateway.GatewayUrl = "http://nowhere.invalid";
        _gateway.SendRequest("", "direct-play", true);
        _net.StepUntil(() => _failed.Count > 0);
        // A failure without an answer from a server gets the same name as an empty 404.
        Assert.Equal("ConnectionRefused", _failed[0].Error);
    }

    /// <summary>
    /// The duration arrives in milliseconds and is passed on in seconds: 3,600,000 becomes 3600 and
    /// -5000 becomes -5. The value -1 stays -1, where a plain division of integers would make it 0.
    /// </summary>
    [Theory]
    [InlineData(3_600_000, "3600")]
    [InlineData(-5000, "-5")]
    [InlineData(-1, "-1")]
    public void Ban_tells_why_and_how_long(int milliseconds, string seconds)
    {
        // With two dollar signs only doubled braces insert a value, so the single ones remain part
        // of the JSON.
        var ban = Ask(403, $$"""{"error":"AccountBanned","banReason":"spam","banDuration":{{milliseconds}},"banByPayment":true,"paymentCancelBanUrl":"u"}""");
        // Names and values are laid out in one flat list, so their order is checked as well, and
        // the boolean arrives as the text "True".
        Assert.Equal(["banReason", "spam", "banDuration", seconds, "banByPayment", "True", "paymentCancelBanUrl", "u"],
            ban.Arguments!.SelectMany(fact => (string[])[fact.Key, fact.Value]));
    }
}
