namespace Tarvenor.Model.Guardians;

/// The player's guardians and captives.
public sealed class GuardiansBindings : IComponentMapping;
