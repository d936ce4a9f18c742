/*
 * Checks when a view manager refreshes its views and when a view refreshes itself. Tests add
 * Ticker views to a bare manager, announce changes with NotifyEventOccured or NotifyDirty and call
 * Process, which runs the refreshes that are due. Each Ticker writes its refreshes and the start
 * and end of its listening to the shared s_log. Logged compares that log with the expected text
 * and empties it, so the order of calls within a test matters.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Client.Tests.Ui.Framework;

public sealed class ViewRefreshTests : IDisposable
{
    /// <summary>
    /// Static so that the nested Ticker can write to it without a reference to the test. The
    /// constructor empties it, which is enough because xUnit runs the tests of one class one after
    /// another.
    /// </summary>
    static readonly List<string> s_log = [];
    readonly TestRig _rig = new();
    readonly Refresher _manager = new();

    /// <summary>A view manager without the signals of the models.</summary>
    sealed class Refresher : UiServerDrivenViewManagerBase;

    sealed class Ticker : UiServerDrivenView
    {
        public Action? OnRefresh;

        /// <summary>
        /// Tests choose through Add whether a view belongs to _manager; a view made without Add
        /// stays on its own.
        /// </summary>
        protected override bool RegistersItself => false;
        public override void UpdateContent(UiLogicEventType updateType)
        {
            base.UpdateContent(updateType);
            // The entry is written before OnRefresh runs, so a refresh that throws still shows in
            // the log. The changes are printed as hexadecimal flags: two changes with the bits 4
            // and 8 appear together as C.
            s_log.Add($"{Name} {(long)updateType:X}");
            OnRefresh?.Invoke();
        }
        protected override void AddListeners() => s_log.Add($"{Name} listens");
        protected override void RemoveListeners() => s_log.Add($"{Name} deaf");
    }

    public ViewRefreshTests() => s_log.Clear();
    public void Dispose() => _rig.Dispose();

    static void Logged(string expected)
    {
        // The log is emptied before the assertion, so each call sees only what happened since the
        // last one.
        string noted = string.Join(", ", s_log);
        s_log.Clear();
        Assert.Equal(expected, noted);
    }

    Ticker Add(string name, UiLogicEventType mask, Action? onRefresh = null)
    {
        var view = new SceneObject(name).Add<Ticker>(v => (v.EventType, v.OnRefresh) = (mask, onRefresh));
        _manager.Add(view);
        return view;
    }

    [Fact]
    public void Many_changes_are_one_refresh_for_those_whom_they_concern()
    {
        // Both changes reach "a" in one refresh with the combined flags, "b" has no flag in common
        // with them, and the second Process finds nothing left to do.
        Add("a", CityResources | BuildingData);
        Add("b", TroopData);
        _manager.NotifyEventOccured(CityResources);
        _manager.NotifyEventOccured(BuildingData);
        _manager.Process();
        _manager.Process();
        Logged("a C");
    }

    [Fact]
    public void What_a_refresh_changes_shows_in_the_same_frame_but_cannot_hold_it_up()
    {
        // Each refresh announces its own change again, which would loop forever without a limit.
        // Process gives up after ten rounds and leaves the last change pending, so the second call
        // adds ten more entries without a new notification.
        Add("a", ItemData, () => _manager.NotifyEventOccured(ItemData));
        _manager.NotifyEventOccured(ItemData);
        _manager.Process();
        Assert.Equal(10, s_log.Count);
        _manager.Process();
        Assert.Equal(20, s_log.Count);
    }

    [Fact]
    public void Who_joins_during_a_pass_waits_for_the_next_and_who_fails_stops_nobody()
    {
        Add("a", ItemData, () =>
        {
            // The count is 1 only in the first refresh of "a", so "late" is added once. It also
            // asks for ItemData, yet gets nothing from the running pass, and later receives
            // MailData alone.
            if (s_log.Count == 1) Add("late", ItemData | MailData);
        });
        _manager.NotifyEventOccured(ItemData);
        _manager.Process();
        Logged("a 2000000");
        _manager.NotifyEventOccured(MailData);
        _manager.Process();
        Logged("late 1000");

        var broken = Add("broken", None, () => throw new FormatException("expected"));
        broken.Dirty = true;
        _manager.NotifyDirty(broken);
        _manager.Process();
        // The exception does not leave Process but lands in the rig's errors, and the view stays
        // dirty because its refresh was not completed.
        Assert.True(broken.Dirty);
        Assert.IsType<FormatException>(Assert.Single(_rig.Errors));
        _rig.Errors.Clear();
        Logged("broken 80000");
    }

    [Fact]
    public void Views_of_each_second_take_turns_and_catch_up_one_round_at_most()
    {
        foreach (string name in new[] { "a", "b", "c" }) Add(name, OneSecondUpdate);
        var driver = new SceneObject("driver").Add<Driver>();
        driver.Manager = _manager;
        // Five seconds pass in a single frame, yet the three views log three refreshes, not
        // fifteen.
        _rig.Step(1, dt: 5);
        Assert.Equal(3, s_log.Count);
        s_log.Clear();
        _rig.Step(20, dt: 0.1f);
        // Twenty frames of 0.1 make two seconds, so three views are due six times; one more or
        // less is allowed for where the seconds begin.
        Assert.InRange(s_log.Count, 5, 7);
    }

    /// <summary>
    /// Calls Process from the frame loop, so the time that the rig simulates reaches the manager.
    /// The other tests call Process by hand.
    /// </summary>
    sealed class Driver : Component
    {
        public Refresher? Manager;
        protected override void OnFrame() => Manager?.Process();
    }

    [Fact]
    public void A_view_listens_while_it_is_on_and_is_refreshed_when_it_is_opened_for_something()
    {
        var view = new SceneObject("v").Add<Ticker>();
        view.PostConstruct();                           // without a UI manager, the view refreshes itself
        Logged("v listens, v 80020");
        view.SceneObject.SetActive(false);
        // The view is off, so this adds no entry of its own; the log shows one refresh, after the
        // view listens again.
        view.NotifyDirty();
        view.SceneObject.SetActive(true);
        Logged("v deaf, v listens, v 80020");
        // Setting the context refreshes the view at once, without a frame or a call of Process.
        view.LocalContext = new Purpose();
        Logged("v 80020");
    }

    [Fact]
    public void A_view_that_fails_while_it_closes_is_refreshed_when_it_opens_again()
    {
        var view = Add("v", ItemData);
        view.PostConstruct();
        view.OnRefresh = () =>
        {
            // The view is switched off in the middle of its own refresh, which then fails.
            view.SceneObject.SetActive(false);
            throw new FormatException("expected");
        };
        _manager.NotifyEventOccured(ItemData);
        _manager.Process();
        _rig.Errors.Clear();
        // The refresh has to succeed from here on, and the cleared log drops the entries of the
        // failed one, so only the reopening is compared.
        view.OnRefresh = null;
        s_log.Clear();
        view.SceneObject.SetActive(true);
        Logged("v listens, v 80020");
    }

    sealed record Purpose : IDialogContext;
}
