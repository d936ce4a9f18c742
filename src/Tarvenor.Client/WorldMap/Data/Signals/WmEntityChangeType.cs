namespace Tarvenor.WorldMap.Data;

/// <summary>What a floating loot label shows.</summary>
public enum WmEntityChangeType
{
    ResourceImageOnly = 0,
    ResourceImageAndAmount = 1,
    CustomText = 2,
}
