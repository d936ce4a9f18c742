namespace Tarvenor.Model.Vip;

/// <summary>The player has reached another VIP level.</summary>
public sealed class VipLevelUpSignal : Signal;
