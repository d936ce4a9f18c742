/*
 * Checks when a mediator hears signals as its view is switched on, off and destroyed. Main starts
 * a small context that pairs the view Pit with PitMediator, so adding a Pit to an object also
 * registers its mediator. The mediator and its callbacks write into the static s_log, and Logged
 * compares and empties it, so each check covers what happened since the last one.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Injection;

namespace Tarvenor.Client.Tests.Frame;

public sealed class TvMediatorTests : IDisposable
{
    static readonly List<string> s_log = [];
    readonly TestRig _rig = new();
    readonly SceneObject _object = new("o");

    class Changed : Signal;
    class Pit : SceneView<Pit>;
    class PitMediator : SceneMediator<Pit>
    {
        [Inject] public Changed Changed { get; set; }

        public override void OnRegister()
        {
            base.OnRegister();
            AddListener(Changed, () => s_log.Add("1"));
            AddListener(Changed, () => s_log.Add("2"));
        }
        protected override void NotifyAddListeners() => s_log.Add("listens");
        protected override void NotifyRemoveListeners() => s_log.Add("deaf");
    }
    class Game : Context
    {
        public Game(View view) : base(view) => Views.Bind<Pit, PitMediator>();
    }
    class Main : View { protected override void OnWake() => new Game(this).Start(); }

    public TvMediatorTests()
    {
        // The context must run before the Pit is added, or nothing would give the view its
        // mediator. The log is static and outlives a test, hence the clearing.
        new SceneObject("main").Add<Main>();
        s_log.Clear();
        _object.Add<Pit>();
    }
    public void Dispose() => _rig.Dispose();

    static void Logged(string expected)
    {
        string noted = string.Join(' ', s_log);
        // Emptied before the assertion, so that a failure leaves no entries behind.
        s_log.Clear();
        Assert.Equal(expected, noted);
    }

    [Fact]
    public void Listens_only_while_enabled_and_starts_from_the_current_state()
    {
        var changed = Context.Root!.Binder.Get<Changed>();
        // The callbacks ran without a dispatch: AddListener calls them at once, so that the view
        // shows the current state.
        Logged("listens 1 2");
        _object.SetActive(false);
        changed.Dispatch();
        Logged("deaf");
        _object.SetActive(true);
        // On switching on again, the callbacks run before the notification, the reverse of the
        // order at registration.
        Logged("1 2 listens");
        changed.Dispatch();
        Logged("1 2");
        Life.DestroyNow(_object);
        changed.Dispatch();
        Logged("deaf");
    }

    [Fact]
    public void Callback_may_switch_its_own_view_off()
    {
        var changed = Context.Root!.Binder.Get<Changed>();
        var mediator = _object.Get<PitMediator>()!;
        _object.SetActive(false);
        mediator.AddListener(changed, () => _object.SetActive(false));
        mediator.AddListener(changed, () => s_log.Add("too late"));
        s_log.Clear();
        _object.SetActive(true);
        changed.Dispatch();
        // The third callback switches the view off in the middle of the catching up. The rest is
        // dropped: no "too late", no "listens", and the later dispatch is not heard.
        Logged("1 2 deaf");
    }
}
