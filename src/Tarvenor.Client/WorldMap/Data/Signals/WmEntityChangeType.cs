namespace Tarvenor.WorldMap.Data;

/// What a floating loot label shows.
public enum WmEntityChangeType
{
    ResourceImageOnly = 0,
    ResourceImageAndAmount = 1,
    CustomText = 2,
}
