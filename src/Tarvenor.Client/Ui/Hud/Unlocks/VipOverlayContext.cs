using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// Which VIP requirement is missing for a feature.
public sealed class VipOverlayContext(VipRestriction restriction, int unlockLevel) : IDialogContext
{
    public readonly VipRestriction m_restriction = restriction;
    /// The VIP level that unlocks the feature.
    public readonly int m_unlockLevel = unlockLevel;
}
