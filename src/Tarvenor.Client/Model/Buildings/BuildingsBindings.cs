namespace Tarvenor.Model.Buildings;

/// The buildings of the player's city.
public sealed class BuildingsBindings : IComponentMapping;
