namespace Tarvenor.Model.AllianceBuildings;

/// Buildings of the own alliance.
public sealed class AllianceBuildingsBindings : IComponentMapping;
