namespace Tarvenor.Model.Buildings;

/// What happened to buildings of the city.
public enum BuildingsModelChangeType
{
    Initialized = 0,
    Added = 1,
    Updated = 2,
    Removed = 3,
    None = 4,
}
