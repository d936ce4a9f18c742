namespace Tarvenor.Model.Hospitals;

/// <summary>Wounded troops.</summary>
public sealed class HospitalBindings : IComponentMapping;
