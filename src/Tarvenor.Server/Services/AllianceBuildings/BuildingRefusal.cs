/*
 * Creates refusals that combine one shared group with a code for each reason, so that callers need
 * to know neither.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Refusals with codes that clients handle.</summary>
static class BuildingRefusal
{
    const int GROUP = 6;

    public static Refusal HasCitadel() => new(GROUP, RefusalCode.HAS_CITADEL);
    public static Refusal HasResourceBuilding() => new(GROUP, RefusalCode.HAS_RESOURCE_BUILDING);
}
