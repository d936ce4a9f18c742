namespace Tarvenor.Model.Notifications;

/// <summary>The shield of the city went up.</summary>
public sealed class ObeliskShieldActivatedSignal : Signal;
