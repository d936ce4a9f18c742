/*
 * Fixes the order of the callbacks when objects are activated, switched off, moved and destroyed,
 * also when a callback itself changes the hierarchy. Probe logs "step:name" and then runs the
 * action in Do, through which a test interferes at a chosen step. Objects are mostly built under
 * an inactive parent, so that nothing wakes until SetActive(true) starts the whole subtree at
 * once. Destroy switches off immediately but removes at the destroy point inside Rig.Step, while
 * DestroyNow removes within the call.
 */
namespace Tarvenor.Engine.Tests.Objects;

public sealed class LifeCycleTests : RigTest
{
    [Fact]
    public void Parent_and_child_wake_before_either_is_enabled()
    {
        var parent = Inactive("p");
        // The child's probe is added before the parent's, so the expected order can come from the
        // hierarchy alone and not from the order of adding.
        new SceneObject("c", parent).Add<Probe>();
        parent.Add<Probe>();
        parent.SetActive(true);
        Logged("wake:p wake:c on:p on:c");
    }

    [Fact]
    public void Component_added_in_a_wake_is_enabled_at_once_and_its_maker_later()
    {
        var o = Inactive("o");
        o.Add<Probe>(p => p.Do = (p, step) =>
        {
            // The added component is already enabled inside this wake, but its maker counts as
            // enabled only after its own wake has ended.
            if (step == "wake") Log.Add($"{p.Add<Marked>().IsActiveAndEnabled},{p.IsActiveAndEnabled}");
        });
        o.SetActive(true);
        Logged("wake:o True,False on:o");
    }

    [Fact]
    public void Wake_that_switches_its_object_off_gets_nothing_more()
    {
        var o = Inactive("o");
        o.Add<Probe>(p => p.Do = (p, _) => p.SceneObject.SetActive(false));
        o.SetActive(true);
        Rig.Step(2);
        // There is no "off:o" either, because the component was never enabled.
        Logged("wake:o");
    }

    [Fact]
    public void Destroyed_is_off_at_once_and_gone_at_the_destroy_point()
    {
        var list = new SceneObject("list");
        var old = new SceneObject("old", list);
        IMark mark = old.Add<Marked>();
        Life.Destroy(old);
        Assert.False(old.ActiveInHierarchy);
        // Until the destroy point the component can still be found and the object still counts as
        // a child of its parent.
        Assert.Same(mark, old.Get<Marked>());
        Assert.True(mark.Exists());
        Assert.Equal(1, list.Transform.ChildCount);
        Rig.Step();
        Assert.False(mark.Exists());
        Assert.Equal(0, list.Transform.ChildCount);
        Assert.Throws<ObjectDestroyedException>(() => old.SetActive(true));
    }

    [Fact]
    public void Component_removed_and_wanted_again_in_one_frame_is_there_afterwards()
    {
        var o = new SceneObject("o");
        var old = o.Add<Marked>();
        Life.Destroy(old);
        // Must skip the component that is waiting for its destruction; returning it would leave
        // the object without one after the step.
        var mark = o.GetOrAdd<Marked>();
        Rig.Step();
        Assert.NotSame(old, mark);
        Assert.Same(mark, o.Get<Marked>());
    }

    [Fact]
    public void Hooks_may_destroy_what_is_still_to_come()
    {
        var o = Inactive("o");
        SceneObject a = new("a", o), b = new("b", o), c = new("c", o);
        // While a wakes, b goes before its own wake and so logs nothing. While a is enabled, c has
        // woken but is not yet enabled, so it gets no "on" or "off", just its "end" at the destroy
        // point after the first frames. While a is switched off, its whole tree is destroyed under
        // the running SetActive.
        a.Add<Probe>(p => p.Do = (_, step) =>
        {
            if (step == "wake") Life.DestroyNow(b);
            if (step == "on") Life.Destroy(c);
            if (step == "off") Life.DestroyNow(o);
        });
        b.Add<Probe>();
        c.Add<Probe>();
        o.SetActive(true);
        Logged("wake:a wake:c on:a");
        Rig.Step();
        Logged("first:a end:c");
        o.SetActive(false);
        Logged("off:a end:a");
        Assert.False(o.Exists());
    }

    [Fact]
    public void Activation_inside_activation_runs_each_hook_once()
    {
        var o = Inactive("o");
        SceneObject late = Inactive("late", o), own = Inactive("own");
        late.Add<Probe>();
        own.Add<Probe>();
        o.Add<Probe>(p => p.Do = (_, step) =>
        {
            if (step != "wake") return;
            // The parent already counts as active during its wake, so late runs through wake and
            // on inside this call. Switched off again below, it must be passed over when the outer
            // activation reaches it.
            late.SetActive(true);
            own.SetActive(true);
            late.SetActive(false);
        });
        new SceneObject("z", o).Add<Probe>();
        o.SetActive(true);
        Logged("wake:o wake:late on:late wake:own on:own off:late wake:z on:o on:z");
        o.SetActive(false);
        // Its parent is off, so nothing is logged here. The object comes on with its parent below,
        // without a second wake.
        late.SetActive(true);
        Logged("off:o off:z");
        o.SetActive(true);
        Logged("on:o on:late on:z");
    }

    [Fact]
    public void Component_enabled_in_a_fellows_wake_waits_for_all_wakes()
    {
        var o = Inactive("a");
        var a = o.Add<Probe>();
        a.Enabled = false;
        // The operator keeps Enabled true in the later steps, where the comparison gives false.
        // The component a has woken although it was disabled, and its "on" still waits until c has
        // woken.
        new SceneObject("b", o).Add<Probe>(p => p.Do = (_, step) => a.Enabled |= step == "wake");
        new SceneObject("c", o).Add<Probe>();
        o.SetActive(true);
        Logged("wake:a wake:b wake:c on:a on:b on:c");
    }

    [Fact]
    public void Moved_out_of_a_closing_subtree_it_lives_on()
    {
        SceneObject stage = new("stage"), home = new("home"), ears = new("ears", stage);
        stage.Add<Probe>(p => p.Do = (_, step) =>
        {
            // Runs while the subtree is being switched off, before ears has had its turn. It
            // therefore gets no "off" and even has its first frame in the next step.
            if (step == "off") ears.Transform.SetParent(home.Transform);
        });
        ears.Add<Probe>();
        Log.Clear();
        Life.Destroy(stage);
        Logged("off:stage");
        Rig.Step();
        Logged("first:ears end:stage");
        Assert.True(ears.ActiveInHierarchy);
    }

    [Fact]
    public void What_a_last_hook_makes_dies_unborn_and_what_it_moves_out_cannot_leave()
    {
        var o = new SceneObject("o");
        var child = new SceneObject("c", o);
        SceneObject? made = null;
        child.Add<Probe>();
        o.Add<Probe>(p => p.Do = (_, step) =>
        {
            if (step != "end") return;
            // Made under an object that is just being destroyed, it dies with it before it can
            // wake, so no entry for m appears.
            made = new SceneObject("m", o);
            made.Add<Probe>();
            // The child is doomed already, so the move is refused with the error checked below,
            // and "end:c" still follows.
            child.Transform.SetParent(null);
        });
        Log.Clear();
        Life.Destroy(o);
        Rig.Step();
        Logged("off:o off:c end:o end:c");
        Assert.False(made.Exists());
        Failed("\"c\" is destroyed");
    }

    [Fact]
    public void Failing_wake_leaves_the_component_off_and_the_rest_alive()
    {
        var o = Inactive("o");
        o.Add<Probe>(p => p.Do = (_, step) =>
        {
            if (step == "wake") throw new InvalidOperationException(step);
        });
        o.Add<Probe>();
        o.SetActive(true);
        // Both probes share a name: two wakes but a single "on" show that the one that threw stays
        // off.
        Logged("wake:o wake:o on:o");
        Failed("wake");
    }

    [Fact]
    public void First_frames_made_by_first_frames_run_before_the_frame_goes_on()
    {
        var o = new SceneObject("o");
        o.Add<Probe>(p => p.Do = (_, step) =>
        {
            if (step == "first") new SceneObject("late", o).Add<Probe>();
        });
        Log.Clear();
        Rig.Step();
        // All four entries fall into one step, so the first frames must be worked off until no new
        // ones are left, not from a list fixed at the start.
        Logged("first:o wake:late on:late first:late");
    }

    [Fact]
    public void Frames_come_in_frame_order_then_in_the_order_of_enabling()
    {
        new SceneObject("a").Add<Last>();
        new SceneObject("b").Add<Ordinary>();
        new SceneObject("c").Add<Ordinary>();
        new SceneObject("d").Add<First>();
        Rig.Step();
        // The enabling order is a, b, c, d. Order −5 brings d to the front and 5 sends a to the
        // back, while b and c, which have no attribute, keep their order between them.
        Logged("d b c a");
    }

    [FrameOrder(-5)]
    sealed class First : Ordinary;
    [FrameOrder(5)]
    sealed class Last : Ordinary;
    class Ordinary : Component
    {
        protected override void OnFrame() => Log.Add(Name);
    }
}
