using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Connects the view of cities to their model.</summary>
public sealed class WmCityMediator : WmEntityMediator<WmCityView, MapDataCity>
{
    [Inject] public WmCityDataModel Model { get; set; }
    [Inject] public WmCityAddedSignal CityAddedSignal { get; set; }
    [Inject] public WmCityUpdatedSignal CityUpdatedSignal { get; set; }
    [Inject] public WmCityRemovedSignal CityRemovedSignal { get; set; }
    [Inject] public WmCityTriggerDisplayChangesSignal CityTriggerDisplayChangesSignal { get; set; }
    [Inject] public MapDataCitySelectedSignal CitySelectedSignal { get; set; }
    [Inject] public MapDataCityUnselectedSignal CityUnselectedSignal { get; set; }
    [Inject] public WmSelectedCityDataChangedSignal SelectedCityDataChangedSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        ListenToEntities(CityAddedSignal, CityUpdatedSignal, CityRemovedSignal);
        ListenToSelection(CitySelectedSignal, CityUnselectedSignal);
        Listen(CityTriggerDisplayChangesSignal, View.DisplayChanges);
    }

    protected override void RemoveFromModel(MapDataCity city) => Model.RemoveElement(city.GetIndex());

    protected override void NotifyUpdated(MapDataCity city, bool isSelected)
    {
        if (isSelected) SelectedCityDataChangedSignal.Dispatch();
    }
}
