/*
 * Checks when coroutines start, go on and end by comparing a log with the expected order of
 * entries. Wait logs its name at the start, name and frame number when it continues, and a tilde
 * entry from its finally block, so "a a1 ~a" means started, continued in frame 1, ended. A tilde
 * without a numbered entry marks a routine that was stopped while waiting. On an active object
 * that is awake, StartCoroutine runs the body up to its first wait inside the call, and Rig.Step
 * then advances the frames. Logged also empties the log, so its place between the steps matters.
 */
using System.Collections;

namespace Tarvenor.Engine.Tests.Loop;

public sealed class RoutineTests : RigTest
{
    static readonly WaitSeconds s_second = new(1);
    static readonly WaitEndOfFrame s_end = new();

    /// <summary>
    /// Field initialisers of a derived class run before the base constructor, so this object exists
    /// before the log is cleared there.
    /// </summary>
    readonly Component _owner = new SceneObject("o").Add<Marked>();

    /// <summary>Records its name, the frame in which it continues, and its end.</summary>
    static IEnumerator Wait(string name, object? wait)
    {
        Log.Add(name);
        try
        {
            yield return wait;
            Log.Add(name + Time.Frame);
        }
        finally
        {
            Log.Add("~" + name);
        }
    }

    /// <summary>
    /// With steps of half a second, one second is two frames: a starts in frame 1 and goes on in 3,
    /// b starts in 2 and goes on in 4. If the shared wait object held the remaining time, the two
    /// would disturb each other.
    /// </summary>
    [Fact]
    public void Shared_wait_is_counted_per_routine()
    {
        Rig.Step();
        _owner.StartCoroutine(Wait("a", s_second));
        Rig.Step(1, 0.5f);
        _owner.StartCoroutine(Wait("b", s_second));
        Rig.Step(3, 0.5f);
        Logged("a b a3 ~a b4 ~b");
    }

    [Fact]
    public void Zero_seconds_are_the_next_frame()
    {
        Rig.Step();
        _owner.StartCoroutine(Wait("a", new WaitSeconds(0)));
        _owner.StartCoroutine(Wait("b", null));
        Logged("a b");
        Rig.Step();
        Logged("a2 ~a b2 ~b");
    }

    [Fact]
    public void Ends_with_its_object_but_not_with_its_component_switched_off()
    {
        _owner.StartCoroutine(Wait("a", null));
        // Switching off the component leaves the routine running, whereas SetActive(false) on the
        // object below ends it at once and for good.
        _owner.Enabled = false;
        Rig.Step();
        Logged("a a1 ~a");
        var routine = _owner.StartCoroutine(Wait("b", null));
        _owner.SceneObject.SetActive(false);
        Assert.False(routine.IsRunning);
        _owner.SceneObject.SetActive(true);
        Rig.Step(2);
        Logged("b ~b");
        _owner.SceneObject.SetActive(false);
        // On an inactive object the body is not even entered, so neither "c" nor "~c" is logged.
        Assert.False(_owner.StartCoroutine(Wait("c", null)).IsRunning);
        Logged("");
    }

    [Fact]
    public void Stands_still_while_its_object_sleeps()
    {
        var scene = new SceneObject("scene");
        _owner.SceneObject.Transform.SetParent(scene.Transform);
        _owner.StartCoroutine(Wait("a", null));
        scene.Sleep();
        // Started in its sleep, b does not run its first part until frame 6, after a has
        // continued, and its one-frame wait then ends in frame 7.
        _owner.StartCoroutine(Wait("b", null));
        Rig.Step(5);
        Logged("a");
        scene.Wake();
        Rig.Step(2);
        Logged("a6 ~a b b7 ~b");
    }

    /// <summary>As an object that goes back to its pool, or is destroyed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Ends_with_an_object_that_is_switched_off_in_its_sleep(bool destroyed)
    {
        var scene = new SceneObject("scene");
        _owner.SceneObject.Transform.SetParent(scene.Transform);
        _owner.StartCoroutine(Wait("a", null));
        scene.Sleep();
        if (destroyed) Life.Destroy(_owner.SceneObject);
        else _owner.SceneObject.SetActive(false);
        // No step lies between, so the finally block has run inside Destroy or SetActive, although
        // the scene is asleep.
        Logged("a ~a");
        scene.Wake();
        Assert.False(_owner.SceneObject.ActiveInHierarchy);
    }

    [Fact]
    public void Stopped_in_its_own_step_it_runs_on_to_the_next_wait()
    {
        Routine? routine = null;
        IEnumerator Inner()
        {
            // The finally block reads this local, so "innerxxx" shows that the iterator still has
            // its state when it is ended.
            string text = new('x', 3);
            try
            {
                _owner.StopCoroutine(routine);
                Log.Add("still" + text);
                yield return null;
                Log.Add("never");
            }
            finally
            {
                Log.Add("inner" + text);
            }
        }
        IEnumerator Outer()
        {
            try
            {
                // Puts Inner off to a later step. Without this wait, Inner would run inside
                // StartCoroutine, before routine is assigned.
                yield return null;
                yield return Inner();
                Log.Add("never");
            }
            finally
            {
                Log.Add("outer");
            }
        }
        routine = _owner.StartCoroutine(Outer());
        Rig.Step(3);
        // Stopping does not interrupt the running code: it goes on to its next yield, then the
        // finally blocks run from the inside out.
        Logged("stillxxx innerxxx outer");
        Assert.False(routine.IsRunning);
    }

    [Fact]
    public void Nested_steps_go_on_without_a_lost_frame()
    {
        IEnumerator Twice()
        {
            yield return Wait("a", null);
            yield return Wait("b", null);
            Log.Add("done" + Time.Frame);
        }
        _owner.StartCoroutine(Twice());
        Rig.Step(2);
        // In frame 1 the end of a and the start of b fall into the same step; a frame lost at each
        // change would give a later number than done2.
        Logged("a a1 ~a b b2 ~b done2");
    }

    [Fact]
    public void Who_waits_for_a_routine_started_earlier_goes_on_in_the_same_step()
    {
        var first = _owner.StartCoroutine(Wait("a", null));
        _owner.StartCoroutine(Wait("b", first));
        Rig.Step();
        Logged("a b a1 ~a b1 ~b");
    }

    /// <summary>
    /// The second wait is requested at the end of frame 1 and must not be met by that same end,
    /// even though both yields use one shared object.
    /// </summary>
    [Fact]
    public void End_of_frame_twice_is_two_frames()
    {
        IEnumerator Twice()
        {
            yield return s_end;
            Log.Add("x" + Time.Frame);
            yield return s_end;
            Log.Add("y" + Time.Frame);
        }
        _owner.StartCoroutine(Twice());
        Rig.Step();
        Logged("x1");
        Rig.Step();
        Logged("y2");
    }

    [Fact]
    public void Exception_ends_only_this_one()
    {
        IEnumerator Bad()
        {
            yield return null;
            throw new InvalidOperationException("x");
        }
        _owner.StartCoroutine(Bad());
        _owner.StartCoroutine(Wait("a", null));
        Rig.Step();
        Logged("a a1 ~a");
        // The exception has reached the rig's error list, which must hold just this one entry.
        Failed("x");
    }
}
