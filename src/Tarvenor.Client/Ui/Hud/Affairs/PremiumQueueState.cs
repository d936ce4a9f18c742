namespace Tarvenor.Ui.Hud.Affairs;

/// Whether a task list entry offers a queue for sale.
public enum PremiumQueueState
{
    Invalid = 0,
    Buyable = 1,
}
