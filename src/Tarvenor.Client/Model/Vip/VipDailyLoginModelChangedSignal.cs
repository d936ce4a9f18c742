namespace Tarvenor.Model.Vip;

/// <summary>The rewards for daily logins of a VIP changed.</summary>
public sealed class VipDailyLoginModelChangedSignal : Signal;
