namespace Tarvenor.Model.Notifications;

/// The shield of the city went up.
public sealed class ObeliskShieldActivatedSignal : Signal;
