/*
 * Sends requests through the gateway to a local HTTP server and checks who hears of the outcome:
 * the service, the caller or the listeners of signals. The constructor wires up a test service,
 * collects the error texts meant for the player and lets the server respond with _answer. Many
 * tests therefore set _answer and call Ask, which steps the rig until the request is over. The
 * others replace the server's Answer or send directly, and then step until the effect they look
 * for has appeared.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Net;

public sealed class GatewayTests : IDisposable
{
    const string RESPONSE = "com.quillmare.tarvenor.proto.response.";

    readonly NetRig _net = new();
    readonly TestGroupService _service = new();
    readonly List<string> _errors = [];
    (int Status, byte[] Body, string? Type) _answer = (200, [], null);

    public GatewayTests()
    {
        _net.Binder.Inject(_service);
        _net.Binder.Get<GameErrorSignal>().AddListener(error => _errors.Add(error.ErrorText));
        // The lambda reads _answer anew for each request, so a test can change the field between
        // two calls of Ask.
        _net.Server.Answer = (_, response) => LoopbackServer.Send(response, _answer.Status, _answer.Body, _answer.Type);
    }

    public void Dispose() => _net.Dispose();

    /// <summary>
    /// Success and failure set the same flag, so Ask returns after either. The caller has to look
    /// at the service's log or at _errors to learn which it was.
    /// </summary>
    void Ask(string method = "get")
    {
        bool isOver = false;
        _net.Binder.Get<AnswerWatch>().Run<object>("test/groups", method, () => _service.Send(method), _ => isOver = true, _ => isOver = true);
        _net.StepUntil(() => isOver);
    }

    [Fact]
    public void Answer_reaches_the_service_and_whoever_waits()
    {
        var log = new List<string>();
        _net.Binder.Get<ResponseServerTimeUpdateSignal>().AddListener(seconds => log.Add($"at {seconds}"));
        _net.Server.Answer = async (_, response) =>
        {
            // This is 100 seconds after the Unix epoch, which is where the "at 100" in the log
            // comes from.
            response.Headers["Date"] = "Thu, 01 Jan 1970 00:01:40 GMT";
            await LoopbackServer.Send(response, 200, TestGroupService.Groups("a", "b"), RESPONSE + "CohortiaTestGroups");
        };
        _service.AddOneTimeCallback(response => log.Add("once " + TestGroupService.NamesOf(response)));
        _service.Send("get").Then(groups => log.Add("first " + TestGroupService.NamesOf(groups)));
        // Sent while the first request is still open. It causes no request of its own, but whoever
        // waits for it gets the same groups, so the log has "second a,b" although the server has
        // seen a single request.
        _service.Send("refused").Then(groups => log.Add("second " + TestGroupService.NamesOf(groups)));
        _net.StepUntil(() => log.Count >= 4);
        // The order counts: the server time is known before anyone gets the groups, and the
        // one-time callback comes after both waiting callers.
        Assert.Equal(["at 100", "first a,b", "second a,b", "once a,b"], log);
        var request = Assert.Single(_net.Server.Requests);
        Assert.Equal("/test/groups/get", request.Target);
        Assert.Equal([0x10], request.Body);
    }

    [Theory]
    [InlineData("CohortiaTestGroups", "", "SAVE ")]                 // an empty list
    [InlineData("Login", "", "SAVE nothing")]                       // such a response has lost its content
    [InlineData("NoSuchMessage", "0801", "SAVE nothing")]
    [InlineData("CohortiaTestGroups", "0A7F", null)]                // truncated: the player is notified instead of the service
    [InlineData("Login", "0801", "SAVE Login")]                     // no service handles this type, so the caller receives it
    [InlineData(null, "3C68", "SAVE 2 bytes")]
    [InlineData(null, "", "SAVE nothing")]
    public void What_arrives_for_an_answer(string? type, string body, string? logged)
    {
        _answer = (200, Convert.FromHexString(body), type == null ? null : RESPONSE + type);
        Ask();
        // A null expectation stands for the opposite outcome: the service logs nothing and exactly
        // one error text is shown.
        Assert.Equal(logged == null ? [] : [logged], _service.Log);
        Assert.Equal(logged == null ? ["base.errors.invalid_gamedata"] : [], _errors);
        // Whatever came before, a good answer must still get through afterwards, so a bad one may
        // not leave the service blocked. Only the last log entry is compared, since the first
        // answer may have left one too.
        _answer = (200, TestGroupService.Groups("next"), RESPONSE + "CohortiaTestGroups");
        _net.Step(40);
        Ask();
        Assert.Equal("SAVE next", _service.Log[^1]);
    }

    /// <summary>
    /// Both numbers matter: 1/5 and 1/7 differ only in the code, 1/7 and 10001/7 only in the group,
    /// and each pair has two different outcomes.
    /// </summary>
    [Theory]
    [InlineData(1, 5, true)]
    [InlineData(1, 7, false)]           // the service has handled the error
    [InlineData(10001, 7, true)]        // the service cannot handle it here
    [InlineData(3, 24, false)]
    [InlineData(15, 802, false)]
    [InlineData(-1, -1, false)]
    public void Refusals_that_the_player_sees(int group, int code, bool isShown)
    {
        // The refusal travels with status 200, so the message type marks it as an error, not the
        // HTTP status.
        _answer = (200, new Resp.GameError { errorGroup = group, errorCode = code, message = "no" }.ToBytes(), RESPONSE + "GameError");
        Ask();
        Assert.Equal(isShown ? 1 : 0, _errors.Count);
    }

    [Fact]
    public void Failed_request_is_told_and_the_next_one_goes_out()
    {
        var failed = new List<string>();
        _net.Binder.Get<GatewayRequestFailedSignal>().AddListener(data => failed.Add($"{data.ErrorCode} {data.Message?.Length}"));
        _answer = (500, [], null);
        Ask();
        // Closes the listener, so the next request gets no HTTP answer at all. That failure is
        // told with code 0, where the first one has the server's 500.
        _net.Server.Dispose();
        _service.Send("look");
        _net.StepUntil(() => failed.Count == 2);
        Assert.Equal(["500 1", "0 1"], failed);
    }

    [Fact]
    public void One_request_at_a_time_and_none_during_a_login()
    {
        var waits = new List<bool>();
        _net.Binder.Get<ServiceWaitingForResponseSignal>().AddListener(waits.Add);
        // The response is never written or closed, so the first request stays unanswered for the
        // whole test.
        _net.Server.Answer = (_, _) => Task.CompletedTask;
        Assert.True(_service.Sends("get"));
        Assert.False(_service.Sends("get more"));
        Assert.False(_service.SendsForm("get more"));
        // While "get" is unanswered, "get more" is turned down both as a message and as a form,
        // but "look" may go out.
        Assert.True(_service.Sends("look"));
        // No answer ever comes, so the closing false in waits has to be raised without one, at the
        // latest during these steps.
        _net.Step(32);
        Assert.Equal([true, false], waits);
        _net.Binder.Get<LoginModel>().IsLoginInProgress = true;
        // Turned down although the wait is over, because of the login flag. The login's own form
        // must pass, or the login could not proceed.
        Assert.False(_service.Sends("get more"));
        Assert.True(_service.SendsForm("login"));
    }

    [Fact]
    public void Longest_known_name_gets_the_answer()
    {
        var short_ = new NamedService("alliance");
        var long_ = new NamedService("alliance/building");
        foreach (var service in (NamedService[])[short_, long_]) _net.Gateway.AddGenericResponseHandler(service.ServiceName, service);
        // "alliance/building/list/all" fits both names and belongs to the longer one.
        // "alliance/buildings" also starts with the letters of the longer name but belongs to
        // "alliance", so comparing prefixes without regard to the slash would count 0 and 2
        // instead of 1 and 1.
        _net.Gateway.SendRequest("alliance/building", "list/all", true);
        _net.Gateway.SendRequest("alliance", "buildings", true);
        _net.StepUntil(() => short_.Answers + long_.Answers == 2);
        Assert.Equal((1, 1), (short_.Answers, long_.Answers));
    }

    sealed class NamedService(string name) : AbstractService
    {
        public int Answers { get; private set; }
        public override IServerGateway Gateway { get; set; }
        public override string ServiceName => name;
        public override IReadOnlyList<Type>? AssociatedResponses => null;
        public override void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification) => Answers++;
        public override void HandleException(object exception) { }
        public override bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments) => false;
    }
}
