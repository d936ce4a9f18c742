using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Connects the view of cities to their model.</summary>
public sealed class WmCityMediator : WmEntityMediator<WmCityView, MapDataCity>
{
    [Inject] public WmCityDataModel Model { get; set; }
    [Inject] public WmDataModel MapModel { get; set; }
    [Inject] public WmCityAddedSignal CityAddedSignal { get; set; }
    [Inject] public WmCityUpdatedSignal CityUpdatedSignal { get; set; }
    [Inject] public WmCityRemovedSignal CityRemovedSignal { get; set; }
    [Inject] public WmCityTriggerDisplayChangesSignal CityTriggerDisplayChangesSignal { get; set; }
    [Inject] public MapDataCitySelectedSignal CitySelectedSignal { get; set; }
    [Inject] public MapDataCityUnselectedSignal CityUnselectedSignal { get; set; }
    [Inject] public WmSelectedCityDataChangedSignal SelectedCityDataChangedSignal { get; set; }

    static bool IsTrading => UiView.OverlayStack?.IsOpen(OverlayType.Trade) == true;

    public override void OnRegister()
    {
        base.OnRegister();
        ListenToEntities(CityAddedSignal, CityUpdatedSignal, CityRemovedSignal);
        ListenToSelection(CitySelectedSignal, CityUnselectedSignal);
        Listen(CityTriggerDisplayChangesSignal, View.DisplayChanges);
    }

    protected override void RemoveFromModel(MapDataCity city) => Model.RemoveElement(city.GetIndex());

    /// <summary>Tells a player who was choosing goods for the city why that has closed. If they are for somebody else, it stays open.
    /// Not when the whole map goes, as at the end of the game.</summary>
    protected override void Deselect()
    {
        bool wasTrading = IsTrading;
        base.Deselect();
        if (wasTrading && !IsTrading && !MapModel.IsClearing) MessageBoxTools.ShowTargetGone();
    }

    protected override void NotifyUpdated(MapDataCity city, bool isSelected)
    {
        if (isSelected) SelectedCityDataChangedSignal.Dispatch();
    }
}
