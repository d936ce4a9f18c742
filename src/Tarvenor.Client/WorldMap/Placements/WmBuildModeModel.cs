using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Placements;

/// <summary>The alliance building whose place the player is choosing. It keeps its last place when the build mode ends.</summary>
public sealed class WmBuildModeModel : TvModel
{
    [Inject] public WmBuildModeModelChangedSignal WmBuildModeModelChangedSignal { get; set; }
    [Inject] public IPlaceBuildingValidator PlaceBuildingValidator { get; set; }

    public AllianceBuildingType BuildingType { get; private set; }
    public AllianceBuildingData? BuildingData { get; private set; }
    public AllianceBuildingLevelData? BuildingLevelData { get; private set; }
    public int BuildingLevel { get; private set; }
    /// <summary>The territory that the building would claim, relative to its position.</summary>
    public WmRect BuildingRegion { get; private set; }
    /// <summary>Where the search for a place begins.</summary>
    public IntVector2 InitialPosition { get; private set; }

    /// <summary>The first tile of the footprint.</summary>
    public IntVector2 BuildingPosition { get; private set; }
    /// <summary>At which the building is drawn.</summary>
    public float BuildingHeight { get; private set; }
    public IntVector2[] OccupiedCellsPositions { get; private set; } = [];
    /// <summary>From the first tile to the last one, so its size is one less than the building's.</summary>
    public WmRect BuildingPositionRect { get; private set; }

    public bool IsActive { get; private set; }
    /// <summary>True while the building follows the pointer.</summary>
    public bool IsBuildingSelected { get; private set; }
    public bool IsPlaced => !IsBuildingSelected;
    public bool CanBePlaced => BuildingData is { } data && PlaceBuildingValidator.Validate(data.Category, BuildingPositionRect);

    IntVector2 Size => BuildingData?.Size ?? IntVector2.zero;

    public void SetEntityForBuild(
        AllianceBuildingType type, int level, IntVector2 initialPosition, AllianceBuildingData buildingData, AllianceBuildingLevelData buildingLevelData)
    {
        BuildingType = type;
        BuildingLevel = level;
        InitialPosition = initialPosition;
        BuildingData = buildingData;
        BuildingLevelData = buildingLevelData;
        BuildingRegion = CalculateRegion(buildingData.Size, buildingLevelData.TerritorySize);
        CoverTiles();       // the last building may have had another size
    }

    public void SetActive(bool isActive)
    {
        IsActive = isActive;
        DispatchChange();
    }

    public void DispatchChange() => WmBuildModeModelChangedSignal.Dispatch();

    public void SelectBuilding()
    {
        IsBuildingSelected = true;
        DispatchChange();
    }

    public void PlaceBuilding(IntVector2 gridPosition, float height)
    {
        IsBuildingSelected = false;
        MoveBuilding(gridPosition, height);
    }

    public void MoveBuilding(IntVector2 gridPosition, float height)
    {
        SetBuildingPosition(gridPosition, height);
        DispatchChange();
    }

    /// <summary>Tells nobody. On the same tile the height stays, too.</summary>
    public void SetBuildingPosition(IntVector2 gridPosition, float height)
    {
        if (gridPosition == BuildingPosition) return;
        BuildingPosition = gridPosition;
        BuildingHeight = height;
        CoverTiles();
    }

    public bool IsGridPositionOccupied(IntVector2 gridPosition) => OccupiedCellsPositions.Contains(gridPosition);

    /// <summary>The nearest place that allows the building, or the location itself if there is none around it.</summary>
    public IntVector2 GetNearestPlaceLocation(IntVector2 location) =>
        BuildingData is { } data ? NearestPlaceSearch.Find(PlaceBuildingValidator, location, data.Size, data.Category) : location;

    static WmRect CalculateRegion(IntVector2 size, int territory) =>
        territory == 0 ? WmRect.Empty : new(-territory, -territory, size.x + 2 * territory, size.y + 2 * territory);

    void CoverTiles()
    {
        var size = Size;
        BuildingPositionRect = new(BuildingPosition.x, BuildingPosition.y, size.x - 1, size.y - 1);
        OccupiedCellsPositions = new IntVector2[size.x * size.y];
        for (int i = 0; i < OccupiedCellsPositions.Length; i++) OccupiedCellsPositions[i] = BuildingPosition + new IntVector2(i % size.x, i / size.x);
    }
}
