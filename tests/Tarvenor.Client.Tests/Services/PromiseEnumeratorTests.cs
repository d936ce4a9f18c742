using System.Collections;
using Tarvenor.Engine.Testing;
using Tarvenor.Services;
using Tarvenor.Services.Promises;

namespace Tarvenor.Client.Tests.Services;

public sealed class PromiseEnumeratorTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly CoroutineService _service = new SceneObject("o").Add<CoroutineService>();
    readonly List<string> _log = [];
    readonly int _firstFrame = Time.Frame;

    public void Dispose() => _rig.Dispose();

    void Note(string what) => _log.Add($"{what}:{Time.Frame - _firstFrame}");

    [Fact]
    public void Waits_reports_and_success_come_in_their_frames()
    {
        var promise = _service.StartCoroutineWithPromise(Steps());
        promise.OnProgress(p => Note($"{p.Progress:0}%")).OnSuccess(() => Note("done"));
        _rig.Step(10, dt: 0.5f);
        promise.OnSuccess(() => Note("late"));
        Assert.Equal(["begin:0", "10%:0", "next:1", "timed:4", "nested:4", "back:5", "done:5", "late:10"], _log);

        IEnumerator Steps()
        {
            Note("begin");
            yield return new PromiseProgressYieldInstruction(10);       // received by the next listener, without a delay of a frame
            yield return null;
            Note("next");
            yield return new WaitSeconds(1);
            Note("timed");
            yield return Nested();
            Note("back");
        }

        IEnumerator Nested()
        {
            Note("nested");
            yield return null;
        }
    }

    [Fact]
    public void Nested_sequences_without_a_wait_end_in_one_frame_up_to_the_limit()
    {
        _service.StartCoroutineWithDirectChainPromise(Steps(), maxIterationsInSameFrame: 2);
        _rig.Step(3);
        Assert.Equal(["0:0", "1:0", "2:1", "3:1"], _log);

        IEnumerator Steps()
        {
            for (int i = 0; i < 4; i++)
            {
                yield return Empty();
                Note($"{i}");
            }
        }

        static IEnumerator Empty()
        {
            yield break;
        }
    }

    [Fact]
    public void Failure_goes_to_its_listener_or_to_the_log()
    {
        _service.StartCoroutineWithPromise(Fail(1)).OnFailure(f => Note(f.Error));
        _service.StartCoroutineWithPromise(Fail(1));
        _rig.Step(2);
        Assert.Equal(["broken:1"], _log);
        Assert.Equal("broken", Assert.Single(_rig.Errors).Message);
        _rig.Errors.Clear();
    }

    [Fact]
    public void A_promise_may_stand_for_another_one()
    {
        var outer = _service.StartCoroutineWithPromise(_service.StartCoroutineWithPromise(new object[1].GetEnumerator()));
        _rig.StepUntil(() => outer.IsMarkedAsFinished, maxFrames: 5);
    }

    [Fact]
    public void Parent_goes_on_however_its_child_ends()
    {
        var child = _service.StartCoroutineWithPromise(Fail(2));
        child.OnFailure(_ => Note("child"));
        _service.StartCoroutineWithPromise(Parent()).OnSuccess(() => Note("parent"));
        _rig.Step(4);
        Assert.Equal(["child:2", "parent:2"], _log);
        Assert.True(child.IsMarkedAsFinished);

        IEnumerator Parent()
        {
            yield return child;
        }
    }

    static IEnumerator Fail(int frames)
    {
        while (frames-- > 0) yield return null;
        throw new InvalidDataException("broken");
    }
}
