namespace Tarvenor.WorldMap.Data;

/// What is known of a sector without loading its terrain.
public interface IStaticSectorDataHeader
{
    WmEnvironmentSettings EnvironmentSettings { get; }
    bool WorldWonder { get; }
}
