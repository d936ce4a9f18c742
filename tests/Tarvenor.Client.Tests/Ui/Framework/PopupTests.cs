/*
 * Puts dialogs into the queue of UiPopupAutoOpener and checks when they open, in which order, and
 * which are dropped. Enqueue passes callbacks that write "open" or "dropped" with the dialog type
 * to _log. Entries wait in the queue until the rig steps, so a test can line up several before the
 * first one is chosen.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Application;
using Tarvenor.Injection;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Client.Tests.Ui.Framework;

/// <summary>Tests dialogs that open automatically. Two existing dialogs are used as substitutes.</summary>
public sealed class PopupTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly List<string> _log = [];
    readonly UiPopupAutoOpener _popups;

    public PopupTests()
    {
        _rig.Load("Gallery.PaidBox");
        _popups = Context.Root!.Binder.Get<UiPopupAutoOpener>();
        var dialogs = ((UiDialogManager)UiView.DialogManager!).m_dialogsByType;
        dialogs[DialogType.VipLevelUp] = dialogs[DialogType.Inventory];
        dialogs[DialogType.VipLoginStreak] = dialogs[DialogType.CreateBuilding];
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The expiry is a fixed answer per entry: an entry is either out of date from the start or not
    /// at all.
    /// </summary>
    void Enqueue(DialogType type, bool expired = false) =>
        _popups.Enqueue(type, () => _log.Add($"open {type}"), () => expired, () => _log.Add($"dropped {type}"));

    [Fact]
    public void The_most_important_opens_first_and_the_next_when_it_is_gone()
    {
        Enqueue(DialogType.VipLevelUp);
        // Queued second but opened first: importance decides, not arrival.
        Enqueue(DialogType.VipLoginStreak);
        _rig.Step(60);
        Assert.Equal(["open VipLoginStreak"], _log);
        UiView.DialogManager!.CloseAll(immediate: true);
        _rig.Step(60);
        Assert.Equal(DialogType.VipLevelUp, UiView.DialogManager.GetCurrentDialogType());
    }

    [Fact]
    public void News_wait_for_the_lesson_the_job_and_the_strategic_map()
    {
        var binder = Context.Root!.Binder;
        binder.Get<UiTutorialActiveSignal>().Dispatch(false);
        Enqueue(DialogType.VipLevelUp);
        _rig.Step(2);
        // Each new obstacle is set up before the previous one is removed. The job comes before the
        // second tutorial signal and the map before the end of the job, so no frame is free for
        // the popup.
        binder.Get<UiStateModel>().AddUiJob(this);
        binder.Get<UiTutorialActiveSignal>().Dispatch(true);
        _rig.Step(2);
        binder.Get<ApplicationModel>().OnStrategicMap = true;
        binder.Get<UiStateModel>().RemoveUiJob(this);
        _rig.Step(2);
        Assert.Empty(_log);
        binder.Get<ApplicationModel>().OnStrategicMap = false;
        binder.Get<WmEnableStrategicMapSignal>().Dispatch(new(m_enable: false, m_instant: true));
        _rig.Step(2);
        // The dialog is already open, so the new entry is dropped within the call, without a step.
        Enqueue(DialogType.VipLevelUp);
        Assert.Equal(["open VipLevelUp", "dropped VipLevelUp"], _log);
    }

    [Fact]
    public void What_will_never_open_is_told_so()
    {
        Enqueue(DialogType.Payment, expired: true);
        Enqueue(DialogType.VipLoginStreak, expired: true);
        Enqueue(DialogType.VipLevelUp);
        // This duplicate is dropped at once and therefore comes first in the log. The two expired
        // entries follow when the queue is worked through, and then the remaining VipLevelUp
        // opens.
        Enqueue(DialogType.VipLevelUp);
        _rig.Step(60);
        Assert.Equal(["dropped VipLevelUp", "dropped Payment", "dropped VipLoginStreak", "open VipLevelUp"], _log);
    }
}
