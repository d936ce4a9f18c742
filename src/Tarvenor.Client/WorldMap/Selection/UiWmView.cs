/*
 * Translates map signals into dialogs. PostConstruct builds two tables that pair signals with
 * listeners, one for signals that carry tile coordinates and one for those without, and subscribes
 * them together with two signals of other shapes; PreDestruct undoes this from the same tables.
 * Most selections open their card at once through Open, which closes other dialogs. An alliance
 * building is the exception: its selection is stored first, and its card waits for the server's
 * answer. Listeners that have context to pass on write it to SelectionModel before they open a
 * dialog.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Selection;

/// <summary>Opens the card of whatever the player selects on the map and closes it when the selection ends. Also opens and closes the strategic map,
/// and calls marches back from farming grounds.</summary>
public sealed class UiWmView : UiView
{
    (Signal<int, int> Signal, Action<int, int> Listener)[] m_tileListeners = [];
    (Signal Signal, Action Listener)[] m_listeners = [];

    [Inject] public WmTileUnselectedSignal TileUnselectedSignal { get; set; }
    [Inject] public MapDataFarmingGroundSelectedSignal FarmingGroundSelectedSignal { get; set; }
    [Inject] public MapDataFarmingGroundUnselectedSignal FarmingGroundUnselectedSignal { get; set; }
    [Inject] public MapDataMonsterSelectedSignal MonsterSelectedSignal { get; set; }
    [Inject] public MapDataMonsterUnselectedSignal MonsterUnselectedSignal { get; set; }
    [Inject] public MapDataDungeonSelectedSignal DungeonSelectedSignal { get; set; }
    [Inject] public MapDataDungeonUnselectedSignal DungeonUnselectedSignal { get; set; }
    [Inject] public MapDataCitySelectedSignal CitySelectedSignal { get; set; }
    [Inject] public MapDataCityUnselectedSignal CityUnselectedSignal { get; set; }
    [Inject] public MapDataAllianceBuildingSelectedSignal AllianceBuildingSelectedSignal { get; set; }
    [Inject] public MapDataAllianceBuildingUnselectedSignal AllianceBuildingUnselectedSignal { get; set; }
    [Inject] public MapDataThroneWarsLocationSelectedSignal ThroneWarsLocationSelectedSignal { get; set; }
    [Inject] public MapDataThroneWarsLocationUnselectedSignal ThroneWarsLocationUnselectedSignal { get; set; }
    [Inject] public MapDataMarchUnselectedSignal MarchUnselectedSignal { get; set; }
    [Inject] public UiSetupSpySignal SetupSpySignal { get; set; }
    [Inject] public UiUseObeliskSignal UseObeliskSignal { get; set; }
    [Inject] public UiShowGoToLocationSignal ShowGoToLocationSignal { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public UiRecallMarchSignal RecallMarchSignal { get; set; }
    [Inject] public WmMonsterDataModel MonsterDataModel { get; set; }
    [Inject] public MarchOrders MarchOrders { get; set; }
    [Inject] public PointOfInterestMarchDataProvider Marches { get; set; }
    [Inject] public IAllianceBuildingsService BuildingsService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public override void PostConstruct()
    {
        // The tables keep the very delegates that are added. A lambda written again in PreDestruct
        // would be another delegate, and RemoveListener would not find it.
        m_tileListeners =
        [
            (FarmingGroundSelectedSignal, (_, _) => Open(DialogType.FarmingGround)),
            (MonsterSelectedSignal, OnMonsterSelected),
            (DungeonSelectedSignal, (_, _) => Open(DialogType.Dungeon)),
            (CitySelectedSignal, (_, _) => Open(DialogType.City)),
            (AllianceBuildingSelectedSignal, OnAllianceBuildingSelected),
            (ThroneWarsLocationSelectedSignal, OnThroneWarsLocationSelected),
            (TileUnselectedSignal, OnUnselected),
            (FarmingGroundUnselectedSignal, OnUnselected),
            (MonsterUnselectedSignal, OnUnselected),
            (DungeonUnselectedSignal, OnUnselected),
            (CityUnselectedSignal, OnUnselected),
            (AllianceBuildingUnselectedSignal, OnUnselected),
            (ThroneWarsLocationUnselectedSignal, OnUnselected),
        ];
        m_listeners =
        [
            (MarchUnselectedSignal, CloseAll),
            (SetupSpySignal, () => Open(DialogType.SetupSpy)),
            (UseObeliskSignal, OpenObelisk),
            (ShowGoToLocationSignal, () => Open(DialogType.JumpToLocation)),
        ];
        foreach (var (signal, listener) in m_tileListeners) signal.AddListener(listener);
        foreach (var (signal, listener) in m_listeners) signal.AddListener(listener);
        // These two carry parameter types of their own, so they fit neither table and need a
        // matching removal by hand in PreDestruct.
        EnableStrategicMapSignal.AddListener(OnEnableStrategicMap);
        RecallMarchSignal.AddListener(OnRecallMarch);
        base.PostConstruct();
    }

    protected override void PreDestruct()
    {
        foreach (var (signal, listener) in m_tileListeners) signal.RemoveListener(listener);
        foreach (var (signal, listener) in m_listeners) signal.RemoveListener(listener);
        EnableStrategicMapSignal.RemoveListener(OnEnableStrategicMap);
        RecallMarchSignal.RemoveListener(OnRecallMarch);
    }

    /// <summary>A slain beast is a place to gather worship.</summary>
    void OnMonsterSelected(int x, int y) => Open(MonsterDataModel.GetMonster(x, y) is { IsDead: true } ? DialogType.FarmingGround : DialogType.Monster);

    /// <summary>The card opens once the server has told about the building, unless the player has selected or opened something else by then.</summary>
    void OnAllianceBuildingSelected(int x, int y)
    {
        // Nothing is selected or requested when the provider knows no building at the tile.
        // Otherwise id is captured for the answer below.
        if (Data.WmAllianceAreaOfInterestsDataProvider.GetMapBuilding(x, y) is not { Id: var id } building) return;
        SelectionModel.SetSelectedAllianceBuilding(building.Type, id);
        BuildingsService.GetMarches(id);
        // Noted before the request goes out, so that the callback can tell whether the player has
        // moved on since.
        var place = Place.Here;
        AnswerWatch.Run<Resp.AllianceBuildingInfo>(AllianceBuildingsService.SERVICE_NAME, AllianceBuildingsService.METHOD_NAME_GET_INFO,
            () => BuildingsService.GetBuildingInfo(id),
            _ =>
            {
                // Both tests are needed: the Id catches a new selection, IsLeft a place that was
                // left with the selection unchanged. If the player taps building 7 and then
                // building 8, the answer for 7 opens nothing, as the selected Id is 8 by then.
                if (Data.WmAllianceAreaOfInterestsDataProvider.GetSelectedEntity()?.Id == id && !place.IsLeft) Open(DialogType.AllianceBuildingInfo);
            },
            _ => { });
    }

    static void OnThroneWarsLocationSelected(int x, int y)
    {
        // This card opens without a server request. With no location at the tile, the earlier
        // selection stays as it is.
        if (Data.WmThroneWarsAreaOfInterestsDataProvider.GetMapBuilding(x, y) is not { } location) return;
        SelectionModel.SetSelectedThroneWarsLocation(location.LocationId, location.Id);
        Open(DialogType.ThroneWarsLocationInfo);
    }

    static void OpenObelisk()
    {
        // The slot goes in first because the dialog is opened by type alone and gets no slot as an
        // argument.
        SelectionModel.BuildingSlotId = Data.BuildingDataProvider.GetSlotId(UiBuildingType.Obelisk);
        Open(DialogType.Obelisk);
    }

    static void OnEnableStrategicMap(WmMinimapEnableParams parameters)
    {
        // The null checks make this do nothing while there is no ingame view or no strategic map.
        if (parameters.m_enable) Ingame?.StrategicMap?.Open(null, immediate: false);
        else Ingame?.StrategicMap?.Close(immediate: false);
    }

    void OnRecallMarch(MapDataFarmingGround ground)
    {
        long march = Marches.GetOwnMarch(ground.Id);
        // A result of -1 means that no march of the player's own was found for this ground, so
        // there is nothing to recall.
        if (march != -1) MarchOrders.Recall(march);
    }

    /// <summary>
    /// The coordinates are dropped: whichever tile was unselected, the open dialogs close.
    /// </summary>
    static void OnUnselected(int x, int y) => CloseAll();
    static void CloseAll() => DialogManager?.CloseAll(immediate: false);
    /// <summary>
    /// closeOthers makes a new card replace the one on show, so going from a city to a dungeon
    /// leaves one card. Without a DialogManager the call does nothing.
    /// </summary>
    static void Open(DialogType dialog) => DialogManager?.OpenByType(dialog, closeOthers: true, overrideAddToHistory: false);
}
