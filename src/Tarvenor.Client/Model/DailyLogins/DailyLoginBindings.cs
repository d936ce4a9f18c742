namespace Tarvenor.Model.DailyLogins;

/// Rewards for coming back each day.
public sealed class DailyLoginBindings : IComponentMapping;
