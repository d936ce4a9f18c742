namespace Tarvenor.Model.Cities;

/// The player's city as a whole, and its visitors.
public sealed class CityBindings : IComponentMapping;
