using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Model.Vip;

/// <summary>Shows the rewards for logins once for each that a VIP can claim.</summary>
public sealed class VipCheckToShowLoginStreakCommand : Command
{
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }
    [Inject] public IVipDataProvider VipDataProvider { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void Execute()
    {
        if (!VipDataProvider.ShouldShowLoginStreakPopup()) return;
        // A notice that is still open from yesterday shows the new day by itself.
        if (UiView.DialogManager?.GetCurrentDialogType() == DialogType.VipLoginStreak) NoteShown();
        else PopupAutoOpener.Enqueue(DialogType.VipLoginStreak, NoteShown);
    }

    void NoteShown() => TvPlayerPrefs.LastVipLoginStreakPopupTime = ServerTimeModel.CurrentTime;
}
