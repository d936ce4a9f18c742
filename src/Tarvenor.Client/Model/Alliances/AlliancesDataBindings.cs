namespace Tarvenor.Model.Alliances;

/// Alliances, their members and requests.
public sealed class AlliancesDataBindings : IComponentMapping;
