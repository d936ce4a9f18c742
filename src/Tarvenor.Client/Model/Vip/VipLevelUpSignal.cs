namespace Tarvenor.Model.Vip;

/// The player has reached another VIP level.
public sealed class VipLevelUpSignal : Signal;
