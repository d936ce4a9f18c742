namespace Tarvenor.WorldMap.Entities;

/// What the progress bar of an alliance building measures.
public enum WmAllianceBuildingProgressType
{
    ConstructionPoints = 0,
    PlunderResources = 1,
    Invalid = 2,
}
