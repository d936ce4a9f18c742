/*
 * Checks when a signal calls its listeners: in the order of adding, once or repeatedly, nested,
 * after an exception, and between hooks and commands. Listeners write to _log. Raise clears it,
 * dispatches _rang the given number of times and returns the words joined by spaces.
 */
namespace Tarvenor.Injection.Tests;

public class SignalTests
{
    class Rang : Signal;
    class Shouted : SignalWithHooks<string>;
    class Moved : Signal<int, string, bool, double>;

    readonly Rang _rang = new();
    readonly List<string> _log = [];
    /// <summary>
    /// Held in fields because adding a listener twice or removing it needs the same delegate each
    /// time.
    /// </summary>
    readonly Action _one, _two;

    public SignalTests() => (_one, _two) = (() => _log.Add("1"), () => _log.Add("2"));

    string Raise(int times = 1)
    {
        _log.Clear();
        while (times-- > 0) _rang.Dispatch();
        return string.Join(' ', _log);
    }

    [Fact]
    public void Listener_is_held_once_and_added_both_ways_it_stays()
    {
        _rang.AddListener(_one);
        _rang.AddListener(_two);
        _rang.AddListener(_one);
        _rang.AddOnce(_one);
        // Neither the second AddListener nor AddOnce changes anything for _one: it is called once
        // per raise and survives the first.
        Assert.Equal("1 2 1 2", Raise(2));
        _rang.RemoveListener(_one);
        _rang.RemoveListener(_one);
        Assert.Equal("2", Raise());
        _rang.RemoveAllListeners();
        Assert.Equal("", Raise());
    }

    [Fact]
    public void Once_listener_is_called_once_per_adding()
    {
        _rang.AddOnce(_one);
        _rang.AddOnce(_one);
        Assert.Equal("1", Raise(2));

        void Again()
        {
            _log.Add("again");
            // Adding itself again during its own call counts for the next raise, so two raises log
            // two words instead of looping.
            _rang.AddOnce(Again);
        }
        _rang.AddOnce(Again);
        Assert.Equal("again again", Raise(2));
    }

    [Fact]
    public void Added_during_a_raise_waits_for_the_next_and_removed_is_not_called_any_more()
    {
        Action adds = () => _rang.AddListener(_two);
        _rang.AddListener(adds);
        Assert.Equal("", Raise());
        Assert.Equal("2", Raise());

        _rang.RemoveAllListeners();
        // Runs before _two, whose removal therefore already holds in the raise that is under way.
        _rang.AddListener(() => _rang.RemoveListener(_two));
        _rang.AddListener(_two);
        _rang.AddListener(_one);
        Assert.Equal("1", Raise());
    }

    [Fact]
    public void Inner_raise_is_over_before_the_outer_goes_on()
    {
        _rang.AddListener(() =>
        {
            _log.Add("1");
            if (_log.Count == 1) _rang.Dispatch();
        });
        _rang.AddOnce(() => _log.Add("once"));
        _rang.AddListener(_two);
        // The outer raise logs "1" and starts the inner one, which logs "1 once 2". The outer then
        // goes on with "2" alone, because the once listener is spent.
        Assert.Equal("1 1 once 2 2", Raise());
    }

    [Fact]
    public void Exception_reaches_the_raiser_and_the_signal_stays_usable()
    {
        _rang.AddOnce(() => throw new InvalidDataException());
        _rang.AddListener(_two);
        Assert.Throws<InvalidDataException>(() => Raise());
        // The throwing listener stands first, so _two was not reached. It is also used up, so the
        // next raise succeeds.
        Assert.Empty(_log);
        Assert.Equal("2", Raise());
    }

    [Fact]
    public void Hooks_stand_around_listeners_and_commands()
    {
        var binder = new Binder();
        binder.Value(_log);
        new CommandBinder(binder).Bind<Shouted, WriteDown>();
        var shouted = binder.Get<Shouted>();
        // Added in the opposite order to the expected one, so that the kind of hook decides, not
        // the time of adding.
        shouted.PostHooks += text => _log.Add("after " + text);
        shouted.Prehooks += text => _log.Add("before " + text);
        shouted.AddListener(text => _log.Add("heard " + text));
        shouted.Dispatch("hey");
        Assert.Equal(["before hey", "heard hey", "written hey", "after hey"], _log);
    }

    class WriteDown : Command
    {
        [Inject] public string Text { get; set; }
        [Inject] public List<string> Log { get; set; }
        public override void Execute() => Log.Add("written " + Text);
    }

    [Fact]
    public void Four_values_arrive_in_their_order()
    {
        var moved = new Moved();
        moved.AddListener((a, b, c, d) => _log.Add(FormattableString.Invariant($"{a} {b} {c} {d}")));
        moved.Dispatch(1, "two", true, 4.5);
        Assert.Equal(["1 two True 4.5"], _log);
    }
}
