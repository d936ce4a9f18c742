namespace Tarvenor.Ui.Hud.Affairs;

/// Whether an entry offers a queue.
public enum PremiumQueueState
{
    Invalid = 0,
    Buyable = 1,
}
