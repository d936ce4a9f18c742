using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Injection;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Client.Tests.Ui.Framework;

/// Dialogs that open by themselves. Two that are there play the ones that are meant.
public sealed class PopupTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(typeof(MainContext).Assembly);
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

    void Enqueue(DialogType type, bool expired = false) => _popups.Enqueue(type, () => _log.Add($"open {type}"), () => expired, () => _log.Add($"dropped {type}"));

    [Fact]
    public void The_most_important_opens_first_and_the_next_when_it_is_gone()
    {
        Enqueue(DialogType.VipLevelUp);
        Enqueue(DialogType.VipLoginStreak);
        _rig.Step(60);
        Assert.Equal(["open VipLoginStreak"], _log);
        UiView.DialogManager!.CloseAll(immediate: true);
        _rig.Step(60);
        Assert.Equal(DialogType.VipLevelUp, UiView.DialogManager.GetCurrentDialogType());
    }

    [Fact]
    public void What_will_never_open_is_told_so()
    {
        Enqueue(DialogType.Payment);                            // has no dialog yet
        Enqueue(DialogType.VipLoginStreak, expired: true);
        Enqueue(DialogType.VipLevelUp);
        Enqueue(DialogType.VipLevelUp);
        _rig.Step(60);
        Assert.Equal(["dropped VipLevelUp", "dropped Payment", "dropped VipLoginStreak", "open VipLevelUp"], _log);
    }
}
