namespace Tarvenor.Model.DailyLogins;

/// <summary>The rewards for daily logins changed.</summary>
public sealed class DailyLoginModelChangedSignal : Signal;
