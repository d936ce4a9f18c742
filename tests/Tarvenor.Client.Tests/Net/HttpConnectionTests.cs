/*
 * Sends real HTTP requests to servers on this machine and checks what the provider reports and
 * what reaches the server. The helper Send turns the events of one request into a short text, such
 * as "200 3" or "failed 0 ...", which the tests compare. It drives the rig itself, because the
 * provider's events arrive while the rig is stepped. Tests that care only about what was sent call
 * the provider directly and wait until the server has recorded the request.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Tarvenor.Net;
using Tarvenor.Net.Channels;
using Tarvenor.Net.Http;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Client.Tests.Net;

public sealed class HttpConnectionTests : IDisposable
{
    readonly NetRig _net = new();

    public void Dispose() => _net.Dispose();

    /// <summary>
    /// The optional meanwhile runs between sending and waiting. It is given a function that tells
    /// whether the request has ended, so a test can pass time or write the response by itself.
    /// </summary>
    string Send(IConnectionProvider http, string url, Action<Func<bool>>? meanwhile = null)
    {
        string? end = null;
        // Appending to null gives just the new text. A second event would lengthen it, so a
        // request that is reported twice fails the comparison.
        void Answered(object sender, ConnectionResponseEventArgs args) => end += $"{args.StatusCode} {args.Data.Length}";
        // TrimEnd takes away the space that an empty response body leaves, as in "failed 302 302
        // Found".
        void Failed(object sender, ConnectionFailureEventArgs args) => end += $"failed {args.ErrorCode} {args.Error} {args.Response}".TrimEnd();
        http.OnResponse += Answered;
        http.OnError += Failed;
        http.Send(url, [1, 2], HttpContentTypes.APPLICATION_PROTOBUF, null, null);
        // No outcome may be reported from inside the call to Send, not even for a URL that cannot
        // be used.
        Assert.Null(end);
        meanwhile?.Invoke(() => end != null);
        _net.StepUntil(() => end != null);
        // Steps on after the end, with the listeners still attached, to catch a late second event.
        _net.Step(20);
        http.OnResponse -= Answered;
        http.OnError -= Failed;
        return end!;
    }

    /// <summary>
    /// Writes single bytes with a pause after each. With a stated length above zero it then aborts
    /// the connection, so a caller that states more than it sends, such as 3 of 10, produces an
    /// answer that breaks off.
    /// </summary>
    static async Task Drip(HttpListenerResponse response, int bytes, int stated)
    {
        response.ContentLength64 = stated;
        for (; bytes > 0; bytes--)
        {
            await response.OutputStream.WriteAsync(new byte[1]);
            await response.OutputStream.FlushAsync();
            await Task.Delay(20);
        }
        if (stated > 0) response.Abort();
        else response.Close();
    }

    /// <summary>
    /// The border lies between 399 and 400, except that the redirect counts as a failure although
    /// 302 is below it.
    /// </summary>
    [Theory]
    [InlineData("200", "200 3")]
    [InlineData("399", "399 3")]
    [InlineData("400", "failed 400 400 Bad Request abc")]
    [InlineData("500", "failed 500 500 Internal Server Error abc")]
    [InlineData("redirect", "failed 302 302 Found")]
    public void Status_decides_whether_a_request_failed(string answer, string expected)
    {
        _net.Server.Answer = async (_, response) =>
        {
            if (answer == "redirect") response.Redirect("/login");
            await LoopbackServer.Send(response, answer == "redirect" ? 302 : int.Parse(answer), answer == "redirect" ? "" : "abc");
        };
        Assert.Equal(expected, Send(_net.Http(), _net.Server.Url));
        // A single request shows that the redirect was not followed to "/login".
        Assert.Single(_net.Server.Requests);
    }

    [Fact]
    public void Cut_answer_is_a_failure()
    {
        _net.Server.Answer = (_, response) => Drip(response, 3, 10);
        // The response began with status 200, but the failure is reported with code 0, like one
        // without any answer.
        Assert.StartsWith("failed 0 ", Send(_net.Http(), _net.Server.Url));
    }

    [Fact]
    public void Only_silence_ends_a_request()
    {
        var begun = new TaskCompletionSource<HttpListenerResponse>();
        // Hands the response to the test without writing to it. TrySetResult lets the handler run
        // a second time: the later request finds the task completed and is simply left without an
        // answer.
        _net.Server.Answer = (_, response) => Task.FromResult(begun.TrySetResult(response));
        Assert.Equal("200 3", Send(_net.Http(), _net.Server.Url, meanwhile: _ =>
        {
            _net.StepUntil(() => begun.Task.IsCompleted);
            // Disposing the response at the end of this block finishes the chunked body, and that
            // completes the request.
            using var response = begun.Task.Result;
            response.SendChunked = true;
            for (int i = 0; i < 3; i++)
            {
                // Three waits of 10 seconds make 30, about twice the 15 to 16 after which a silent
                // request is given up below. The request survives only if each byte starts the
                // count again.
                _net.Step(10, dt: 1);
                long before = Traffic.DownloadedBytes;
                response.OutputStream.Write([0]);
                // Waits until the client has counted the byte. Otherwise the next 10 seconds could
                // pass before it arrives, and the silence would add up to 20.
                _net.StepUntil(() => Traffic.DownloadedBytes > before);
            }
        }));

        Assert.Equal("failed 0 Request to server timed out.",
            Send(_net.Http(), _net.Server.Url, meanwhile: isOver => Assert.InRange(_net.PassUntil(isOver), 15, 16)));
    }

    [Fact]
    public void Servers_that_cannot_be_reached_are_told_apart()
    {
        // Url keeps the port after the server is closed, so the first request goes to a port where
        // nobody listens any more.
        _net.Server.Dispose();
        Assert.Equal("failed 0 Connection refused", Send(_net.Http(), _net.Server.Url));
        // The host begins with "localhost" but is another name, so a comparison of prefixes would
        // wrongly let it go unencrypted.
        Assert.Equal("failed 0 No connection to localhost.example.test without encryption", Send(_net.Http(), "http://localhost.example.test:8080"));
        // A URL without a host has to end in the error event too, and not in an exception from
        // Send.
        Assert.StartsWith("failed 0 ", Send(_net.Http(), "/no/address"));
    }

    [Fact]
    public async Task Server_that_cannot_prove_its_name_is_refused()
    {
        using var key = ECDsa.Create();
        var wanted = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256);
        // No authority vouches for this certificate, although its subject is localhost and its
        // dates cover the present.
        using var certificate = wanted.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var serving = Task.Run(async () =>
        {
            using var client = await listener.AcceptTcpClientAsync();
            using var secure = new SslStream(client.GetStream());
            await secure.AuthenticateAsServerAsync(certificate);
            return await secure.ReadAsync(new byte[1]);
        });
        string url = $"https://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}";
        Assert.StartsWith("failed 0 Secure connection failed", Send(_net.Http(), url));
        // The server's side either fails in the handshake or reads 0 bytes, the end of the stream.
        // Reading 1 byte would mean that the client had sent data in spite of the certificate.
        // ContinueWith looks at the finished task without rethrowing its exception.
        Assert.True(await serving.ContinueWith(done => done.IsFaulted || done.Result == 0));
    }

    [Theory]
    [InlineData(new byte[] { 0x10 }, "")]
    [InlineData(new byte[] { 0 }, "Data Array contains zeroes only")]
    [InlineData(new byte[0], "Data Array is empty")]
    public void A_body_without_content_is_recorded_and_still_sent(byte[] body, string recorded)
    {
        var tracker = new RecordingTracker();
        // The tracker is set on the ErrorTracking type and not handed to the provider, so this has
        // to come before the request.
        ErrorTracking.Initialize(tracker);
        _net.Server.Answer = (_, response) => LoopbackServer.Send(response, 200, "");
        _net.Http().Send(_net.Server.Url, body, HttpContentTypes.APPLICATION_PROTOBUF, null, null);
        _net.StepUntil(() => _net.Server.Requests.Count == 1);
        Assert.Equal(recorded, tracker.Reasons);
    }

    sealed class RecordingTracker : IErrorTracker
    {
        public string Reasons { get; private set; } = "";

        public void Log(string message, Exception? exception = null) { }
        /// <summary>
        /// Each overload gathers only the reason, so the test does not depend on which one is
        /// called, and a second record would lengthen the text.
        /// </summary>
        public void RecordException(string name, string reason, Exception? exception) => Reasons += reason;
        public void RecordException(string name, string reason, string? stackTrace) => Reasons += reason;
        public void RecordException(string name, string reason, StackTrace stackTrace) => Reasons += reason;
    }

    [Fact]
    public void Requests_carry_facts_and_the_session()
    {
        _net.Server.Answer = async (request, response) =>
        {
            if (request.Target.EndsWith("first")) response.Headers["Set-Cookie"] = "SESSION=ab; Path=/";
            await LoopbackServer.Send(response, 200, "");
        };
        var http = new VexelWebRequestConnectionProvider(_net.Runner, "0.61.0", null, "Test (é)");
        http.SetPermanentParameter("os", "Linux (x) & more #1");
        http.SetPermanentParameter("locale", "first");
        Send(http, _net.Server.Url + "/a");
        // Setting a name again replaces its value and keeps its place: os still precedes locale in
        // the second URL.
        http.SetPermanentParameter("os", "é");
        http.SetPermanentParameter("locale", "en_US");
        Dictionary<string, string> form = new() { ["username"] = "a b&c" };
        http.Send(_net.Server.Url + "/b", form, HttpContentTypes.APPLICATION_WWW_FORM, "me", "secret");
        _net.StepUntil(() => _net.Server.Requests.Count == 2);

        var (first, second) = (_net.Server.Requests.First(), _net.Server.Requests.Last());
        // The ampersand and the hash have each become a space before encoding, so " & " gives
        // three %20 and " #" gives two. The parentheses stay as they are.
        Assert.Equal("/a?os=Linux%20(x)%20%20%20more%20%201&locale=first", first.Target);
        Assert.Null(first.Headers["Cookie"]);
        // The test server reads the two bytes of the "é" as two letters.
        Assert.Equal(("0.61.0", "Test (Ã©)", "application/x-protobuf"),
            (first.Headers["Api-Version"], first.Headers["User-Agent"], first.Headers["Content-Type"]));
        Assert.Equal("/b?os=%C3%A9&locale=en_US", second.Target);
        // The Set-Cookie value comes back whole, with its Path, and the user and password go out
        // as Basic authentication.
        Assert.Equal(("SESSION=ab; Path=/", "Basic bWU6c2VjcmV0"), (second.Headers["Cookie"], second.Headers["Authorization"]));
        // In the form a space becomes "+" and the ampersand is kept as %26, unlike in the query
        // above.
        Assert.Equal("username=a+b%26c&device_id=", second.Text);
        // The device_id was added to the caller's own dictionary, so the form has one more entry
        // after the send.
        Assert.Equal("", form["device_id"]);
    }
}
