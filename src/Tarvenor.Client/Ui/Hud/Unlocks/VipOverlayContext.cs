using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>Which VIP requirement is missing for a feature.</summary>
public sealed class VipOverlayContext(VipRestriction restriction, int unlockLevel) : IDialogContext
{
    public readonly VipRestriction m_restriction = restriction;
    /// <summary>The VIP level that unlocks the feature.</summary>
    public readonly int m_unlockLevel = unlockLevel;
}
