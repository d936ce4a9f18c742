using Tarvenor.Core;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Tasks;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Shows the building being placed and lets the player drag it over the map. It is enabled as long as the map is in build mode.</summary>
public sealed partial class WmMoveMode : View
{
    static readonly int s_color = Shader.Id("_Color");

    [Authored] public WmView m_worldMap;
    [Authored] public Material m_sizeIndicatorMaterial;
    /// <summary>An inactive plane of one tile, which is scaled to the building's territory.</summary>
    [Authored] public SceneObject m_allianceRegionTemplate;

    /// <summary>The building, the frame around its tiles and the mark on its territory. They move together.</summary>
    readonly List<SceneObject> m_parts = [];
    readonly WmCoveredDoodads m_doodads = new();
    SceneObject? m_sizeIndicator;
    WmAllianceBuilding? m_building;
    DragAndTapHandler? m_dragAndTapHandler;

    [Inject] public WmBuildModeModel WmBuildModeModel { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel WmAutomatedTaskManagerModel { get; set; }
    [Inject] public WmViewportUpdatedSignal ViewportUpdatedSignal { get; set; }
    [Inject] public WmCameraSetToPlayerControlledSignal CameraSetToPlayerControlledSignal { get; set; }
    [Inject] public WmCameraSetToEdgeNavigationControlledSignal CameraSetToEdgeNavigationControlledSignal { get; set; }
    [Inject] public WmAllianceBuildingModeActiveStateChanged AllianceBuildingModeActiveStateChanged { get; set; }

    IntVector2 Size => WmBuildModeModel.BuildingData!.Size;

    /// <summary>Drags come from the picture of the scene in the interface.</summary>
    public void SetDragAndTapHandler(DragAndTapHandler handler) => m_dragAndTapHandler = handler;

    /// <summary>Lets the building stand on these tiles, allowed or not.</summary>
    public void PutDown(IntVector2 position)
    {
        float height = GetHeight(position);
        WmBuildModeModel.PlaceBuilding(position, height);
        m_doodads.Hide(SectorManagerModel, WmBuildModeModel.OccupiedCellsPositions);
        MoveParts(new Vector3(position.x, height, position.y) + ToMiddle());
    }

    /// <summary>Colours the building and its frame.</summary>
    public void ShowWhetherAllowed(bool canBePlaced)
    {
        m_sizeIndicatorMaterial.Set(s_color, canBePlaced ? Theme.MapSelection : Theme.OnMap(Relation.Hostile));
        m_building?.SetData(new() { Type = WmBuildModeModel.BuildingType, IsBuildMode = true, IsForbidden = !canBePlaced }, calculateLight: true);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (m_dragAndTapHandler is { } handler)
        {
            handler.m_tapDragPriority = TapDragPriority.FavorDragOverTap;
            handler.OnDragStart += OnDragStart;
            handler.WhileDrag += WhileDrag;
            handler.OnDragEnd += OnDragEnd;
        }
        AllianceBuildingModeActiveStateChanged.Dispatch(true);
        m_worldMap.CameraEvents.OnCameraPositionChange += OnCameraPositionChange;
        ViewportUpdatedSignal.AddListener(OnViewportUpdated);
        CreateEntity();
        WmBuildModeModel.SetActive(true);
    }

    protected override void OnDisabled()
    {
        if (m_dragAndTapHandler is { } handler)
        {
            handler.OnDragStart -= OnDragStart;
            handler.WhileDrag -= WhileDrag;
            handler.OnDragEnd -= OnDragEnd;
        }
        AllianceBuildingModeActiveStateChanged.Dispatch(false);
        m_worldMap.CameraEvents.OnCameraPositionChange -= OnCameraPositionChange;
        ViewportUpdatedSignal.RemoveListener(OnViewportUpdated);
        if (m_carriedBy != null) Drop();
        RemoveEntity();
        WmBuildModeModel.SetActive(false);
        base.OnDisabled();
    }

    /// <summary>Places are judged again with everything that has been loaded.</summary>
    void OnViewportUpdated() => WmBuildModeModel.DispatchChange();

    /// <summary>Puts the building on the nearest place that allows it, and lets the camera follow it there.</summary>
    void CreateEntity()
    {
        if (m_worldMap.GfxManager.GetWmGfxAllianceBuildings().GetAllianceBuilding(WmBuildModeModel.BuildingType) is { } model)
        {
            var building = Life.Clone(model.Template, Transform);
            building.Transform.LocalScale = new(WmAllianceBuildingObject.ScaleFor(Size));
            m_building = building.Get<WmAllianceBuilding>();
            ShowWhetherAllowed(true);
            m_parts.Add(building);
        }
        m_sizeIndicator = BuildingAreaViewBuilder.BuildAreaView(m_sizeIndicatorMaterial, Size.x, Size.y);
        m_parts.Add(m_sizeIndicator);
        if (WmBuildModeModel.BuildingRegion is { Width: >= 1 } region)
        {
            var marker = Life.Clone(m_allianceRegionTemplate, Transform);
            marker.Transform.LocalScale = new(region.Width, 1, region.Height);
            m_parts.Add(marker);
        }
        foreach (var part in m_parts) part.SetActive(true);

        var place = WmBuildModeModel.GetNearestPlaceLocation(WmBuildModeModel.InitialPosition);
        PutDown(place);
        WmAutomatedTaskManagerModel.Task?.Then(
            WmAutomatedTaskManagerModel.CreateCoordAnimatedTask(place.x, place.y, WmGridPointType.UpperLeft, useCameraOffset: true));
    }

    void RemoveEntity()
    {
        m_doodads.Show(SectorManagerModel);
        Life.Destroy(m_sizeIndicator!.Get<MeshFilter>()!.SharedMesh);
        foreach (var part in m_parts) Life.Destroy(part);
        m_parts.Clear();
        m_building = null;
    }

    void MoveParts(Vector3 middle)
    {
        foreach (var part in m_parts) part.Transform.Position = middle;
    }

    /// <summary>From a footprint's position to its middle. The first tile lies around half a unit before its position.</summary>
    Vector3 ToMiddle() => new(Size.x / 2f - 1, 0, Size.y / 2f - 1);

    /// <summary>At which the building stands on the footprint's highest tile.</summary>
    float GetHeight(IntVector2 position)
    {
        int highest = 0;
        for (int y = 0; y < Size.y; y++)
            for (int x = 0; x < Size.x; x++) highest = Math.Max(highest, m_worldMap.GetGridPointHeight(position.x + x, position.y + y));
        return WmUnitConverter.ConvertLogicalToRenderHeight(highest);
    }
}
