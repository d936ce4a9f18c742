namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>Whether a task list entry offers a queue for sale.</summary>
public enum PremiumQueueState
{
    Invalid = 0,
    Buyable = 1,
}
