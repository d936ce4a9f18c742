namespace Tarvenor.Model.Vip;

/// The rewards for daily logins of a VIP changed.
public sealed class VipDailyLoginModelChangedSignal : Signal;
