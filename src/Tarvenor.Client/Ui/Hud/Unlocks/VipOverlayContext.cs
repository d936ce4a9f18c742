using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// What the player has to reach for a thing that VIPs can do.
public sealed class VipOverlayContext(VipRestriction restriction, int unlockLevel) : IDialogContext
{
    public readonly VipRestriction m_restriction = restriction;
    /// The VIP level that brings it.
    public readonly int m_unlockLevel = unlockLevel;
}
