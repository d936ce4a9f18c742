/*
 * Runs a fixed list of rules in order and stops at the first one that refuses. The rules are
 * created by hand, so PostConstruct has to inject them before Validate is called.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Accepts a place if each of its rules does.</summary>
public sealed class PlaceBuildingValidator : IPlaceBuildingValidator, IPostConstruct
{
    /// <summary>
    /// Empty until PostConstruct has run, and an empty list would accept any place.
    /// </summary>
    readonly List<IPlaceBuildingValidator> m_validators = [];

    [Inject] public Binder InjectionBinder { get; set; }

    public void PostConstruct()
    {
        m_validators.AddRange(
        [
            new WmHeightValidator(),
            new WmGridPlaceBuildingValidator(),
            new WmAllianceTerritoryPlaceBuildingValidator(),
            new WmThroneWarsBattlegroundPlaceBuildingValidator(),
        ]);
        foreach (var validator in m_validators) InjectionBinder.Inject(validator);
    }

    public bool Validate(AllianceBuildingCategory buildingCategory, WmRect buildingPosition)
    {
        foreach (var validator in m_validators)
            if (!validator.Validate(buildingCategory, buildingPosition)) return false;
        return true;
    }
}
