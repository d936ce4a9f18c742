namespace Tarvenor.Model.DailyLogins;

/// The rewards for daily logins changed.
public sealed class DailyLoginModelChangedSignal : Signal;
