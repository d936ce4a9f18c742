namespace Tarvenor.WorldMap.Entities;

/// <summary>What the progress bar of an alliance building measures.</summary>
public enum WmAllianceBuildingProgressType
{
    ConstructionPoints = 0,
    PlunderResources = 1,
    Invalid = 2,
}
