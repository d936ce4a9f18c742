/*
 * Turns a tap on the map into a selection and takes selections back again. Select asks the data
 * provider what lies on the tile, draws the frame, sends out the choice and raises the selected
 * signal for that kind, while SelectMarch has the view follow a march instead. The current
 * selection is kept in SelectionModel, and the unselect methods read it to find the matching
 * signal. PostConstruct has to run before entities can be selected, since it fills the table that
 * both directions look up.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>Selects and unselects entities, tiles and marches of the map, and raises the signals for their kind.</summary>
public sealed class WmEntitySelection : IPostConstruct
{
    /// <summary>
    /// The provider is needed only for unselecting, where it tells whether something still stands
    /// on the tile.
    /// </summary>
    sealed record TypeToData(IEntityProvider Provider, Signal<int, int> SelectedSignal, Signal<int, int> UnselectedSignal);

    /// <summary>
    /// Tile, March and None have no entry. They are handled by branches of their own, and Select
    /// treats a failed lookup as a plain tile.
    /// </summary>
    Dictionary<WmEntityType, TypeToData> m_typeToData = [];

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public WmDataModel Model { get; set; }
    [Inject] public IWmSelectionDataProvider SelectionDataProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public WmEntitySelectionFailedSignal EntitySelectionFailedSignal { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectSelectedEntityAndCloseAllDialogsSignal { get; set; }
    [Inject] public DialogCloseCompletedSignal DialogCloseCompletedSignal { get; set; }
    [Inject] public MapDataSetSelectionSignal MapDataSetSelectionSignal { get; set; }
    [Inject] public MapDataClearSelectionSignal MapDataClearSelectionSignal { get; set; }
    [Inject] public WmFollowMarchSignal FollowMarchSignal { get; set; }
    [Inject] public WmUnfollowMarchSignal UnfollowMarchSignal { get; set; }
    [Inject] public WmTileSelectedSignal TileSelectedSignal { get; set; }
    [Inject] public WmTileUnselectedSignal TileUnselectedSignal { get; set; }
    [Inject] public MapDataCitySelectedSignal CitySelectedSignal { get; set; }
    [Inject] public MapDataCityUnselectedSignal CityUnselectedSignal { get; set; }
    [Inject] public MapDataDungeonSelectedSignal DungeonSelectedSignal { get; set; }
    [Inject] public MapDataDungeonUnselectedSignal DungeonUnselectedSignal { get; set; }
    [Inject] public MapDataAllianceBuildingSelectedSignal AllianceBuildingSelectedSignal { get; set; }
    [Inject] public MapDataAllianceBuildingUnselectedSignal AllianceBuildingUnselectedSignal { get; set; }
    [Inject] public MapDataThroneWarsLocationSelectedSignal ThroneWarsLocationSelectedSignal { get; set; }
    [Inject] public MapDataThroneWarsLocationUnselectedSignal ThroneWarsLocationUnselectedSignal { get; set; }
    [Inject] public MapDataFarmingGroundSelectedSignal FarmingGroundSelectedSignal { get; set; }
    [Inject] public MapDataFarmingGroundUnselectedSignal FarmingGroundUnselectedSignal { get; set; }
    [Inject] public MapDataMonsterSelectedSignal MonsterSelectedSignal { get; set; }
    [Inject] public MapDataMonsterUnselectedSignal MonsterUnselectedSignal { get; set; }

    /// <summary>
    /// Reads the injected properties, so it has to run after injection.
    /// </summary>
    public void PostConstruct() => m_typeToData = new()
    {
        [WmEntityType.AllianceBuilding] = new(Model.AllianceBuildingDataModel, AllianceBuildingSelectedSignal, AllianceBuildingUnselectedSignal),
        [WmEntityType.ThroneWarsLocation] = new(Model.ThroneWarsLocationDataModel, ThroneWarsLocationSelectedSignal, ThroneWarsLocationUnselectedSignal),
        [WmEntityType.FarmingGround] = new(Model.FarmingGroundDataModel, FarmingGroundSelectedSignal, FarmingGroundUnselectedSignal),
        [WmEntityType.Monster] = new(Model.MonsterDataModel, MonsterSelectedSignal, MonsterUnselectedSignal),
        [WmEntityType.City] = new(Model.CityDataModel, CitySelectedSignal, CityUnselectedSignal),
        [WmEntityType.Dungeon] = new(Model.DungeonDataModel, DungeonSelectedSignal, DungeonUnselectedSignal),
    };

    /// <summary>Selects what covers a tile, or the empty tile itself.</summary>
    public void Select(WmView view, int x, int y)
    {
        var type = SelectionDataProvider.GetEntityTypeAt(x, y);
        if (!CanSelect(type))
        {
            // Comes before any unselecting, so a refused tap leaves the present selection and the
            // open dialogs as they were.
            EntitySelectionFailedSignal.Dispatch();
            return;
        }
        // A plain tile skips this, because closing all dialogs would also close the teleport
        // dialog for which the tile is being picked.
        if (type != WmEntityType.Tile) UnselectSelectedEntityAndCloseAllDialogs();

        // An entity that is missing, not selectable or of a kind without an entry falls through to
        // the tile selection below.
        if (SelectionDataProvider.GetEntity(x, y) is { } entity && entity.IsSelectable() && m_typeToData.TryGetValue(type, out var data))
        {
            // The frame is square, so the x dimension serves for both sides. A tap on (12, 7) that
            // hits an entity with Position (11, 6) and dimension 3 frames 3 by 3 from (11, 6),
            // while the selected signal still carries (12, 7).
            int extent = entity.GetDimension().x;
            view.ShowSelection(entity.Position.x, entity.Position.y, extent, extent, entity.GetIndicatorSize(view));
            MapDataSetSelectionSignal.Dispatch(type, entity.Position);
            data.SelectedSignal.Dispatch(x, y);
            return;
        }
        view.ShowSelection(x, y, 1, 1, 1);
        MapDataSetSelectionSignal.Dispatch(WmEntityType.Tile, new(x, y));
        TileSelectedSignal.Dispatch(x, y);
    }

    /// <summary>While any march is selected, a tap on a march only ends that selection.</summary>
    public void SelectMarch(long marchId)
    {
        // An unknown march id ends here, before the present selection is touched.
        if (Model.MarchDataModel.GetMarch(marchId) is not { } march) return;
        // Has to be read before the unselecting, which clears the selection it looks at.
        bool hadMarch = SelectionModel is { EntitySelected: true, SelectedWmEntityType: WmEntityType.March };
        UnselectSelectedEntityAndCloseAllDialogs();
        if (hadMarch) return;
        SelectionModel.SetSelectedMarchId(marchId);
        FollowMarchSignal.Dispatch(march);
    }

    public void OnAllDialogsClosed()
    {
        // Dialogs that close in the city must not touch the map's selection.
        if (ApplicationModel.OnMap) UnselectSelectedEntityAndCloseAllDialogsSignal.Dispatch();
    }

    public void UnselectSelectedEntityAndCloseAllDialogs()
    {
        UnselectSelectedEntity();
        // With nothing to close, completion is announced at once, so that listeners waiting for it
        // are not left hanging.
        if (UiView.DialogManager is { } dialogs && dialogs.GetCurrentDialog() != null) dialogs.CloseAll(immediate: false);
        else DialogCloseCompletedSignal.Dispatch();
    }

    public void UnselectSelectedEntity()
    {
        var type = SelectionModel.SelectedWmEntityType;
        // Without a selection no signal is raised, so a repeated call does nothing.
        if (type == WmEntityType.None) return;
        var tile = SelectionModel.SelectedMapPosition;
        // Position and march are fetched before the clear signal, after which the model may no
        // longer hold them.
        var march = type == WmEntityType.March ? Model.MarchDataModel.GetMarch(SelectionModel.SelectedMarch) : null;
        MapDataClearSelectionSignal.Dispatch();

        // If the march or the entity has gone in the meantime, only the clear signal is sent,
        // since there is nothing left to unselect.
        if (march != null) UnfollowMarchSignal.Dispatch(march);
        else if (type == WmEntityType.Tile) TileUnselectedSignal.Dispatch(tile.x, tile.y);
        else if (m_typeToData.TryGetValue(type, out var data) && data.Provider.HasPointOfInterest(tile.x, tile.y))
            data.UnselectedSignal.Dispatch(tile.x, tile.y);
    }

    /// <summary>The teleport dialog is the only one that stays open while the player picks another tile.</summary>
    bool CanSelect(WmEntityType type) =>
        !ApplicationModel.InSceneTransition
        && (UiView.DialogManager is not { HasOpenDialogs: true } dialogs
            || (type == WmEntityType.Tile && dialogs.GetCurrentDialogType() == DialogType.Teleport));
}
