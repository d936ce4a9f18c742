namespace Tarvenor.Model.Gear;

/// Gear of guardians, and its making.
public sealed class GuardianGearBindings : IComponentMapping;
