/*
 * Starts a context with the game's feature bindings on top of a TestRig, so that tests can drive
 * models and services without a server. A test fetches objects with Get, hands server messages to
 * a service with Push, and reads the effects from the models, the Journal or the recorded
 * Requests. Time advances only through Step and Wait. Disposing the rig ends the test environment.
 */
using Tarvenor.Client.Tests.Net;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Injection;
using Tarvenor.Model.Chats;
using Tarvenor.Net;
using Tarvenor.Net.Channels;
using Tarvenor.Net.Push;
using Tarvenor.Services.Sounds;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Client.Tests.Model;

/// <summary>All features of the game after the first steps of a login. Requests are not sent, and the test simulates the server.</summary>
sealed class FeatureRig : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor's body, so the rig exists before the scene
    /// object and the context are created.
    /// </summary>
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly FeatureContext _context;

    /// <summary>
    /// The order matters: the context must be started before the server time can be set, because
    /// the time model is fetched from its binder.
    /// </summary>
    public FeatureRig(long serverTime = 1000)
    {
        MainThreadQueue.Initialize();
        _context = new(new SceneObject("main").Add<RootView>());
        _context.Start();
        Get<ServerTimeModel>().Init(serverTime);
    }

    /// <summary>The dispatched signals in chronological order.</summary>
    public List<string> Journal { get; } = [];
    public List<string> Requests => _context.Connection.Sent;
    public FakeConnection Connection => _context.Connection;
    public List<Exception> Errors => _rig.Errors;

    public T Get<T>() where T : class => _context.Binder.Get<T>();

    /// <summary>
    /// Advances in frames of a quarter second, so 31 seconds are 124 frames.
    /// </summary>
    public void Step(int seconds) => _rig.Step(seconds * 4, 0.25f);

    /// <summary>Runs a single frame of the given length.</summary>
    public void Wait(float seconds) => _rig.Step(1, seconds);

    /// <summary>Simulates a push from the server to the service that handles the message's type.</summary>
    public void Push<TService>(object message, ServerActionType action = ServerActionType.SAVE) where TService : class
    {
        // The handling scope surrounds the whole call and is closed even if the service throws.
        // The bound object must implement IService, or the cast fails.
        using (Get<ResponseObjectPoolManager>().BeginHandling())
            ((IService)(object)Get<TService>()).HandleCommunication(message, action, null, "", isNotification: true);
    }

    /// <summary>
    /// Records a signal without parameters under its type name minus "Signal". Signals with
    /// parameters need a listener of their own that writes to the Journal.
    /// </summary>
    public void Note<TSignal>() where TSignal : Signal => Get<TSignal>().AddListener(() => Journal.Add(typeof(TSignal).Name.Replace("Signal", "")));

    public void Dispose() => _rig.Dispose();

    sealed class RootView : View
    {
        protected override bool RegistersItself => false;
    }

    sealed class FeatureContext : BaseMainContext
    {
        readonly View _rootView;

        public FeatureContext(View rootView) : base(rootView)
        {
            // Assigned after the base constructor has returned, so CreateRoutineRunner depends on
            // not being called from there.
            _rootView = rootView;
            Add<UiBindings>();
            AddAll<IFeatureBindings>();
            Add<TutorialBindings>();
            Add<AudioBindings>();
            Add<ApplicationBindings>();
        }

        public FakeConnection Connection { get; } = new();

        protected override void MapBindings()
        {
            base.MapBindings();
            Binder.Single<NotificationConnectionManager>();
            Binder.Single<IChatConnectionManager, CoreChatConnectionManager>();
        }

        protected override IServerGateway CreateServerGateway(IGameDataFactory gameDataFactory) => new ProtobufServerGateway(gameDataFactory);
        /// <summary>
        /// A test that tries to open a web socket fails at once instead of reaching for the
        /// network.
        /// </summary>
        protected override IWebSocket CreateWebSocket(string url) => throw new NotSupportedException();
        protected override TvCoroutineProvider CreateRoutineRunner() => _rootView.GetOrAdd<TvCoroutineProvider>();
        /// <summary>
        /// Hands out the one connection that Requests reads from; custom headers are ignored.
        /// </summary>
        protected override IConnectionProvider CreateHttpConnectionProvider(Dictionary<string, string>? customHeaders) => Connection;
    }
}
