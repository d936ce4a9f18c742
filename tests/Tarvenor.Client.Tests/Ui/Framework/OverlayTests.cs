/*
 * Runs a UiOverlayStack with two overlays and checks their order, signals, loading, release under
 * memory pressure and context. Both overlays load the same small scene, which the nested Scene
 * class builds under the name "Test.Overlay". The constructor needs its order: Main starts the
 * context, and only then can the signals be taken from the root binder. Push begins a load, and
 * the steps of the rig carry it on until the content hangs below its loader.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Devices;
using Tarvenor.Injection;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Client.Tests.Ui.Framework;

public sealed class OverlayTests : IDisposable
{
    const OverlayType A = OverlayType.Trade, B = OverlayType.UseItem;

    /// <summary>
    /// The test assembly is added because the builder of "Test.Overlay" lives in it.
    /// </summary>
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All).With(typeof(OverlayTests).Assembly);
    readonly List<string> _log = [];
    readonly UiOverlayStack _stack;

    sealed class Context(View view) : Injection.Context(view);
    sealed class Main : View { protected override void OnWake() => new Context(this).Start(); }
    sealed class Row : UiView;

    /// <summary>A list that fills itself as soon as it is enabled.</summary>
    sealed class Content : UiView
    {
        [Authored] public Row m_template;

        /// <summary>
        /// Holds one entry per enabling, with the context known at that moment. This shows both how
        /// often the content was opened and whether the context came in time.
        /// </summary>
        public List<IDialogContext?> Openings { get; } = [];

        protected override void OnEnabled()
        {
            base.OnEnabled();
            Openings.Add(LocalContext);
            // The template is inactive, so its clone has to be switched on.
            Life.Clone(m_template, Transform).SceneObject.SetActive(true);
        }
    }

    sealed record Gift(string Name) : IDialogContext;

    [SceneBuilder("Test.Overlay")]
    sealed class Scene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            var canvas = b.Rect("Canvas");
            canvas.Add<Canvas>();
            var overlay = canvas.Box("Overlay");
            overlay.OpensAndCloses<UiOverlay>();
            var content = overlay.Box("Content").Add<Content>();
            content.m_template = content.SceneObject.Box("Row").Add<Row>();
            content.m_template.SceneObject.SetActive(false);
            yield return 1;
        }
    }

    public OverlayTests()
    {
        // Without animations an overlay needs no frames for fading, which keeps the step counts
        // below small.
        UiOpenCloseAnimator.EnableUiAnimations = false;
        var main = new SceneObject("main");
        main.Add<TvCoroutineProvider>();
        main.Add<Main>();
        var layer = new SceneObject("Canvas", rect: true);
        layer.Add<Canvas>();
        var catcher = layer.Box("Catcher").Add<ClickCatcher>();
        _stack = layer.Add<UiOverlayStack>(s =>
        {
            s.m_clickCatcher = catcher;
            // Each call of Loader makes its own container, so the two overlays can be ordered
            // independently although they share a scene name.
            s.m_overlays = new() { [A] = Loader(layer), [B] = Loader(layer) };
        });
        var binder = Injection.Context.Root!.Binder;
        // Both signals write to one log, so the order between openings and closings can be checked
        // too.
        binder.Get<UiOverlayOpenedSignal>().AddListener((type, _) => _log.Add($"+{type}"));
        binder.Get<UiOverlayClosedSignal>().AddListener(type => _log.Add($"-{type}"));
        _rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    static UiSceneLoader Loader(SceneObject layer) =>
        layer.Box("Container").Box("Place").Add<UiSceneLoader>(l =>
        {
            l.m_sceneName = "Test.Overlay";
            l.m_disableAfterClose = true;
        });

    [Fact]
    public void Each_opens_once_and_the_catcher_lies_below_the_front_one()
    {
        _stack.Push(A, null);
        _stack.Push(B, null);
        // Pushing an open overlay again changes nothing: B stays in front, and the log gets no
        // second "+Trade".
        _stack.Push(A, new Gift("too late"));
        Assert.Equal([B, A], InFront());
        _stack.Close(B, immediate: true);
        Assert.Equal([A], InFront());
        _stack.PopAll();
        Assert.Equal((true, false), (_stack.IsEmpty, _stack.m_clickCatcher.SceneObject.ActiveSelf));
        Assert.Equal(["+Trade", "+UseItem", "-UseItem", "-Trade"], _log);
    }

    /// <summary>Returns the open overlays from front to back. The click catcher must be directly behind the first one.</summary>
    List<OverlayType> InFront()
    {
        var open = _stack.m_overlays.Where(o => _stack.IsOpen(o.Key)).OrderByDescending(o => o.Value.Transform.Parent!.SiblingIndex).ToList();
        // The containers and the catcher are siblings, and a higher index lies further in front.
        // If the front container has index 3, the catcher must have 2. At least one overlay must
        // be open, or open[0] throws.
        Assert.Equal(open[0].Value.Transform.Parent!.SiblingIndex - 1, _stack.m_clickCatcher.Transform.SiblingIndex);
        return [.. open.Select(o => o.Key)];
    }

    [Fact]
    public void A_load_that_ends_with_the_login_holds_up_no_later_scene()
    {
        _stack.Push(A, null);
        Assert.Equal(1, UiSceneLoader.LoadingCount);
        // The load is cut off with the object that carries the coroutines. LoadingCount is static,
        // so a load that failed to sign off would still be counted afterwards.
        Life.DestroyNow(TvCoroutineProvider.Instance!.SceneObject);
        Assert.Equal(0, UiSceneLoader.LoadingCount);
    }

    [Fact]
    public void Only_a_closed_one_gives_way_when_memory_runs_short_and_it_can_come_back()
    {
        var loader = _stack.m_overlays[A];
        _stack.Push(A, null);
        _rig.Step(5);
        LowMemoryManager.Initialize();
        TestRig.RunShortOfMemory();
        // The overlay is open, so the shortage must not take its content away.
        Assert.True(loader.Loaded);
        _stack.Pop();
        _rig.Step(2, dt: 60);                                   // updated once per minute
        TestRig.RunShortOfMemory();
        _rig.Step(2);
        // No child is left: the content is destroyed and not just hidden, so the next Push has to
        // load the scene again.
        Assert.Equal(0, loader.Transform.ChildCount);
        _stack.Push(A, null);
        _rig.Step(5);
        Assert.True(loader.GetComponentInChildren<Content>()?.IsActiveAndEnabled);
    }

    [Fact]
    public void Its_scene_is_loaded_once_and_its_views_know_what_it_is_about()
    {
        var gift = new Gift("bricks");
        var loader = _stack.m_overlays[A];
        _stack.Push(A, gift);
        _stack.Close(A, immediate: false);
        _stack.Push(A, gift);                                   // everything before the scene has been loaded
        _rig.Step(5);
        var view = loader.GetComponentInChildren<Content>();
        Assert.Equal((gift, true, 0), (view?.LocalContext, view?.IsActiveAndEnabled, UiSceneLoader.LoadingCount));
        // Only one opening is recorded although Push was called twice. The context was set before
        // the content was enabled, otherwise the entry would be null.
        Assert.Equal([gift], view!.Openings);
        Assert.True(view.GetInChildren<Row>()?.IsActiveAndEnabled);
        // The scene itself is gone, while its content lives on as the only child of the loader.
        Assert.Null(Scenes.Find("Test.Overlay"));
        Assert.Equal(1, loader.Transform.ChildCount);
        _stack.Pop();
        _rig.Step(2);
        // Closing takes the context away and hides the view but does not destroy it, so it can
        // still be asked here.
        Assert.Equal((null, false), (view.LocalContext, view.SceneObject.ActiveInHierarchy));
    }
}
