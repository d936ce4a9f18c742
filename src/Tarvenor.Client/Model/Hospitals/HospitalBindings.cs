namespace Tarvenor.Model.Hospitals;

/// Wounded troops.
public sealed class HospitalBindings : IComponentMapping;
