namespace Tarvenor.WorldMap.Data;

/// <summary>What is known of a sector without loading its terrain.</summary>
public interface IStaticSectorDataHeader
{
    WmEnvironmentSettings EnvironmentSettings { get; }
    bool WorldWonder { get; }
}
