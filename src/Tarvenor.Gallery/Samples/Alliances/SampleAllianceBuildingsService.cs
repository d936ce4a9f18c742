/*
 * Answers the calls for alliance buildings by editing the injected models. Demolishing and
 * recalling take entries out, and both ways of recalling end in `RecallMarches`. The queries
 * answer empty and leave the models as the samples filled them.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>An offline double that changes the buildings and marches in the models.</summary>
sealed class SampleAllianceBuildingsService : FakeService, IAllianceBuildingsService
{
    [Inject] public AllianceBuildingsModel Buildings { get; set; }
    [Inject] public ExtendedMarchModel Marches { get; set; }

    public override string ServiceName => AllianceBuildingsService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise PlaceBuilding(AllianceBuildingType type, WmRect area) => AnswerEmpty();
    public Promise GetAllBuildings() => AnswerEmpty();
    public Promise GetBuildingInfo(long allianceBuildingId) => AnswerEmpty();
    public Promise GetMarches(long allianceBuildingId) => AnswerEmpty();

    public Promise DemolishBuilding(long allianceBuildingId)
    {
        Buildings.Remove(allianceBuildingId);
        return AnswerEmpty();
    }

    /// <summary>
    /// The ids are copied into a list first, so that removing marches does not disturb the sequence
    /// being read. A building without marches gives an empty list.
    /// </summary>
    public Promise RecallAllMarches(long allianceBuildingId) =>
        RecallMarches(allianceBuildingId, [.. Marches.GetByTarget(allianceBuildingId)?.Select(march => march.march!.id) ?? []]);

    /// <summary>
    /// The march ids alone decide what is removed; the building id plays no part.
    /// </summary>
    public Promise RecallMarches(long allianceBuildingId, List<long> marchIds)
    {
        foreach (long id in marchIds) Marches.Remove(id);
        return AnswerEmpty();
    }
}
