namespace Tarvenor.Model.Missions;

/// Missions and their rewards.
public sealed class MissionsBindings : IComponentMapping;
