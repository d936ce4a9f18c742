using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Injection;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Model;

/// All features of the game as the program binds them, without a server: answers come from the test.
sealed class FeatureRig : IDisposable
{
    readonly TestRig _rig = new();

    public FeatureRig()
    {
        MainThreadQueue.Initialize();
        Context = new(new SceneObject("main").Add<RootView>());
        Context.Start();
    }

    public MainContext Context { get; }
    public List<Exception> Errors => _rig.Errors;

    public T Get<T>() where T : class => Context.Binder.Get<T>();

    /// The server sends an object, as an answer or a push does.
    public void Receive<TSignal, T>(T message, ServerActionType action = ServerActionType.SAVE) where TSignal : Signal<T, ServerActionType> =>
        Get<TSignal>().Dispatch(message, action);

    /// Notes each raise of a signal.
    public List<string> Journal { get; } = [];

    public void Dispose() => _rig.Dispose();

    sealed class RootView : View
    {
        protected override bool RegistersItself => false;
    }
}
