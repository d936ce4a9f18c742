using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// The context of the overlay that offers a second builder or an additional march.
public sealed class UiPremiumUnlockContext(IPremiumUnlockViewModel viewModel) : IDialogContext
{
    public readonly IPremiumUnlockViewModel m_viewModel = viewModel;
    /// The duration in seconds of the work that needs the queue; 0 for none.
    public long m_taskDuration;
    /// Lets the player choose how many of his items to use.
    public bool m_allowVariableAmount;
    /// The item to use; null for the cheapest.
    public string? m_itemId;

    /// True from the order on, unless it fails.
    public bool IsOrdered { get; set; }
    /// Called if the order fails after the player has left the overlay.
    public Action? Failed { get; set; }
}
