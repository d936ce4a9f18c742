namespace Tarvenor.Model.Vip;

/// <summary>It may be time to show a VIP his rewards for logins.</summary>
public sealed class VipCheckToShowLoginStreakSignal : Signal;
