using System.Diagnostics;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Logins;
using Tarvenor.Injection;
using Tarvenor.Net;
using Tarvenor.Net.Channels;
using Tarvenor.Net.Http;
using Tarvenor.Services;

namespace Tarvenor.Client.Tests.Net;

/// <summary>The complete path of a request from a service to a local server and back.
/// The test controls the game time, while the network uses real time.</summary>
sealed class NetRig : IDisposable
{
    readonly TestRig _rig = new();

    public NetRig()
    {
        MainThreadQueue.Initialize();
        Runner = new SceneObject("main").Add<TvCoroutineProvider>();
        var pool = new ResponseObjectPoolManager();
        Gateway = new ProtobufServerGateway(new ProtobufGameDataFactory(pool)) { GatewayUrl = Server.Url };
        Binder.Value<IRoutineRunner>(Runner);
        Binder.Value<ICoroutineService>(Runner);
        Binder.Value(pool);
        Binder.Value(Gateway.GameDataFactory);
        Binder.Value<IServerGateway>(Gateway);
        Binder.Single<AnswerWatch>();
        Binder.Single<LoginModel>();
        Binder.Inject(Gateway);
        Channel = new QueuedCommunicationChannel(Http(), Runner) { DisconnectOnFailure = false };
        Gateway.AddResponder(Channel, "rest");
        Channel.Open();
    }

    public LoopbackServer Server { get; } = new();
    public Binder Binder { get; } = new();
    public TvCoroutineProvider Runner { get; }
    public ProtobufServerGateway Gateway { get; }
    public QueuedCommunicationChannel Channel { get; }
    public List<Exception> Errors => _rig.Errors;

    public VexelWebRequestConnectionProvider Http() => new(Runner, "0.61.0", null, "Tarvenor Test");

    public void Step(int frames = 1, float dt = 1f / 60) => _rig.Step(frames, dt);

    /// <summary>Game time is stopped during a request. Otherwise the request could time out on a busy machine.</summary>
    public void StepUntil(Func<bool> done, float dt = 1f / 60)
    {
        for (var clock = Stopwatch.StartNew(); !done(); Thread.Sleep(1))
        {
            if (clock.Elapsed.TotalMinutes > 2) throw new TimeoutException();
            _rig.Step(1, Traffic.Pending > 0 ? 0 : dt);
        }
    }

    /// <summary>Waits for something that only depends on game time. Returns the elapsed seconds.</summary>
    public double PassUntil(Func<bool> done)
    {
        double start = Time.Now;
        _rig.StepUntil(done, maxFrames: 6000);
        return Time.Now - start;
    }

    public void Dispose()
    {
        Gateway.Destroy();
        Server.Dispose();
        _rig.Dispose();
    }
}
