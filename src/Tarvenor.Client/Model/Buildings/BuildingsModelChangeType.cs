namespace Tarvenor.Model.Buildings;

/// <summary>What happened to buildings of the city.</summary>
public enum BuildingsModelChangeType
{
    Initialized = 0,
    Added = 1,
    Updated = 2,
    Removed = 3,
    None = 4,
}
