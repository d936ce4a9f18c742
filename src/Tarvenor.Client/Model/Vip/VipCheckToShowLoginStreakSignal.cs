namespace Tarvenor.Model.Vip;

/// It may be time to show a VIP his rewards for logins.
public sealed class VipCheckToShowLoginStreakSignal : Signal;
