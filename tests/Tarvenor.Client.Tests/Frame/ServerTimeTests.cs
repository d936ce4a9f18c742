/*
 * Checks a clock that runs on between the server's answers and is corrected by them. The clock
 * starts at 1000 in the constructor; a test then steps the frame time, may pass in an answer with
 * UpdateServerTime, and calls Tick, which is where passed seconds are announced. _seconds and
 * _lost count the two signals, so that a test sees both the time and what listeners were told.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Injection;

namespace Tarvenor.Client.Tests.Frame;

public sealed class ServerTimeTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly Binder _binder = new();
    readonly ServerTimeModel _clock;
    int _seconds, _lost;

    public ServerTimeTests()
    {
        _binder.Single<ServerTimeModel>();
        _clock = _binder.Get<ServerTimeModel>();
        _binder.Get<OneSecondPassedSignal>().AddListener(() => _seconds++);
        _binder.Get<TimeOutOfSyncSignal>().AddListener(() => _lost++);
        _clock.Init(1000);
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The rig does not tick the clock, so the frame has to pass first and Tick has to follow by
    /// hand.
    /// </summary>
    void Wait(float seconds)
    {
        _rig.Step(1, seconds);
        _clock.Tick();
    }

    [Theory]
    [InlineData(1000, 0)]       // in sync
    [InlineData(1001, 0)]       // the latency of the response
    [InlineData(999, 0)]
    [InlineData(1005, 5)]       // a delay is corrected at once
    [InlineData(1010, 10)]
    [InlineData(995, 0)]        // the client's clock is ahead and waits
    public void Answer_corrects_without_a_jump(long serverTime, int secondsAtOnce)
    {
        Wait(0.3f);
        _clock.UpdateServerTime(serverTime);
        _clock.Tick();
        // At 1000.3 an answer of 1005 yields five seconds in a single tick. An answer of 995
        // yields none: the clock stands still until the server has caught up.
        Assert.Equal((secondsAtOnce, 0), (_seconds, _lost));
        for (int i = 0; i < 80; i++) Wait(0.1f);
        long off = Math.Abs(_clock.CurrentTime - (serverTime + 8));
        Assert.InRange(off, 0, 1);
    }

    [Fact]
    public void Many_answers_do_not_slow_it_down()
    {
        for (int frame = 1; frame <= 250; frame++)
        {
            _rig.Step(1, 0.02f);
            // Integer division gives whole seconds, so an answer may be up to 0.98 behind the true
            // time. Such answers must not hold the clock back.
            _clock.UpdateServerTime(1000 + frame / 50);
            _clock.Tick();
        }
        Assert.Equal(1005, _clock.CurrentTimeDouble, 2);
    }

    [Fact]
    public void It_is_never_ahead_of_the_server()
    {
        for (int frame = 1; frame <= 250; frame++)
        {
            double serverTime = 1001.2 + frame * 0.02;          // it took long to read the start-up data
            _rig.Step(1, 0.02f);
            _clock.UpdateServerTime((long)serverTime);
            _clock.Tick();
            // The cast cuts off the fraction, so the clock may lag by up to 2 seconds but must not
            // pass the server.
            Assert.InRange(serverTime - _clock.CurrentTimeDouble, 0, 2);
        }
    }

    [Theory]
    [InlineData(3.5f, 1003, 1003)]      // a slow frame
    [InlineData(3.5f, 1000, 1003)]      // the answer came at its beginning
    [InlineData(0.3f, 1005, 1005)]      // a late clock
    public void Missing_seconds_are_made_up_for_once(float frame, long serverTime, long expected)
    {
        _rig.Step(1, frame);
        // The same answer twice must not add its correction twice. Nor are a slow frame and the
        // answer that covers it added up: 3.5 seconds and 1003 give 1003, not 1006.
        for (int answer = 1; answer <= 2; answer++) _clock.UpdateServerTime(serverTime);
        _clock.Tick();
        Assert.Equal(expected, _clock.CurrentTime);
    }

    [Fact]
    public void Answer_that_came_during_a_slow_frame_does_not_stop_it()
    {
        Wait(5.5f);
        Wait(0.1f);
        _clock.UpdateServerTime(1000);
        Wait(1);
        // The clock stood at 1005.6 when the old answer came, and goes on to 1006.6 instead of
        // waiting for the server.
        Assert.Equal(1006, _clock.CurrentTime);
    }

    [Theory]
    [InlineData(1011)]
    [InlineData(989)]
    public void Far_off_it_stops_and_says_so(long serverTime)
    {
        _clock.UpdateServerTime(serverTime);
        // A gap of 11 seconds is too large to correct, while 1010 was still accepted above. No
        // seconds are announced until Init sets a new time.
        Wait(5);
        Assert.Equal((0, 1), (_seconds, _lost));
        _clock.Init(serverTime);
        Wait(1.5f);
        Assert.Equal(serverTime + 1, _clock.CurrentTime);
    }

    [Fact]
    public void Slow_frame_is_made_up_for_and_a_slept_night_is_not()
    {
        Wait(3.5f);
        Assert.Equal(3, _seconds);
        Assert.Equal(1003.5, _clock.CurrentTimeDouble, 3);
        // Eight hours in one frame are reported once as lost, and none of their seconds are
        // announced.
        Wait(28_800);
        Assert.Equal((3, 1), (_seconds, _lost));
    }
}
