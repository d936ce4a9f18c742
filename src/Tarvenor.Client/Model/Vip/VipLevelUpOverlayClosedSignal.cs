namespace Tarvenor.Model.Vip;

/// The player has closed the celebration of his new VIP level.
public sealed class VipLevelUpOverlayClosedSignal : Signal;
