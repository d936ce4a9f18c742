namespace Tarvenor.Ui.Framework.States;

/// What the interface remembers until the player logs out.
public sealed class UiStateModel
{
    /// On the server's clock. Negative: somebody else asks, so nobody else may.
    public long LastVipLoginStreakRequestTime { get; set; }
}
