/*
 * Runs views, mediators and a Context under a TestRig and checks the order of their life-cycle
 * calls. The nested views, mediators and features each add a word to the shared static s_log, and
 * Logged compares the joined words and empties the list. LogIn creates a Main view, whose OnWake
 * starts the Game context that maps the three features. Tests then add views to fresh scene
 * objects and step the rig where a change needs a frame.
 */
using System.Runtime.CompilerServices;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Injection.Tests;

/// <summary>Tests views, mediators and their context in the real main loop.</summary>
public sealed class ContextTests : IDisposable
{
    /// <summary>
    /// Static because the nested classes write to it without knowing the test instance. The
    /// constructor must clear it, or words from an earlier test would leak in.
    /// </summary>
    static readonly List<string> s_log = [];
    readonly TestRig _rig = new();

    public ContextTests() => s_log.Clear();
    public void Dispose() => _rig.Dispose();

    static void Logged(string expected)
    {
        // The list is emptied before the assertion, so each call sees just the steps since the
        // previous one.
        string noted = string.Join(' ', s_log);
        s_log.Clear();
        Assert.Equal(expected, noted);
    }

    class Model;
    class Row : View, IPostConstruct
    {
        [Inject] public Model Model { get; set; }
        /// <summary>
        /// "empty" would show that PostConstruct ran before the model was injected.
        /// </summary>
        public virtual void PostConstruct() => s_log.Add(Model != null ? "made" : "empty");
        protected override void OnEnabled()
        {
            base.OnEnabled();
            s_log.Add("on");
        }
    }
    class Boss : Row;
    class BossHeir : Boss;
    /// <summary>
    /// Leaves out base.OnWake on purpose: the view must still be filled and mediated.
    /// </summary>
    class Picker : Row { protected override void OnWake() => s_log.Add("own-wake"); }
    class Loose : Row { protected override bool RegistersItself => false; }
    class SecondOfItsKind : Row { protected override void OnWake() => Life.Destroy(this); }
    /// <summary>
    /// Destroys its own object while it is being set up. It is mapped to a mediator, yet no "m:"
    /// word may follow.
    /// </summary>
    class ShortLived : Boss { public override void PostConstruct() => Life.DestroyNow(SceneObject); }

    class Watcher<T> : Mediator where T : View
    {
        [Inject] public T View { get; set; }
        [Inject] public Model Model { get; set; }
        protected override void OnWake() => s_log.Add("m:wake");
        protected override void OnEnabled() => s_log.Add("m:on");
        /// <summary>
        /// Registration counts as complete only if both the view and the model are there by then.
        /// </summary>
        public override void OnRegister() => s_log.Add(View != null && Model != null ? "m:register" : "m:empty");
        public override void OnRemove() => s_log.Add("m:remove");
    }
    class BossMediator : Watcher<Boss>;
    class PickerMediator : Watcher<Picker>;

    /// <summary>
    /// The name ends each word, so the log shows which feature ran which step. All three features
    /// repeat the same bindings, so the binders have to accept a binding that is made again.
    /// </summary>
    abstract class Feature(string name) : IComponentMapping
    {
        public void MapSignals(Binder binder) => s_log.Add("signals" + name);
        public void MapCommands(CommandBinder commands) => s_log.Add("commands" + name);
        public void MapModels(Binder binder)
        {
            s_log.Add("models" + name);
            binder.Single<Model>();
        }
        public void MapServices(Binder binder) => s_log.Add("services" + name);
        public void MapViews(MediationBinder views)
        {
            s_log.Add("views" + name);
            views.Bind<Boss, BossMediator>();
            views.Bind<ShortLived, BossMediator>();
            views.Bind<Picker, PickerMediator>();
        }
    }
    class A() : Feature("A");
    class B() : Feature("B");
    class C() : Feature("C");

    class Game : Context
    {
        public Game(View view) : base(view)
        {
            Add<A>();
            Add<B>();
            Add<C>();
        }
        protected override void Launch() => s_log.Add("launch");
    }
    class Main : View
    {
        protected override void OnWake()
        {
            // Started before base.OnWake, so the context already exists when the base class
            // handles this waking.
            new Game(this).Start();
            base.OnWake();
        }
    }

    static SceneObject LogIn()
    {
        var main = new SceneObject("main");
        main.Add<Main>();
        // Drops the words of the start-up, so a test sees only what it causes itself.
        s_log.Clear();
        return main;
    }

    [Fact]
    public void Features_map_from_the_last_to_the_first()
    {
        new SceneObject("main").Add<Main>();
        // Signals of all features come first, so that C's commands can already rely on A's
        // signals. After that each feature finishes its other four steps before the next one
        // begins.
        Logged("signalsC signalsB signalsA commandsC modelsC servicesC viewsC commandsB modelsB servicesB viewsB commandsA modelsA servicesA viewsA launch");
    }

    [Fact]
    public void Views_are_filled_and_mediated_before_they_are_enabled()
    {
        LogIn();
        Check<Row>("made on");
        Check<Boss>("made m:wake m:on m:register on");
        // BossHeir derives from Boss but has no mapping of its own, and so gets no mediator: the
        // exact type counts.
        Check<BossHeir>("made on");
        Check<Picker>("own-wake made m:wake m:on m:register on");

        static void Check<T>(string steps) where T : View, new()
        {
            new SceneObject("o").Add<T>();
            Logged(steps);
        }
    }

    [Fact]
    public void Some_views_are_never_registered()
    {
        LogIn();
        // Loose is enabled but never filled, so neither "made" nor "empty" is logged.
        Life.DestroyNow(new SceneObject("o").Add<Loose>());
        Logged("on");
        var second = new SceneObject("o").Add<SecondOfItsKind>();
        var shortLived = new SceneObject("o").Add<ShortLived>();
        _rig.Step();
        Logged("");
        Assert.False(second.Exists() || shortLived.Exists());
    }

    [Fact]
    public void View_that_woke_before_the_context_joins_at_its_first_frame()
    {
        new SceneObject("o").Add<Row>();
        Logged("on");
        LogIn();
        // The view was enabled without a context and is filled a frame after one appears, without
        // being enabled again.
        _rig.Step();
        Logged("made");
    }

    [Theory]
    [InlineData("object")]
    [InlineData("view")]
    [InlineData("mediator")]
    public void Mediator_is_removed_once_whichever_goes_first(string first)
    {
        LogIn();
        var o = new SceneObject("o");
        var view = o.Add<Boss>();
        s_log.Clear();
        Life.Destroy(first switch { "object" => o, "view" => view, _ => o.Get<BossMediator>() });
        _rig.Step();
        Logged("m:remove");
        Assert.False(o.Get<BossMediator>().Exists());
        // A second destruction must not log another "m:remove". In the "object" case it even hits
        // an object that is already gone.
        Life.Destroy(o);
        _rig.Step();
        Logged("");
    }

    [Fact]
    public void Copy_of_a_living_view_has_one_mediator_of_its_own()
    {
        LogIn();
        var copy = Life.Clone(new SceneObject("o").Add<Boss>());
        var mediators = new List<BossMediator>();
        copy.GetAll(mediators);
        // Rules out both a second mediator beside a copied one and a mediator that still points at
        // the source view.
        Assert.Same(copy, Assert.Single(mediators).View);
    }

    class Unfinished { [Inject] public Uri Missing { get; set; } }

    [Fact]
    public void What_nothing_can_fill_is_named()
    {
        LogIn();
        var missing = Context.Root!.Missing(typeof(ContextTests).Assembly);
        Assert.Contains(missing, line => line.Contains(nameof(Unfinished)) && line.Contains(nameof(Uri)));
        // Names of nested classes include ContextTests, so this shows that Unfinished is the only
        // one here with a gap.
        Assert.DoesNotContain(missing, line => line.Contains(nameof(ContextTests)) && !line.Contains(nameof(Unfinished)));
    }

    [Fact]
    public void Logout_leaves_nothing_of_the_old_context()
    {
        var old = LogInAndOut();
        Assert.Null(Context.Root);
        LogIn();
        _rig.Step(2);
        // The first collection may leave objects waiting for their finalizers; the second frees
        // what those still held.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(old.IsAlive);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]      // otherwise the local variables would keep the context alive
    WeakReference LogInAndOut()
    {
        var main = LogIn();
        var o = new SceneObject("o");
        o.Add<Boss>();
        _rig.Step();
        // A weak reference watches the context without keeping it alive.
        var old = new WeakReference(Context.Root);
        Life.Destroy(main);
        Life.Destroy(o);
        _rig.Step();
        return old;
    }
}
