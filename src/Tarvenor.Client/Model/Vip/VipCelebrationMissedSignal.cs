namespace Tarvenor.Model.Vip;

/// <summary>The player has not seen the celebration of his VIP level yet. Unlike a new level, this is no news for others.</summary>
public sealed class VipCelebrationMissedSignal : Signal;
