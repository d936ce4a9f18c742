using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// What the player is offered for a time, and why.
public sealed class UiPremiumUnlockContext(IPremiumUnlockViewModel viewModel) : IDialogContext
{
    public readonly IPremiumUnlockViewModel m_viewModel = viewModel;
    /// Seconds of the work that it is needed for; 0 for none.
    public long m_taskDuration;
    /// He uses as many of his own items as he likes, else as many as it takes.
    public bool m_allowVariableAmount;
    /// The item that he has chosen, if he has.
    public string? m_itemId;

    /// The player has taken the offer.
    public bool IsOrdered { get; set; }
    /// Told if he does not get what he has ordered.
    public Action? Failed { get; set; }
}
