namespace Tarvenor.Model.Teleports;

/// Moving the city.
public sealed class TeleportBindings : IComponentMapping;
