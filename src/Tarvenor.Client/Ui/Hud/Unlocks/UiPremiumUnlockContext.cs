using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// Why the player is offered a second builder.
public sealed class UiPremiumUnlockContext : IDialogContext
{
    /// Seconds of the work that he is needed for; 0 for none.
    public long TaskDuration { get; init; }
    /// The item that the player wants to use, as many of it as he likes. Without one, the offer is what the work needs.
    public string? ItemId { get; init; }
    /// The player has taken the offer, and the server has not refused it.
    public bool IsOrdered { get; set; }
}
