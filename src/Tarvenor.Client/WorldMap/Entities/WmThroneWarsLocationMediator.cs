/*
 * Feeds the throne's added, updated and removed signals to the shared entity mediator, which
 * drives the view. The injected properties have to be set before OnRegister, since it passes the
 * signals on.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Connects the view of the throne to its model.</summary>
public sealed class WmThroneWarsLocationMediator : WmEntityMediator<WmThroneWarsLocationView, MapDataThroneWarsLocation>
{
    [Inject] public WmThroneWarsLocationDataModel Model { get; set; }
    [Inject] public WmThroneWarsLocationAddedSignal ThroneWarsLocationAddedSignal { get; set; }
    [Inject] public WmThroneWarsLocationUpdatedSignal ThroneWarsLocationUpdatedSignal { get; set; }
    [Inject] public WmThroneWarsLocationRemovedSignal ThroneWarsLocationRemovedSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        ListenToEntities(ThroneWarsLocationAddedSignal, ThroneWarsLocationUpdatedSignal, ThroneWarsLocationRemovedSignal);
    }

    /// <summary>
    /// The model removes by index, so the record's index is passed and not the record itself.
    /// </summary>
    protected override void RemoveFromModel(MapDataThroneWarsLocation location) => Model.RemoveElement(location.GetIndex());

    /// <summary>The throne's dialogs stay open when its record is removed.</summary>
    protected override void Deselect() { }
}
