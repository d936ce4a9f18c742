/*
 * Sends HTTP requests to a loopback server and checks what AnswerWatch tells about each, and when
 * a request is repeated, held back or refused. Run puts a send under watch and writes its outcome
 * to _log, while _service.Log shows what reached the service itself. Tests that need a special
 * answer set Server.Answer before they send. They then advance the client with NetRig's Step,
 * StepUntil or PassUntil and compare the logs with the requests the server has seen.
 */
using System.Net;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Client.Tests.Net;

public sealed class AnswerWatchTests : IDisposable
{
    const string GROUPS = "com.quillmare.tarvenor.proto.response.CohortiaTestGroups";

    readonly NetRig _net = new();
    readonly TestGroupService _service = new();
    readonly AnswerWatch _watch;
    readonly List<string> _log = [];
    /// <summary>
    /// Taken from the latest failure: whether the server may have carried out the request although
    /// no answer came. It stays false after a success.
    /// </summary>
    bool _mayBeDone;

    public AnswerWatchTests()
    {
        _net.Binder.Inject(_service);
        _watch = _net.Binder.Get<AnswerWatch>();
    }

    public void Dispose() => _net.Dispose();

    /// <summary>
    /// Logs the group names of an answer, or the kind of failure with its error code. Without an
    /// error the text would end in a blank, which TrimEnd removes. If no send is given, the service
    /// sends the method itself.
    /// </summary>
    void Run(string method, Action? send = null) => _watch.Run<Resp.CohortiaTestGroups>(
        "test/groups", method, send ?? (() => _service.Send(method)),
        groups => _log.Add(TestGroupService.NamesOf(groups)),
        failure =>
        {
            _log.Add($"{failure.Kind} {failure.Error?.errorCode}".TrimEnd());
            _mayBeDone = failure.MayBeDone;
        });

    [Theory]
    [InlineData(200, GROUPS, "0A030A0161", "a")]
    [InlineData(200, null, "", "nothing")]
    [InlineData(200, "com.quillmare.tarvenor.proto.response.Login", "0801", "nothing")]
    [InlineData(200, "com.quillmare.tarvenor.proto.response.GameError", "20012805", "GameError 5")]
    [InlineData(200, GROUPS, "0A7F", "Transport")]
    [InlineData(200, "com.quillmare.tarvenor.proto.response.Login", "", "Transport")]
    [InlineData(200, null, "3C68746D6C3E", "Transport")]            // a page from a proxy between client and server
    [InlineData(500, null, "", "Transport")]
    public void Tells_what_became_of_a_request(int status, string? type, string body, string expected)
    {
        // Status 200 alone is not enough. Without a type, an empty body is a valid "nothing", but
        // a body with content is a Transport failure. For an answer of another type it is the
        // other way round: with content it is "nothing", empty it is a failure.
        _net.Server.Answer = (_, response) => LoopbackServer.Send(response, status, Convert.FromHexString(body), type);
        Run("get");
        _net.StepUntil(() => _log.Count > 0);
        // Goes on well past the outcome, so that a late timeout or a second report would show up
        // in _log.
        _net.Step(31, dt: 1);
        Assert.Equal([expected], _log);
    }

    [Theory]
    [InlineData(200, 2)]
    [InlineData(500, 0)]
    public void A_shared_question_is_asked_once_at_a_time_however_it_ends(int status, int answers)
    {
        _net.Server.Answer = (_, response) => LoopbackServer.Send(response, status, TestGroupService.Groups("a"), GROUPS);
        var (request, asked) = (new Request(_watch), 0);
        int Ask()
        {
            // The send is run only when PerformRequest decides to ask, and asked counts the sends
            // that the service accepted.
            request.PerformRequest(_service, "look", () => asked += _service.Sends("look") ? 1 : 0, _ => _log.Add("answer"));
            return asked;
        }
        // The second call finds the first question still open, so the count stays at 1.
        Assert.Equal((1, 1), (Ask(), Ask()));
        // A third question means that two have ended before it. With status 200 both brought an
        // answer, with 500 neither did, yet the question became free again each time.
        _net.StepUntil(() => Ask() == 3);
        Assert.Equal(answers, _log.Count);
    }

    /// <summary>
    /// Announces two bytes, writes one and aborts. The server has received the request, but the
    /// client loses the answer halfway.
    /// </summary>
    static async Task Cut(HttpListenerResponse response)
    {
        response.ContentLength64 = 2;
        await response.OutputStream.WriteAsync(new byte[1]);
        response.Abort();
    }

    /// <param name="status">Of the failures; 0 for a lost answer.</param>
    [Theory]
    [InlineData(Repetition.Always, 0, 2, 3, "a")]
    [InlineData(Repetition.Always, 0, 9, 5, "Transport")]
    [InlineData(Repetition.Always, 401, 1, 2, "a")]
    [InlineData(Repetition.Always, 500, 1, 1, "Transport")]
    [InlineData(Repetition.Always, 502, 2, 3, "a")]                 // a proxy answers for a server that is away
    [InlineData(Repetition.Never, 504, 1, 1, "Transport")]
    [InlineData(Repetition.Never, 0, 1, 1, "Transport")]
    [InlineData(Repetition.Never, 401, 1, 2, "a")]                  // the session had ended, so the server has not carried it out
    public void Only_what_does_no_harm_is_sent_again(Repetition repetition, int status, int failures, int sent, string expected)
    {
        _net.Server.Answer = (_, response) =>
        {
            // Counts down with each request, so the first ones fail and the later ones succeed:
            // with 2 failures the third request gets the answer.
            if (failures-- <= 0) return LoopbackServer.Send(response, 200, TestGroupService.Groups("a"), GROUPS);
            return status > 0 ? LoopbackServer.Send(response, status, "") : Cut(response);
        };
        Run("get", () => _service.Ask("get", null, repetition));
        _net.StepUntil(() => _log.Count > 0, dt: 0.25f);
        // The number sent includes the first try. Always gives up after 5, so 9 failures still
        // mean 5 requests. A 500 is not repeated even then, while a 401 is repeated even for
        // Never.
        Assert.Equal((expected, sent), (_log[0], _net.Server.Requests.Count));
        // After a lost answer or a 504 nobody knows whether the server has acted. This is reported
        // only for requests that must not be repeated.
        Assert.Equal(repetition == Repetition.Never && expected == "Transport", _mayBeDone);
    }

    [Fact]
    public void A_question_waits_until_the_service_is_free()
    {
        // This keeps the service busy. The two equal questions wait for it and merge into one
        // request, while the plain Send of "refused" does not wait and never reaches the server.
        _service.Send("order");
        for (int i = 0; i < 2; i++) _service.Ask("question", null, Repetition.Always);
        _service.Send("refused");
        _net.StepUntil(() => _net.Server.Requests.Count == 2);
        _net.Step(60);
        Assert.Equal(["/test/groups/order", "/test/groups/question"], _net.Server.Requests.Select(request => request.Target));
    }

    [Fact]
    public void A_lost_search_is_not_repeated_after_the_next_one()
    {
        int losses = 1;
        _net.Server.Answer = (_, response) => losses-- > 0 ? Cut(response) : LoopbackServer.Send(response, 200, "");
        foreach (string word in (string[])["Nile", "Memphis"])
        {
            _service.Ask("search", new Req.SearchQuery { query = word }, Repetition.WhileLatest);
            _net.Step(40);
            _net.StepUntil(() => Traffic.Pending == 0);
        }
        // Leaves time for "Nile", whose answer was cut off, to be sent again. "Memphis" has been
        // asked since, so the count stays at two.
        _net.Step(20, dt: 1);
        Assert.Equal(2, _net.Server.Requests.Count);
    }

    [Fact]
    public void Only_the_answer_to_the_latest_search_reaches_the_service()
    {
        // The answer names the length of the request's body, which shows which search it belongs
        // to.
        _net.Server.Answer = (request, response) => LoopbackServer.Send(response, 200, TestGroupService.Groups($"{request.Body.Length}"), GROUPS);
        for (int length = 2; length < 5; length++)
        {
            byte[] search = new byte[length];
            Run("search", () => _net.Gateway.Ask("test/groups", "search", search, false, Repetition.WhileLatest));
        }
        _net.StepUntil(() => _log.Count == 3);
        // Each watcher gets the answer to its own search, but only that of the last one, 4, is
        // passed on to the service.
        Assert.Equal(["2", "3", "4"], _log);
        Assert.Equal(["SAVE 4"], _service.Log);
    }

    [Fact]
    public void Tells_when_there_will_be_no_answer()
    {
        // Returns without sending or closing the response, so the client waits in vain.
        _net.Server.Answer = (_, _) => Task.CompletedTask;
        Run("get");
        // The service is still busy with "get", so this is refused at once, before any step is
        // made.
        Run("refused");
        Assert.Equal(["Refused"], _log);
        _net.Binder.Get<LogoutPlayerSignal>().Dispatch();
        Assert.Equal(["Refused", "LoggedOut"], _log);
        _net.Step(40);
        // Goes straight to the gateway without a watch, so its timeout adds nothing to _log.
        _net.Gateway.SendRequest("other", "", true);
        Run("get later");           // two other requests time out first, after 15 seconds each
        _net.PassUntil(() => _log.Count == 3);
        Assert.Equal("TimedOut", _log[2]);
    }

    [Fact]
    public void Each_gets_its_own_answer_and_twins_share_one()
    {
        _net.Server.Answer = (request, response) => LoopbackServer.Send(response, 200, TestGroupService.Groups($"{request.Body.Length}"), GROUPS);
        void Send(int bytes) => Run("get", () => _net.Gateway.SendRequest("test/groups", "get", new byte[bytes], true));
        _net.Gateway.SendRequest("test/groups", "get", new byte[1], true);          // sent without monitoring
        Send(2);
        Send(3);
        Send(2);
        _net.StepUntil(() => _log.Count == 3);
        // The two requests of 2 bytes are equal, so one answer serves both. The server sees bodies
        // of 1, 2 and 3 bytes, and the answer to the first must not be given to a watcher,
        // although path and method are the same.
        Assert.Equal(["2", "2", "3"], _log);
        Assert.Equal(3, _net.Server.Requests.Count);
    }

    [Fact]
    public void Requests_that_must_not_get_lost_wait_for_their_turn()
    {
        // A plain Send would be refused while the service is busy. RunWhenFree holds "b" and "c"
        // back instead and sends them in the order of the calls.
        foreach (string method in (string[])["a", "b", "c"]) _watch.RunWhenFree(_service, () => _service.Send(method));
        _net.StepUntil(() => _service.Log.Count == 3);
        Assert.Equal(["/test/groups/a", "/test/groups/b", "/test/groups/c"], _net.Server.Requests.Select(request => request.Target));
    }
}
