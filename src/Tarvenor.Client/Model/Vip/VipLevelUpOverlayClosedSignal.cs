namespace Tarvenor.Model.Vip;

/// <summary>The player has closed the celebration of his new VIP level.</summary>
public sealed class VipLevelUpOverlayClosedSignal : Signal;
