namespace Tarvenor.Model.Watchtowers;

/// Asks the watchtower for targets near the city.
public interface IWatchtowerService : Net.IService
{
    Promise<Resp.Propositions> GetFarmingGrounds();
    Promise<Resp.Propositions> GetDungeons();
    Promise<Resp.Propositions> GetCities();
    Promise<Resp.Propositions> GetMonsters();
    /// Null for marches, of which it proposes none. Throws for other kinds that it does not know.
    Promise<Resp.Propositions>? GetList(WmEntityType listType);
}
