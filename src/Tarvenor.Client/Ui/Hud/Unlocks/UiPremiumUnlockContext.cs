using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>The context of the overlay that offers a second builder or an additional march.</summary>
public sealed class UiPremiumUnlockContext(IPremiumUnlockViewModel viewModel) : IDialogContext
{
    public readonly IPremiumUnlockViewModel m_viewModel = viewModel;
    /// <summary>The duration in seconds of the work that needs the queue; 0 for none.</summary>
    public long m_taskDuration;
    /// <summary>Lets the player choose how many of his items to use.</summary>
    public bool m_allowVariableAmount;
    /// <summary>The item to use; null for the cheapest.</summary>
    public string? m_itemId;

    /// <summary>True from the order on, unless it fails.</summary>
    public bool IsOrdered { get; set; }
    /// <summary>Called if the order fails after the player has left the overlay.</summary>
    public Action? Failed { get; set; }
}
