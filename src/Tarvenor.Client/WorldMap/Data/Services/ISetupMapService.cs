namespace Tarvenor.WorldMap.Data;

/// Places things on the map for developers. Only a server in developer mode accepts these requests.
public interface ISetupMapService
{
    /// Health is in percent, the lifetime in seconds.
    Promise PlaceMonster(string type, int level, int evolution, int health, int lifeTime, int x, int y);
    /// An amount of 0 or less leaves the ground full.
    Promise PlaceFarmingGround(Shr.ResourceName type, int level, int x, int y, int currentAmount);
}
