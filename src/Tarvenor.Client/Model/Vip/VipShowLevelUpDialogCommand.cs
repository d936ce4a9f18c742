using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;

namespace Tarvenor.Model.Vip;

/// Shows a new VIP level when the player has time for it.
public sealed class VipShowLevelUpDialogCommand : Command
{
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }

    public override void Execute() => PopupAutoOpener.Enqueue(DialogType.VipLevelUp);
}
