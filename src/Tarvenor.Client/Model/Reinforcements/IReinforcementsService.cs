namespace Tarvenor.Model.Reinforcements;

/// Asks how many troops of others a city takes.
public interface IReinforcementsService;
