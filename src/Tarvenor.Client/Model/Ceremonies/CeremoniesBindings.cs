namespace Tarvenor.Model.Ceremonies;

/// The ceremonies of the sanctuary.
public sealed class CeremoniesBindings : IComponentMapping;
