namespace Tarvenor.WorldMap.Data;

/// <summary>Places things on the map for developers. Only a server in developer mode accepts these requests.</summary>
public interface ISetupMapService
{
    /// <summary>Health is in percent, the lifetime in seconds.</summary>
    Promise PlaceMonster(string type, int level, int evolution, int health, int lifeTime, int x, int y);
    /// <summary>An amount of 0 or less leaves the ground full.</summary>
    Promise PlaceFarmingGround(Shr.ResourceName type, int level, int x, int y, int currentAmount);
}
