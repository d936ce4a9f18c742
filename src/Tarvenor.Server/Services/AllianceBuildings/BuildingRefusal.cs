using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Refusals that clients know by their codes.
static class BuildingRefusal
{
    const int GROUP = 6;

    public static Refusal HasCitadel() => new(GROUP, 714);
    public static Refusal HasResourceBuilding() => new(GROUP, 721);
}
