namespace Tarvenor.Model.Watchtowers;

/// <summary>Asks the watchtower for targets near the city.</summary>
public interface IWatchtowerService : Net.IService
{
    Promise<Resp.Propositions> GetFarmingGrounds();
    Promise<Resp.Propositions> GetDungeons();
    Promise<Resp.Propositions> GetCities();
    Promise<Resp.Propositions> GetMonsters();
    /// <summary>Null for marches, of which it proposes none. Throws for other kinds that it does not know.</summary>
    Promise<Resp.Propositions>? GetList(WmEntityType listType);
}
