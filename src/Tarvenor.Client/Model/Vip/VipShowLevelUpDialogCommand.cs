using Tarvenor.Frame.Prefs;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Model.Vip;

/// <summary>Shows a new VIP level when the player has time for it. If he leaves the game before that, it is shown after the next start.</summary>
public sealed class VipShowLevelUpDialogCommand : Command
{
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void Execute()
    {
        if (UiView.DialogManager?.GetCurrentDialogType() == DialogType.VipLevelUp) return;
        TvPlayerPrefs.UncelebratedVip = PlayerModel.PlayerInfo!.id;
        PopupAutoOpener.Enqueue(DialogType.VipLevelUp, () => TvPlayerPrefs.UncelebratedVip = 0);
    }
}
